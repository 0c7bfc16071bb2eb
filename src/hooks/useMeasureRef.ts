import { useEffect, useState } from 'react';

type Measurable = {
  measureInWindow(callback: (x: number, y: number, width: number, height: number) => void): void;
};

/** Where a view stands in the window; zeros until it has been measured. Scrolling isn't followed. */
export function useMeasureRef(view: Measurable | null | undefined) {
  const [frame, setFrame] = useState({ x: 0, y: 0, width: 0, height: 0 });

  useEffect(() => {
    view?.measureInWindow((x, y, width, height) => setFrame({ x, y, width, height }));
  }, [view]);

  return { ...frame };
}

export default useMeasureRef;
