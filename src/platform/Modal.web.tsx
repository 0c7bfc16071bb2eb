import { useCallback, useEffect, useRef, useState } from 'react';
import { Modal as BrowserModal, type ModalProps, type View } from 'react-native';
import { rememberOpener, restoreFocus, trackFocus } from './restoreFocus.web';
import { useShieldOnClose } from './useShieldOnClose';
import { areLabelsMissing, labelWindow } from './windowLabels.web';

/**
 * A browser's window draws the focus back while it fades away, and what is typed meanwhile would be lost. So this one
 * closes at once.
 */
export function Modal({ visible = true, animationType, ...props }: ModalProps) {
  useShieldOnClose(visible);
  const window = useKeptFocus(visible);
  // React Native for the browser puts a place for each window into the page, open or not, and leaves it there when the
  // drawing is given up: a long visit would fill the memory with them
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

function useKeptFocus(isOpen: boolean) {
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
    // a field in it may begin with the focus
    if (!element || element.contains(document.activeElement)) return;
    opener.current = rememberOpener();
    // React Native for the browser gives the focus back to what has it now, and scrolls there: the window's edge will be gone
    const edge = element.parentElement?.previousElementSibling as HTMLElement | null;
    edge?.focus({ preventScroll: true });
  }, []);
}
