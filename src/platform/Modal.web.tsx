import { useCallback, useEffect, useRef, useState } from 'react';
import { Modal as BrowserModal, type ModalProps, type View } from 'react-native';
import { rememberOpener, restoreFocus, trackFocus } from './restoreFocus.web';
import { useShieldOnClose } from './useShieldOnClose';
import { areLabelsMissing, labelWindow } from './windowLabels.web';

/** Closes without an animation: while it faded, the window would take the focus back, and typed text would be lost. */
export function Modal({ visible = true, animationType, ...props }: ModalProps) {
  useShieldOnClose(visible);
  const window = useWindowFocus(visible);
  // React Native for the browser adds an element to the page for each window, open or not, and leaves it there if the
  // render is discarded: these would fill the memory
  const hasOpened = useRef(false);
  hasOpened.current ||= visible;

  return (
    hasOpened.current && (
      <BrowserModal
        {...props}
        ref={window}
        visible={visible}
        animationType={visible ? animationType : 'none'}
      />
    )
  );
}

/** Keeps the focus in the open window, and gives it back to its opener afterwards. Returns the window's ref. */
function useWindowFocus(isOpen: boolean) {
  const [window, setWindow] = useState<HTMLElement | null>(null);
  const opener = useRef<ReturnType<typeof rememberOpener>>(undefined);

  useEffect(() => {
    if (!isOpen || !window) return;
    labelWindow(window);
    const changes = new MutationObserver(() => {
      if (areLabelsMissing(window)) labelWindow(window);
    });
    changes.observe(window, { childList: true, subtree: true });
    const tracker = trackFocus(window);
    tracker.activate();
    return () => {
      changes.disconnect();
      tracker.stop();
      restoreFocus(opener.current);
    };
  }, [isOpen, window]);

  return useCallback((view: View | null) => {
    const element = view as unknown as HTMLElement | null;
    setWindow(element);
    // a field in the window may have `autoFocus`
    if (!element || element.contains(document.activeElement)) return;
    opener.current = rememberOpener();
    // React Native for the browser later scrolls to the element that has the focus now, and focuses it. The window's
    // hidden edge element is gone by then, so nothing scrolls.
    const edge = element.parentElement?.previousElementSibling as HTMLElement | null;
    edge?.focus({ preventScroll: true });
  }, []);
}
