import {
  type CSSProperties,
  type ReactNode,
  Suspense,
  use,
  useLayoutEffect,
  useReducer,
  useRef,
  useState,
} from 'react';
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
  const [isCovered, setIsCovered] = useState(false);
  const [, redraw] = useReducer((times: number) => times + 1, 0);

  useLayoutEffect(() => {
    const element = boxRef.current;
    if (!element) return;
    // before the list hears of its new size, and before anything is painted
    const observer = new ResizeObserver(() => {
      const isHidden = !element.clientHeight;
      // windows inside close when their screen is left: they have to first, as nothing changes in a list that rests
      if (isHidden) flushSync(redraw);
      flushSync(() => setIsCovered(isHidden));
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, []);

  return (
    <div ref={boxRef} style={box}>
      <Suspense>
        <Resting isResting={isCovered}>{children}</Resting>
      </Suspense>
    </div>
  );
}
