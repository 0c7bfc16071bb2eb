import { AVATAR_NO_IMAGE_FILENAME, AVATAR_URI_PATH } from '@/config/pictures';

/** Screens pass a contact's picture as an address, as a file name, or not at all. */
export const avatarAddress = (avatar: string | null | undefined) => {
  if (avatar?.startsWith('http') && avatar !== AVATAR_URI_PATH) return avatar;
  return AVATAR_URI_PATH + (avatar && avatar !== AVATAR_URI_PATH ? avatar : AVATAR_NO_IMAGE_FILENAME);
};
