import { Alert } from 'react-native';

export type AlertButton = {
  text: string;
  onPress?: () => void;
  style?: 'default' | 'cancel' | 'destructive';
};

export function showAlert(title: string, message?: string, buttons?: AlertButton[]) {
  const cancel = buttons?.find(({ style }) => style === 'cancel');
  // on Android the back button and a touch outside of the alert count as its cancel button
  Alert.alert(title, message, buttons, { cancelable: !!cancel, onDismiss: cancel?.onPress });
}
