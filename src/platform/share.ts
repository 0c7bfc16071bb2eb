import { Share } from 'react-native';
import { OS } from './os';

/** Opens the system's share sheet; settles when it closes, also when it failed. */
export const shareAddress = async (url: string, title: string) => {
  await Share.share(OS === 'ios' ? { url, title } : { message: url }).catch(() => {});
};
