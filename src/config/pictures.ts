import { settings } from '@/platform/settings';

// Append a file name to these prefixes, or an address without its scheme to those of the resizing service (THUMBOR).

const ownPictures = `${settings.MEDIA_URL}/${settings.MEDIA_FOLDER}`;

const AVATAR_URI_PATH = `${settings.MEDIA_URL}/${settings.MEDIA_AVATARS_FOLDER}/avatars/200x200/`;
const AVATAR_NO_IMAGE_FILENAME = '00000000-0000-0000-0000-000000000000.png';
/** The address of a user's picture, or of the default one. */
export const avatarUri = (fileName?: string | null) =>
  AVATAR_URI_PATH + (fileName || AVATAR_NO_IMAGE_FILENAME);
/** The same for services that may send a complete address, or a value that isn't a string. */
export const avatarAddress = (avatar?: unknown) => {
  if (typeof avatar !== 'string' || avatar === AVATAR_URI_PATH) return avatarUri();
  return avatar.startsWith('http') ? avatar : avatarUri(avatar);
};
export const IMAGE_URI_PATH = `${ownPictures}/BoardImages/320x240/`;
export const GALLERY_URI_PATH = `${ownPictures}/BoardImages/640x480/`;
export const UPLOAD_URI_PATH = `${ownPictures}/BoardImages/900x900/`;
export const SIMPLE_URI_PATH = UPLOAD_URI_PATH.replace(/^https?:\/\//, '');
export const EMPTY_LOGO_PATH = `${IMAGE_URI_PATH}noimage.gif`;
export const COMPANY_LOGO_URI_PATH = `${settings.MEDIA_URL}/${settings.MEDIA_COMPANY_LOGOS_FOLDER}/360x200/`;
export const COVER_URI_PATH = `${settings.MEDIA_URL}/content/cover/740x274/`;
export const ICONS_URI_PATH = `${settings.MEDIA_URL}/icons/`;
export const THUMBNAIL_CHAT_PATH = `${settings.MEDIA_URL}/chat/thumbnail/`;
export const THUMBOR_SMALL_PATH = `${settings.MEDIA_URL}/thumbor/320x0/`;
export const THUMBOR_URL_PATH = `${settings.MEDIA_URL}/thumbor/filters:format(jpg)/`;

/** Original sizes by address, shared by components that show the same pictures. To add one, store a copy with the new entry. */
export type ImagesLoadingCache = {
  current: Record<string, { cachedWidth: number; cachedHeight: number } | undefined>;
};
