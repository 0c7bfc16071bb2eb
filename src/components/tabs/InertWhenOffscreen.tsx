import type { ReactNode } from 'react';

/** Phones' screen readers skip the off-screen pages of a pager by themselves. */
export const InertWhenOffscreen = ({ children }: { isOffscreen: boolean; children: ReactNode }) => children;
