import { waitForRetry } from '@/components/pictures/waitForRetry';
import type { ImagesLoadingCache } from '@/config/pictures';
import { measurePicture } from '@/platform/pictureSize';

/** Tries again after a failure: without a size the page shows only a loading indicator. */
const measure = (address: string, earlierTries = 0): ReturnType<typeof measurePicture> =>
  measurePicture(address).catch(async (error) => {
    if (await waitForRetry(earlierTries)) return measure(address, earlierTries + 1);
    throw error;
  });

const pending = new Map<string, ReturnType<typeof measurePicture>>();

/** The picture's natural size, also stored in the caller's cache. Simultaneous calls share one measurement. */
export async function measureOnce(address: string, cache?: ImagesLoadingCache) {
  const measuring = pending.get(address) ?? measure(address);
  pending.set(address, measuring);
  try {
    const { width, height } = await measuring;
    if (cache) cache.current = { ...cache.current, [address]: { cachedWidth: width, cachedHeight: height } };
    return { width, height };
  } finally {
    pending.delete(address);
  }
}
