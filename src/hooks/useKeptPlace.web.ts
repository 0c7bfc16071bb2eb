import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect } from 'react';
import { keepFocusVisible } from '@/platform/restoreFocus.web';

/** How long a list may take to grow again, in milliseconds. */
const TIME_TO_GROW = 5000;

/** A covered screen has no size in the browser: its list collapses, and comes back scrolled to somewhere else. */
export function useKeptPlace<Item>(listRef: RefObject<FlashListRef<Item> | null>) {
  useEffect(() => {
    const list = listRef.current?.getScrollableNode() as HTMLElement | undefined;
    if (!list?.firstElementChild) return;
    let place = 0;
    let isCollapsed = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopTimer = () => {
      clearTimeout(timer);
      timer = undefined;
    };
    const settle = () => {
      isCollapsed = false;
      stopTimer();
    };

    const keepPlace = () => {
      if (!isCollapsed && list.clientHeight) place = list.scrollTop;
    };
    const returnToPlace = () => {
      if (!list.clientHeight) {
        isCollapsed = true;
        // covered once more before it has grown, it waits anew
        stopTimer();
        return;
      }
      if (!isCollapsed) return;
      timer ??= setTimeout(settle, TIME_TO_GROW);
      if (list.scrollHeight - list.clientHeight < place) return;
      list.scrollTop = place;
      settle();
      // covered right after a movement, the list was told that it is at its start; the browser says nothing of the return
      list.dispatchEvent(new Event('scroll'));
      keepFocusVisible(list);
    };

    // whoever scrolls on from where they are needs no former place
    const hands = ['wheel', 'touchstart', 'mousedown'] as const;
    for (const hand of hands) list.addEventListener(hand, settle, { passive: true });
    list.addEventListener('scroll', keepPlace, { passive: true });
    const observer = new ResizeObserver(returnToPlace);
    observer.observe(list);
    observer.observe(list.firstElementChild);
    return () => {
      for (const hand of hands) list.removeEventListener(hand, settle);
      list.removeEventListener('scroll', keepPlace);
      observer.disconnect();
      stopTimer();
    };
  }, [listRef]);
}
