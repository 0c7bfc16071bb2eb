import { nextTry } from '@/components/pictures/nextTry';
import type { ImagesLoadingCache } from '@/config/pictures';
import { measurePicture } from '@/platform/pictureSize';

/** Until there is a size, the page has nothing but a spinner. */
const measure = (address: string, earlierTries = 0): ReturnType<typeof measurePicture> =>
  measurePicture(address).catch(async (error) => {
    if (await nextTry(earlierTries)) return measure(address, earlierTries + 1);
    throw error;
  });

const underWay = new Map<string, ReturnType<typeof measurePicture>>();

/** The picture's natural size, also kept in the caller's cache; who asks meanwhile gets the same answer. */
export async function measureOnce(address: string, cache?: ImagesLoadingCache) {
  const measuring = underWay.get(address) ?? measure(address);
  underWay.set(address, measuring);
  try {
    const { width, height } = await measuring;
    if (cache) cache.current = { ...cache.current, [address]: { cachedWidth: width, cachedHeight: height } };
    return { width, height };
  } finally {
    underWay.delete(address);
  }
}
