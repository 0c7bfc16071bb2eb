import { Linking } from 'react-native';
import { OS } from './os';

/** The link that started the app, if any. */
export const getInitialUrl = () => Linking.getInitialURL();

export const onUrl = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

export const openUrl = (url: string): Promise<void> => Linking.openURL(url).then(() => undefined);

/** Whether `openUrl` with the app's own links opens the app again, as on Android. Other systems open a browser. */
export const returnsOwnLinks = OS === 'android';
