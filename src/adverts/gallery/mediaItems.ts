/*
 * Builds picture addresses from file names and merges an ad's pictures and videos into one list
 * for the slider.
 */
import { GALLERY_URI_PATH, IMAGE_URI_PATH, UPLOAD_URI_PATH } from '@/config/pictures';

export type AdVideo = { thumbnail_url?: string | null; video_url?: string | null };

export type MediaItem =
  | { type: 'image'; imageUrl: string; previewUrl: string }
  | { type: 'video'; imageUrl: string; videoUrl: string };

/**
 * An empty name would leave an address with only the folder, so it gets a placeholder file.
 */
const fileOf = (name: string) => name || 'noimage.gif';

/** The size in which the page shows a picture. */
export const pageSizeAddress = (name: string) => `${GALLERY_URI_PATH}${fileOf(name)}`;

export const fullSizeAddress = (name: string) => `${UPLOAD_URI_PATH}${fileOf(name)}`;

/**
 * Pictures must come first: a photo's position in this list is also used to find it in the
 * full-screen gallery, which has no videos. Missing video addresses become empty strings.
 */
export const mediaItemsOf = (images: string[], videos: AdVideo[]): MediaItem[] => [
  ...images.map((name) => ({
    type: 'image' as const,
    imageUrl: pageSizeAddress(name),
    previewUrl: `${IMAGE_URI_PATH}${fileOf(name)}`,
  })),
  ...videos.map(({ thumbnail_url, video_url }) => ({
    type: 'video' as const,
    imageUrl: thumbnail_url ?? '',
    videoUrl: video_url ?? '',
  })),
];
