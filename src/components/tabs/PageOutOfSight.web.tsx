import { type CSSProperties, type ReactNode, useEffect, useRef } from 'react';
import { giveFocus, isField } from '@/platform/keptFocus.web';

const box: CSSProperties = { flex: 1, minHeight: 0, display: 'flex', flexDirection: 'column' };

/**
 * In the browser the pages stand side by side, and the keyboard would come to those that nobody sees. Whoever comes back
 * to a page goes on from what they left it by, unless a tab has led there: arrows and more tabs may follow.
 */
export function PageOutOfSight({ isOutOfSight, children }: { isOutOfSight: boolean; children: ReactNode }) {
  const last = useRef<HTMLElement>(undefined);

  useEffect(() => {
    if (isOutOfSight || !last.current?.isConnected || isField(last.current)) return;
    if (!document.activeElement?.matches('[role="tab"]')) giveFocus(last.current);
  }, [isOutOfSight]);

  return (
    <div
      inert={isOutOfSight}
      style={box}
      onFocus={({ target }) => {
        last.current = target;
      }}
    >
      {children}
    </div>
  );
}
