import type { ImagesLoadingCache } from '@/config/pictures';
import { measurePicture } from '@/platform/pictureSize';

const underWay = new Map<string, ReturnType<typeof measurePicture>>();

/** The picture's natural size, also kept in the caller's cache; who asks meanwhile gets the same answer. */
export async function measureOnce(address: string, cache?: ImagesLoadingCache) {
  const measuring = underWay.get(address) ?? measurePicture(address);
  underWay.set(address, measuring);
  try {
    const { width, height } = await measuring;
    if (cache) cache.current = { ...cache.current, [address]: { cachedWidth: width, cachedHeight: height } };
    return { width, height };
  } finally {
    underWay.delete(address);
  }
}
