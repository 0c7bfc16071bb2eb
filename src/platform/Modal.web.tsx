import { useCallback, useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { Modal as BrowserModal, type ModalProps, type View } from 'react-native';
import { keepFocus, noteOpener, regainFocus } from './keptFocus.web';
import { tieTexts } from './windowTexts.web';

/** No second press of one finger comes later, nor further away. */
const DOUBLE_PRESS = { milliseconds: 350, pixels: 24 };

/**
 * A browser's window draws the focus back as long as it fades away: what somebody types meanwhile would be lost. This
 * one goes at once, and stops the second half of a double press, which a phone's window does by fading.
 */
export function Modal({ visible = true, animationType, ...props }: ModalProps) {
  const lastPress = useLastPress(visible);
  const window = useKeptFocus(visible);
  // React Native for the browser puts a place for each window into the page, open or not, and leaves it there when the
  // drawing is given up: a long visit would fill the memory with them
  const hasOpened = useRef(false);
  hasOpened.current ||= visible;

  return (
    <>
      {hasOpened.current && (
        <BrowserModal
          {...props}
          ref={window}
          visible={visible}
          animationType={visible ? animationType : 'none'}
        />
      )}
      {lastPress && createPortal(<div style={shieldOver(lastPress)} />, document.body)}
    </>
  );
}

const shieldOver = ({ clientX, clientY }: PointerEvent) =>
  ({
    position: 'fixed',
    left: clientX - DOUBLE_PRESS.pixels,
    top: clientY - DOUBLE_PRESS.pixels,
    width: 2 * DOUBLE_PRESS.pixels,
    height: 2 * DOUBLE_PRESS.pixels,
    // right below the windows
    zIndex: 9998,
  }) as const;

function useKeptFocus(isOpen: boolean) {
  const [window, setWindow] = useState<HTMLElement | null>(null);
  const opener = useRef<ReturnType<typeof noteOpener>>(undefined);

  useEffect(() => {
    if (!isOpen || !window) return;
    tieTexts(window);
    // a question may go on with its answer in the same window
    const changes = new MutationObserver(() => {
      const name = window.getAttribute('aria-labelledby');
      if (name && !document.getElementById(name)) tieTexts(window);
    });
    changes.observe(window, { childList: true, subtree: true });
    const kept = keepFocus(window);
    kept.come();
    return () => {
      changes.disconnect();
      kept.end();
      regainFocus(opener.current);
    };
  }, [isOpen, window]);

  return useCallback((view: View | null) => {
    const element = view as unknown as HTMLElement | null;
    setWindow(element);
    // a field in it may begin with the focus
    if (!element || element.contains(document.activeElement)) return;
    opener.current = noteOpener();
    // React Native for the browser gives the focus back to what has it now, and scrolls there: the window's edge will be gone
    const edge = element.parentElement?.previousElementSibling as HTMLElement | null;
    edge?.focus({ preventScroll: true });
  }, []);
}

/** The press that has just closed the window. */
function useLastPress(isOpen: boolean) {
  const press = useRef<PointerEvent>(undefined);
  const [isFresh, setIsFresh] = useState(false);

  useEffect(() => {
    if (!isOpen) {
      const timer = setTimeout(() => setIsFresh(false), DOUBLE_PRESS.milliseconds);
      return () => clearTimeout(timer);
    }
    setIsFresh(true);
    press.current = undefined;
    const keep = (event: PointerEvent) => {
      press.current = event;
    };
    document.addEventListener('pointerdown', keep, true);
    return () => document.removeEventListener('pointerdown', keep, true);
  }, [isOpen]);

  return isFresh && !isOpen ? press.current : undefined;
}
