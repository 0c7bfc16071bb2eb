import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect } from 'react';
import { keepFocusVisible } from '@/platform/restoreFocus.web';

/** Milliseconds in which a list has to regain its height. */
const MAX_GROW_TIME = 5000;

/** Restores a list's scroll position when its screen is shown again: in the browser a covered screen has no size. */
export function useRestoredScroll<Item>(listRef: RefObject<FlashListRef<Item> | null>) {
  useEffect(() => {
    const list = listRef.current?.getScrollableNode() as HTMLElement | undefined;
    if (!list?.firstElementChild) return;
    let position = 0;
    let isCollapsed = false;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopTimer = () => {
      clearTimeout(timer);
      timer = undefined;
    };
    const stopRestoring = () => {
      isCollapsed = false;
      stopTimer();
    };

    const savePosition = () => {
      if (!isCollapsed && list.clientHeight) position = list.scrollTop;
    };
    const restorePosition = () => {
      if (!list.clientHeight) {
        isCollapsed = true;
        // the screen may be covered again before the list has its height
        stopTimer();
        return;
      }
      if (!isCollapsed) return;
      timer ??= setTimeout(stopRestoring, MAX_GROW_TIME);
      if (list.scrollHeight - list.clientHeight < position) return;
      list.scrollTop = position;
      stopRestoring();
      // the list may still take itself to be at its start: the browser sends no event for this scroll
      list.dispatchEvent(new Event('scroll'));
      keepFocusVisible(list);
    };

    // once the user scrolls, the previous position no longer matters
    const gestures = ['wheel', 'touchstart', 'mousedown'] as const;
    for (const gesture of gestures) list.addEventListener(gesture, stopRestoring, { passive: true });
    list.addEventListener('scroll', savePosition, { passive: true });
    const observer = new ResizeObserver(restorePosition);
    observer.observe(list);
    observer.observe(list.firstElementChild);
    return () => {
      for (const gesture of gestures) list.removeEventListener(gesture, stopRestoring);
      list.removeEventListener('scroll', savePosition);
      observer.disconnect();
      stopTimer();
    };
  }, [listRef]);
}
