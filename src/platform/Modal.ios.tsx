import { createContext, useContext, useEffect, useState } from 'react';
import { type ModalProps, Modal as SystemModal } from 'react-native';
import { useShieldOnClose } from './useShieldOnClose';

/** Milliseconds that a window needs to close. */
const CLOSING_TIME = 500;

let lastIsClosedAt = 0;

const InWindow = createContext(false);

/** An iPhone ignores a window that opens while another one is still closing, so this one waits. */
export function Modal({ visible = true, animationType, children, ...props }: ModalProps) {
  const isInner = useContext(InWindow);
  const [canOpen, setCanOpen] = useState(false);
  useShieldOnClose(visible);

  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(() => setCanOpen(true), lastIsClosedAt - Date.now());
    return () => {
      clearTimeout(timer);
      setCanOpen(false);
      lastIsClosedAt = Date.now() + CLOSING_TIME;
    };
  }, [visible]);

  return (
    <SystemModal
      {...props}
      visible={visible && canOpen}
      // Both may close at the same time: an outer window can't close while the inner one fades, and would stay open,
      // empty.
      animationType={isInner ? 'none' : animationType}
    >
      <InWindow value>{children}</InWindow>
    </SystemModal>
  );
}
