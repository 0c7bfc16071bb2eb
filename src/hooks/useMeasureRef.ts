import { type RefObject, useEffect, useState } from 'react';

type Measurable = {
  measureInWindow(callback: (x: number, y: number, width: number, height: number) => void): void;
};

const itself = (view: unknown) => view as Measurable;

/**
 * The position and size of a view, or of a part of it, in the window; zeros until it is measured. It isn't updated when
 * the view scrolls. Measuring is repeated because a screen that is shown again has no size at first.
 */
export function useMeasureRef<T>(
  ref: RefObject<T | null> | undefined,
  partOf: (view: T) => Measurable | undefined = itself,
) {
  const [frame, setFrame] = useState({ x: 0, y: 0, width: 0, height: 0 });
  const isMeasured = frame.height > 0;

  useEffect(() => {
    if (!ref || isMeasured) return;
    let nextTry = 0;
    const measure = () => {
      const view = ref.current && partOf(ref.current);
      view?.measureInWindow((x, y, width, height) => {
        if (height) setFrame({ x, y, width, height });
      });
      nextTry = requestAnimationFrame(measure);
    };
    measure();
    return () => cancelAnimationFrame(nextTry);
  }, [ref, partOf, isMeasured]);

  return { ...frame };
}
