import { Image } from 'expo-image';

export const clearImageCache = () => {
  Image.clearDiskCache().catch(() => {});
};
