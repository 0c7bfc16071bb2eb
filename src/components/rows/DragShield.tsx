import type { ReactNode } from 'react';

/** Nothing to do on phones: a drag cancels the press, and an open row can't be pressed. */
export const DragShield = ({ children }: { isUp: boolean; children: ReactNode }) => children;
