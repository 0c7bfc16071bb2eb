import { Image } from 'expo-image';

export const clearImageCache = () => {
  Image.clearDiskCache().catch(() => {});
};

/** Pictures that will be wanted soon; without them they load when they are shown. */
export const prefetchImages = (addresses: string[]) => {
  if (addresses.length) Image.prefetch(addresses, 'memory-disk').catch(() => {});
};
