import { Image } from 'expo-image';

export type PictureSize = { width: number; height: number };

/** Through the cache that pictures are drawn from, so that a measured one is there at once. */
export async function measurePicture(address: string): Promise<PictureSize> {
  const picture = await Image.loadAsync(address);
  const { width, height } = picture;
  picture.release();
  return { width, height };
}
