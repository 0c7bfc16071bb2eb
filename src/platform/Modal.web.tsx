import { useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { Modal as BrowserModal, type ModalProps } from 'react-native';

/** No second press of one finger comes later, nor further away. */
const DOUBLE_PRESS = { milliseconds: 350, pixels: 24 };

/**
 * A browser's window draws the focus back as long as it fades away: what somebody types meanwhile would be lost. This
 * one goes at once, and stops the second half of a double press, which a phone's window does by fading.
 */
export function Modal({ visible = true, animationType, ...props }: ModalProps) {
  const lastPress = useLastPress(visible);

  return (
    <>
      <BrowserModal {...props} visible={visible} animationType={visible ? animationType : 'none'} />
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
