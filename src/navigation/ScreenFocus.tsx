import type { ReactNode } from 'react';

/** Phones' screen readers keep their place themselves. */
export const ScreenFocus = ({ children }: { children: ReactNode }) => children;
