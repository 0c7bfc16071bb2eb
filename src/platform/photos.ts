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

/** Phones' own formats, as HEIC, can't be shown everywhere. */
const isShownEverywhere = (type: string) => /^image\/(jpe?g|png|gif|webp)$/.test(type);

const scaleDown = async (photo: PickedPhoto): Promise<LocalFile> => {
  const { uri, width, height, mimeType = 'image/jpeg' } = photo;
  const fileName = photo.fileName ?? uri.split('/').pop() ?? 'photo.jpg';
  const isLarge = Math.max(width, height) > LONGEST_SIDE;
  if (!isLarge && isShownEverywhere(mimeType)) return { uri, fileName, type: mimeType };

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

/** No side is longer than 1200 pixels. */
export const scalePhotosDown = async (photos: PickedPhoto[]): Promise<LocalFile[]> => {
  const files: LocalFile[] = [];
  // one by one: ten large photos at once would fill a phone's memory
  for (const photo of photos) files.push(await scaleDown(photo));
  return files;
};

const photosOf = ({ assets }: ImagePickerResult) => assets ?? [];

/** What was chosen while Android had ended the app, which it does when the camera needs the memory. */
export const findLostPhotos = async (): Promise<PickedPhoto[]> => {
  const result = await getPendingResultAsync();
  return result && 'assets' in result ? photosOf(result) : [];
};

/** One photo, or none when the camera was refused or left. */
export const takePhoto = async (): Promise<PickedPhoto[]> => {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) return [];
  return photosOf(await launchCameraAsync({ mediaTypes: ['images'] }));
};

/** A browser's picker, and some phones', let people choose more than that. */
export const pickPhotos = async (limit: number): Promise<PickedPhoto[]> => {
  // Android's own picker works without the permission as well
  if (OS === 'android') await requestMediaLibraryPermissionsAsync();
  const picked = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
  });
  return photosOf(picked);
};
