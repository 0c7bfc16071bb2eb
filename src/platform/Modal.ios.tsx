import { useEffect, useState } from 'react';
import { type ModalProps, Modal as SystemModal } from 'react-native';

/** Milliseconds in which a window leaves. */
const LEAVING = 500;

let isClearAt = 0;

/** An iPhone forgets a window that is to open while another one is still leaving: it has to wait. */
export function Modal({ visible = true, ...props }: ModalProps) {
  const [isClear, setIsClear] = useState(false);

  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(() => setIsClear(true), isClearAt - Date.now());
    return () => {
      clearTimeout(timer);
      setIsClear(false);
      isClearAt = Date.now() + LEAVING;
    };
  }, [visible]);

  return <SystemModal visible={visible && isClear} {...props} />;
}
