import { Share } from 'react-native';
import { OS } from './os';

/** Opens the system's share sheet, and resolves when it has closed, even if it failed. */
export const shareAddress = async (url: string, title: string) => {
  await Share.share(OS === 'ios' ? { url, title } : { message: url }).catch(() => {});
};
