import { Linking } from 'react-native';

/** The address that started the app, if one did. */
export const getInitialUrl = () => Linking.getInitialURL();

export const onUrl = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

export const openUrl = (url: string): Promise<void> => Linking.openURL(url).then(() => undefined);
