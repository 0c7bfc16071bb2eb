import { Image } from 'expo-image';

export type PictureSize = { width: number; height: number };

/** Loads the picture into the cache, so that it is shown without a delay afterwards. */
export async function measurePicture(address: string): Promise<PictureSize> {
  const picture = await Image.loadAsync(address);
  const { width, height } = picture;
  picture.release();
  return { width, height };
}
