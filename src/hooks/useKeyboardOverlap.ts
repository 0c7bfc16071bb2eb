/*
 * Turns each report of the keyboard's top edge into an overlap by measuring the view at that
 * moment. The caller has to attach the returned ref to the view, or nothing is measured.
 */
import { useEffect, useRef, useState } from 'react';
import type { View } from 'react-native';
import { onKeyboardToggle } from '@/platform/keyboard';

/** The height of a view's part that the keyboard covers. */
export function useKeyboardOverlap(isWatching: boolean) {
  const view = useRef<View>(null);
  const [overlap, setOverlap] = useState(0);

  useEffect(() => {
    if (!isWatching) return;
    return onKeyboardToggle((isVisible, top) => {
      if (isVisible)
        view.current?.measureInWindow((_x, y, _width, height) => setOverlap(Math.max(0, y + height - top)));
      else setOverlap(0);
    });
  }, [isWatching]);

  return { view, overlap };
}
