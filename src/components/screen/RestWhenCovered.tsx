import type { ReactNode } from 'react';

/** Round a list whose cells measure themselves; only a browser has to do something for it. */
export const RestWhenCovered = ({ children }: { children: ReactNode }) => children;
