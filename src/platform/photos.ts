import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  getPendingResultAsync,
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import type { LocalFile } from './files';
import { OS } from './os';

export type PickedPhoto = ImagePickerAsset;

const LONGEST_SIDE = 1200;

/** Not all devices can show phones' own formats, such as HEIC. */
const isShownEverywhere = (type: string) => /^image\/(jpe?g|png|gif|webp)$/.test(type);

const scaleDown = async (photo: PickedPhoto): Promise<LocalFile> => {
  const { uri, width, height, mimeType = 'image/jpeg' } = photo;
  const fileName = photo.fileName ?? uri.split('/').pop() ?? 'photo.jpg';
  const isLarge = Math.max(width, height) > LONGEST_SIDE;
  // browsers report no size for a damaged file, and the manipulation below fails for it
  const isSound = Math.min(width, height) > 0;
  if (isSound && !isLarge && isShownEverywhere(mimeType)) return { uri, fileName, type: mimeType };

  const isPng = mimeType === 'image/png';
  const manipulation = ImageManipulator.manipulate(uri);
  if (isLarge) manipulation.resize(width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE });
  const image = await manipulation.renderAsync();
  const saved = await image.saveAsync({ format: isPng ? SaveFormat.PNG : SaveFormat.JPEG, compress: 0.9 });
  return {
    uri: saved.uri,
    fileName: isPng ? fileName : fileName.replace(/(\.\w+)?$/, '.jpg'),
    type: isPng ? mimeType : 'image/jpeg',
  };
};

/** Scales photos down to sides of at most 1200 pixels. `unreadable` ones are damaged or have an unknown format. */
export const scalePhotosDown = async (photos: PickedPhoto[]) => {
  const files: LocalFile[] = [];
  const unreadable: PickedPhoto[] = [];
  // one after the other: ten large photos at once would fill a phone's memory
  for (const photo of photos) {
    try {
      files.push(await scaleDown(photo));
    } catch {
      unreadable.push(photo);
    }
  }
  return { files, unreadable };
};

const photosOf = ({ assets }: ImagePickerResult) => assets ?? [];

/**
 * The photos of a picker or camera that was open when Android ended the app, as it does when the camera needs memory.
 */
export const findLostPhotos = async (): Promise<PickedPhoto[]> => {
  const result = await getPendingResultAsync();
  return result && 'assets' in result ? photosOf(result) : [];
};

/** One photo, or none if the user refused the permission or closed the camera. */
export const takePhoto = async (): Promise<PickedPhoto[]> => {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) return [];
  return photosOf(await launchCameraAsync({ mediaTypes: ['images'] }));
};

/** Browsers and some phones let the user pick more photos than `limit`. */
export const pickPhotos = async (limit: number): Promise<PickedPhoto[]> => {
  // Android's picker also works without the permission
  if (OS === 'android') await requestMediaLibraryPermissionsAsync();
  const picked = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
  });
  return photosOf(picked);
};
