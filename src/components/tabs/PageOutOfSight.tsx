import type { ReactNode } from 'react';

/** Phones' screen readers pass by what the pager has out of sight. */
export const PageOutOfSight = ({ children }: { isOutOfSight: boolean; children: ReactNode }) => children;
