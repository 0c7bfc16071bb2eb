/*
 * Ties the keyboard and the focus to a window while it is open. Opening focuses its element and
 * adds listeners to the document; closing or unmounting removes them and hands the focus back.
 * Both listeners act only for the topmost window, so Escape closes stacked windows one by one.
 */
import { useEffect } from 'react';
import { openWindows } from './browserBack.web';
import type { ModalWindow } from './modalWindow';
import { rememberOpener, restoreFocus } from './restoreFocus.web';
import { useEffectEvent } from './useEffectEvent';

const isOnTop = (element: HTMLElement) => openWindows().at(-1) === element;

/**
 * For windows that are plain views: Escape closes them, and the focus stays inside and returns to the opener
 * afterwards.
 */
export function useModalWindow({ window, isOpen, isBlocking, close }: ModalWindow) {
  const onEscape = useEffectEvent(close);

  useEffect(() => {
    const element = window.current as unknown as HTMLElement | null;
    if (!isOpen || !element) return;
    // Has to come before `focus(element)`, which moves the focus away from the opener.
    const opener = rememberOpener();
    const focus = (target: HTMLElement | null) => target?.focus({ preventScroll: true });

    const keepFocusInside = ({ target }: FocusEvent) => {
      // Focusing the element fires `focusin` again, but an element contains itself, so this
      // doesn't loop.
      if (isBlocking && isOnTop(element) && !element.contains(target as Node)) focus(element);
    };
    const closeOnEscape = ({ key }: KeyboardEvent) => {
      if (key === 'Escape' && isOnTop(element)) onEscape();
    };

    focus(element);
    document.addEventListener('focusin', keepFocusInside);
    document.addEventListener('keyup', closeOnEscape);
    return () => {
      document.removeEventListener('focusin', keepFocusInside);
      document.removeEventListener('keyup', closeOnEscape);
      restoreFocus(opener);
    };
  }, [window, isOpen, isBlocking]);
}
