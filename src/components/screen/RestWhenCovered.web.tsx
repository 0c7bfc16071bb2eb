import { type CSSProperties, type ReactNode, Suspense, use, useLayoutEffect, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { useTheme } from 'styled-components/native';

const never = new Promise<never>(() => {});

function Resting({ isResting, children }: { isResting: boolean; children: ReactNode }) {
  // React tells a resting tree of changed contexts only from a component that reads one, whichever it is: without
  // this a list would come back in the colours, and with the person, of the time when it was covered
  useTheme();
  return isResting ? use(never) : children;
}

const box: CSSProperties = { flex: 1, minHeight: 0, display: 'flex', flexDirection: 'column' };

/**
 * A covered screen has no size in the browser. A list on it would take all its rows for flat ones, and draw every one
 * of them, thousands perhaps: it is left as it is until the screen is back.
 */
export function RestWhenCovered({ children }: { children: ReactNode }) {
  const boxRef = useRef<HTMLDivElement>(null);
  const hadSize = useRef(false);
  const sizes = useRef<ResizeObserver>(undefined);
  // windows inside close when their screen is left: they are drawn once more, as nothing changes in a list that rests
  const [state, setState] = useState<'shown' | 'left' | 'resting'>('shown');

  useLayoutEffect(() => {
    const element = boxRef.current;
    if (!element) return;
    // before the list hears of its new size, and before anything is painted
    const observer = new ResizeObserver(() => {
      const isShown = !!element.clientHeight;
      if (isShown) hadSize.current = true;
      flushSync(() => setState((before) => (isShown ? 'shown' : before === 'shown' ? 'left' : before)));
    });
    observer.observe(element);
    sizes.current = observer;
    return () => observer.disconnect();
  }, []);

  // what leads away often changes the list in the same moment: it would be drawn whole before the observer is told
  useLayoutEffect(() => {
    const element = boxRef.current;
    if (state === 'left') setState('resting');
    if (state !== 'shown' || !hadSize.current || !element || element.clientHeight) return;
    setState('left');
    // it tells of changes alone, and a screen may be back before it looks: begun anew it tells of any size
    sizes.current?.observe(element);
  });

  return (
    <div ref={boxRef} style={box}>
      <Suspense>
        <Resting isResting={state === 'resting'}>{children}</Resting>
      </Suspense>
    </div>
  );
}
