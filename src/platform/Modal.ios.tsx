import { createContext, useContext, useEffect, useState } from 'react';
import { type ModalProps, Modal as SystemModal } from 'react-native';
import { useShieldOnClose } from './useShieldOnClose';

/** Milliseconds in which a window leaves. */
const LEAVING = 500;

let isClearAt = 0;

const InWindow = createContext(false);

/** An iPhone forgets a window that is to open while another one is still leaving: it has to wait. */
export function Modal({ visible = true, animationType, children, ...props }: ModalProps) {
  const isInner = useContext(InWindow);
  const [isClear, setIsClear] = useState(false);
  useShieldOnClose(visible);

  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(() => setIsClear(true), isClearAt - Date.now());
    return () => {
      clearTimeout(timer);
      setIsClear(false);
      isClearAt = Date.now() + LEAVING;
    };
  }, [visible]);

  return (
    <SystemModal
      {...props}
      visible={visible && isClear}
      // both may close together: while the inner one fades, the outer one can't go, and would lie there empty for good
      animationType={isInner ? 'none' : animationType}
    >
      <InWindow value>{children}</InWindow>
    </SystemModal>
  );
}
