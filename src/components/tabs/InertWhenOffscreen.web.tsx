import { type CSSProperties, type ReactNode, useEffect, useRef } from 'react';
import { isField, moveFocusTo } from '@/platform/restoreFocus.web';

const box: CSSProperties = { flex: 1, minHeight: 0, display: 'flex', flexDirection: 'column' };

/**
 * In the browser the pages lie side by side, and the Tab key would reach the off-screen ones. When a page is shown
 * again, its last focused element gets the focus back, unless a tab has it: the user may go on to the next tab.
 */
export function InertWhenOffscreen({ isOffscreen, children }: { isOffscreen: boolean; children: ReactNode }) {
  const last = useRef<HTMLElement>(undefined);

  useEffect(() => {
    if (isOffscreen || !last.current?.isConnected || isField(last.current)) return;
    if (!document.activeElement?.matches('[role="tab"]')) moveFocusTo(last.current);
  }, [isOffscreen]);

  return (
    <div
      inert={isOffscreen}
      style={box}
      onFocus={({ target }) => {
        last.current = target;
      }}
    >
      {children}
    </div>
  );
}
