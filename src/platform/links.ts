import { Linking } from 'react-native';
import { OS } from './os';

/** The address that started the app, if one did. */
export const getInitialUrl = () => Linking.getInitialURL();

export const onUrl = (listener: (url: string) => void) => {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  return () => subscription.remove();
};

export const openUrl = (url: string): Promise<void> => Linking.openURL(url).then(() => undefined);

/** Android gives the addresses that open this app back to it, where other systems open a browser. */
export const returnsOwnLinks = OS === 'android';
