import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  type ImagePickerAsset,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
} from 'expo-image-picker';
import type { LocalFile } from './files';
import { OS } from './os';

const LONGEST_SIDE = 1200;

const scaledDown = async (photo: ImagePickerAsset): Promise<LocalFile> => {
  const { uri, width, height, mimeType = 'image/jpeg' } = photo;
  const fileName = photo.fileName ?? uri.split('/').pop() ?? 'photo.jpg';
  if (Math.max(width, height) <= LONGEST_SIDE) return { uri, fileName, type: mimeType };

  const isPng = mimeType === 'image/png';
  const side = width > height ? { width: LONGEST_SIDE } : { height: LONGEST_SIDE };
  const image = await ImageManipulator.manipulate(uri).resize(side).renderAsync();
  const saved = await image.saveAsync({ format: isPng ? SaveFormat.PNG : SaveFormat.JPEG, compress: 0.9 });
  return {
    uri: saved.uri,
    fileName: isPng ? fileName : fileName.replace(/(\.\w+)?$/, '.jpg'),
    type: isPng ? mimeType : 'image/jpeg',
  };
};

const photosOf = ({ assets }: ImagePickerResult, limit: number) =>
  Promise.all((assets ?? []).slice(0, limit).map(scaledDown));

/** One photo, or none when the camera was refused or left. */
export const takePhoto = async (): Promise<LocalFile[]> => {
  const { granted } = await requestCameraPermissionsAsync();
  if (!granted) return [];
  return photosOf(await launchCameraAsync({ mediaTypes: ['images'] }), 1);
};

export const pickPhotos = async (limit: number): Promise<LocalFile[]> => {
  // Android's own picker works without the permission as well
  if (OS === 'android') await requestMediaLibraryPermissionsAsync();
  const picked = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
  });
  return photosOf(picked, limit);
};
