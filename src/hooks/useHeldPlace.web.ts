import { type RefObject, useEffect } from 'react';
import type { FlatList } from 'react-native';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Milliseconds after which a list no longer moves; measuring its rows on the way would make it stutter. */
const REST = 30;

/**
 * Rows that join an inverted list push those away that somebody reads. Browsers make up for it only where the list's
 * start is well out of sight, and some not at all.
 */
export function useHeldPlace<Item>(listRef: RefObject<FlatList<Item> | null>, isHeld: () => boolean) {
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
        // the list draws the rest of its rows later, and is too short until then
        if (Math.abs(distance()) > 1) return;
      }
      remember();
    };

    list.addEventListener('scroll', onScroll, { passive: true });
    // told after the browser has made up for what it can, and before anything is painted
    const observer = new ResizeObserver(returnToPlace);
    observer.observe(content);
    return () => {
      clearTimeout(timer);
      list.removeEventListener('scroll', onScroll);
      observer.disconnect();
    };
  }, [listRef]);
}
