/*
 * Supplies a picture's size to its page, at once if the cache has it, otherwise after measureOnce
 * has measured and stored it.
 */
import { useEffect, useState } from 'react';
import type { ImagesLoadingCache } from '@/config/pictures';
import { measureOnce } from '../measureOnce';

type Props = { imageUrl: string; imagesLoadingCache?: ImagesLoadingCache };

/** A picture's natural size, from the cache if it was measured before. */
export function useImageLoader({ imageUrl, imagesLoadingCache }: Props) {
  const [size, setSize] = useState(() => {
    const { cachedWidth = 0, cachedHeight = 0 } = imagesLoadingCache?.current[imageUrl] ?? {};
    return { width: cachedWidth, height: cachedHeight };
  });
  // A zero on either side counts as not yet measured.
  const loading = !size.width || !size.height;

  useEffect(() => {
    // After a final failure the size stays zero, so loading remains true.
    if (loading) measureOnce(imageUrl, imagesLoadingCache).then(setSize, () => {});
  }, [loading, imageUrl, imagesLoadingCache]);

  return { loading, imageWidth: size.width, imageHeight: size.height };
}
