import { type CSSProperties, type MouseEvent, type ReactNode, useEffect, useRef } from 'react';

const column: CSSProperties = { display: 'flex', flexDirection: 'column' };

/**
 * Browsers fire a click at the end of a mouse's drag, and when a press closes an open row. Clicks are stopped if the
 * shield was up at any time since the mouse was pressed. Clicks by a key pass.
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
