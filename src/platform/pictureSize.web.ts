/*
 * Turns the callbacks of `Image.getSize` into a promise, which rejects when loading fails.
 */
import { Image } from 'react-native';
import type { PictureSize } from './pictureSize';

export const measurePicture = (address: string) =>
  new Promise<PictureSize>((resolve, reject) => {
    Image.getSize(address, (width, height) => resolve({ width, height }), reject);
  });
