import { type RefObject, useEffect } from 'react';
import type { FlatList } from 'react-native';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Milliseconds without a scroll event after which the rows are measured. Measuring during a scroll would make it stutter. */
const REST = 30;

/**
 * Keeps the visible rows of an inverted list in place when rows are added. Browsers do so only far from the list's start,
 * and some never.
 */
export function useScrollAnchor<Item>(listRef: RefObject<FlatList<Item> | null>, isHeld: () => boolean) {
  const isStill = useEffectEvent(isHeld);

  useEffect(() => {
    const list = listRef.current?.getScrollableNode() as HTMLElement | undefined;
    const content = list?.firstElementChild;
    if (!list || !content) return;
    let read: { row: Element; top: number } | undefined;
    let ownTop: number | undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;

    const remember = () => {
      const { top, bottom } = list.getBoundingClientRect();
      const row = Array.from(content.children).find((child) => {
        const place = child.getBoundingClientRect();
        return place.height > 0 && place.top < bottom && place.bottom > top;
      });
      read = row && { row, top: row.getBoundingClientRect().top };
    };
    const onScroll = () => {
      if (list.scrollTop === ownTop) return;
      read = undefined;
      clearTimeout(timer);
      timer = setTimeout(remember, REST);
    };
    const distance = () => (read ? read.top - read.row.getBoundingClientRect().top : 0);
    const returnToPlace = () => {
      if (!list.clientHeight) return;
      if (read?.row.isConnected && isStill() && distance()) {
        list.scrollTop += distance();
        ownTop = list.scrollTop;
        // the list may be too short until it has rendered its other rows
        if (Math.abs(distance()) > 1) return;
      }
      remember();
    };

    list.addEventListener('scroll', onScroll, { passive: true });
    // runs after the browser's own scroll anchoring, and before the next paint
    const observer = new ResizeObserver(returnToPlace);
    observer.observe(content);
    return () => {
      clearTimeout(timer);
      list.removeEventListener('scroll', onScroll);
      observer.disconnect();
    };
  }, [listRef]);
}
