import { type CSSProperties, type MouseEvent, type ReactNode, useEffect, useRef } from 'react';

const column: CSSProperties = { display: 'flex', flexDirection: 'column' };

/**
 * A browser takes the end of a mouse's drag for a press on the row, and also the press that closes an open one: none
 * goes through that began, or went on, while the shield was up. A key's press is no drag.
 */
export function DragShield({ isUp, children }: { isUp: boolean; children: ReactNode }) {
  const hasBeenUp = useRef(false);

  useEffect(() => {
    if (isUp) hasBeenUp.current = true;
  }, [isUp]);

  const begin = () => {
    hasBeenUp.current = isUp;
  };
  const endPress = (event: MouseEvent) => {
    const isByKey = event.detail === 0;
    if (hasBeenUp.current && !isByKey) event.stopPropagation();
  };

  return (
    <div style={column} onPointerDownCapture={begin} onClickCapture={endPress}>
      {children}
    </div>
  );
}
