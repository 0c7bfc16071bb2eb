import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect } from 'react';
import { keepFocusVisible } from '@/platform/restoreFocus.web';

/** Milliseconds in which a list has to regain its height. */
const TIME_TO_GROW = 5000;

/** Restores a list's scroll position when its screen is shown again: in the browser a covered screen has no size. */
export function useRestoredScroll<Item>(listRef: RefObject<FlashListRef<Item> | null>) {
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
        // the screen may be covered again before the list has its height
        stopTimer();
        return;
      }
      if (!isCollapsed) return;
      timer ??= setTimeout(settle, TIME_TO_GROW);
      if (list.scrollHeight - list.clientHeight < place) return;
      list.scrollTop = place;
      settle();
      // the list may still take itself to be at its start: the browser sends no event for this scroll
      list.dispatchEvent(new Event('scroll'));
      keepFocusVisible(list);
    };

    // once the user scrolls, the previous position no longer matters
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
