import type { CSSProperties, ReactNode } from 'react';

const box: CSSProperties = { flex: 1, minHeight: 0, display: 'flex', flexDirection: 'column' };

/** In the browser the pages stand side by side, and the keyboard would come to those that nobody sees. */
export const PageOutOfSight = ({
  isOutOfSight,
  children,
}: {
  isOutOfSight: boolean;
  children: ReactNode;
}) => (
  <div inert={isOutOfSight} style={box}>
    {children}
  </div>
);
