import { Image } from 'expo-image';

export const clearImageCache = () => {
  Image.clearDiskCache().catch(() => {});
};

/** For pictures that will soon be shown. Failures are ignored: a picture then loads when it is shown. */
export const prefetchImages = (addresses: string[]) => {
  if (addresses.length) Image.prefetch(addresses, 'memory-disk').catch(() => {});
};
