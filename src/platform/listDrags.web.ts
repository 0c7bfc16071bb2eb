/*
 * Derives horizontal drags of a list from the touch events of its scrolling element. A touch is
 * remembered when it starts, judged once when it has moved far enough, and its end is reported
 * only if it was judged horizontal. The returned function removes the listeners.
 */
import type { FlatList } from 'react-native';
import type { DragListener } from './listDrags';

/** Pixels that a finger moves before browsers treat it as a drag. */
const SLOP = 10;

/** The web renderer reports scroll positions, but no drags. */
export const onHorizontalDrag = (list: FlatList | null, { onBegin, onEnd }: DragListener) => {
  const node = list?.getScrollableNode() as HTMLElement | undefined;
  if (!node) return () => {};

  let start: Touch | undefined;
  let isDragging = false;
  const onStart = ({ touches }: TouchEvent) => {
    start = touches[0];
  };
  const onMove = ({ touches }: TouchEvent) => {
    const touch = touches[0];
    if (!start || !touch || isDragging) return;
    const x = Math.abs(touch.clientX - start.clientX);
    const y = Math.abs(touch.clientY - start.clientY);
    if (Math.max(x, y) < SLOP) return;
    // Without a start the later moves are ignored until the next touchstart: a finger that has
    // gone 4 pixels sideways and 12 down doesn't become a drag by turning sideways afterwards.
    start = undefined;
    isDragging = x > y;
    if (isDragging) onBegin();
  };
  const onStop = () => {
    if (isDragging) onEnd(node.scrollLeft);
    isDragging = false;
  };

  const listeners = { touchstart: onStart, touchmove: onMove, touchend: onStop, touchcancel: onStop };
  const entries = Object.entries(listeners) as [string, EventListener][];
  for (const [name, listener] of entries) node.addEventListener(name, listener, { passive: true });
  return () => {
    for (const [name, listener] of entries) node.removeEventListener(name, listener);
  };
};
