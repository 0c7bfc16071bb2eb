import type { ReactNode } from 'react';

/** Phones cancel the press that becomes a drag, and an open row takes none. */
export const DragShield = ({ children }: { isUp: boolean; children: ReactNode }) => children;
