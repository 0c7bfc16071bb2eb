import { type RefObject, useEffect } from 'react';
import type { FlatList } from 'react-native';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Milliseconds after the last scroll event until the rows are measured: measuring during a scroll would make it stutter. */
const SCROLL_END_DELAY = 30;

/**
 * Keeps the visible rows of an inverted list in place when rows are added. Browsers do so only far from the list's start,
 * and some never.
 */
export function useInvertedListAnchor<Item>(
  listRef: RefObject<FlatList<Item> | null>,
  isHeld: () => boolean,
) {
  const isHeldNow = useEffectEvent(isHeld);

  useEffect(() => {
    const list = listRef.current?.getScrollableNode() as HTMLElement | undefined;
    const content = list?.firstElementChild;
    if (!list || !content) return;
    let anchor: { row: Element; top: number } | undefined;
    let restoredTop: number | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const saveAnchor = () => {
      const { top, bottom } = list.getBoundingClientRect();
      const row = Array.from(content.children).find((child) => {
        const place = child.getBoundingClientRect();
        return place.height > 0 && place.top < bottom && place.bottom > top;
      });
      anchor = row && { row, top: row.getBoundingClientRect().top };
    };
    const onScroll = () => {
      if (list.scrollTop === restoredTop) return;
      anchor = undefined;
      clearTimeout(timer);
      timer = setTimeout(saveAnchor, SCROLL_END_DELAY);
    };
    const shift = () => (anchor ? anchor.top - anchor.row.getBoundingClientRect().top : 0);
    const restoreAnchor = () => {
      if (!list.clientHeight) return;
      if (anchor?.row.isConnected && isHeldNow() && shift()) {
        list.scrollTop += shift();
        restoredTop = list.scrollTop;
        // the list may be too short until it has rendered its other rows
        if (Math.abs(shift()) > 1) return;
      }
      saveAnchor();
    };

    list.addEventListener('scroll', onScroll, { passive: true });
    // runs after the browser's own scroll anchoring, and before the next paint
    const observer = new ResizeObserver(restoreAnchor);
    observer.observe(content);
    return () => {
      clearTimeout(timer);
      list.removeEventListener('scroll', onScroll);
      observer.disconnect();
    };
  }, [listRef]);
}
