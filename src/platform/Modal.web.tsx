import { Modal as BrowserModal, type ModalProps } from 'react-native';

/** A browser's window draws the focus back as long as it fades away: what somebody types meanwhile would be lost. */
export const Modal = (props: ModalProps) => (
  <BrowserModal {...props} animationType={props.visible === false ? 'none' : props.animationType} />
);
