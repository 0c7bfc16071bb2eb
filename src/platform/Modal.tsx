/*
 * Shows the system's window, visible by default, and tells `useShieldOnClose` whether it is.
 */
import { type ModalProps, Modal as SystemModal } from 'react-native';
import { useShieldOnClose } from './useShieldOnClose';

export function Modal({ visible = true, ...props }: ModalProps) {
  useShieldOnClose(visible);
  return <SystemModal {...props} visible={visible} />;
}
