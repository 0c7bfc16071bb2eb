import type { ImagesLoadingCache } from '@/config/pictures';
import { measurePicture } from '@/platform/pictureSize';

/** Milliseconds before each further try: until there is a size, the page has nothing but a spinner. */
const PAUSES = [1000, 4000, 16_000];

const measure = (address: string, [pause, ...others] = PAUSES): ReturnType<typeof measurePicture> =>
  measurePicture(address).catch(async (error) => {
    if (pause === undefined) throw error;
    await new Promise((resolve) => setTimeout(resolve, pause));
    return measure(address, others);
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
