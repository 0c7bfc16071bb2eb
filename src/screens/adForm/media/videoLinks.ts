import type { AdVideo } from '@/config/adFormTypes';
import { settings } from '@/platform/settings';

const WATCH_ADDRESS = 'https://www.youtube.com/watch?v=';
const MIN_ID_LENGTH = 6;

const watchLink = /watch\?(?:[^#]*&)?v=([^#&?]*)/;
/** Any other link: the id follows the last of these markers. */
const anyLink = /^.*(?:youtu.be\/|vimeo.com\/|v\/|\/u\/\w\/|channels\/|embed\/|watch\?)\??(?:v=)?([^#&?]*)/;

const idOf = (link: string) => (watchLink.exec(link) ?? anyLink.exec(link))?.[1] ?? '';
const isVimeo = (link: string) => link.includes('/vimeo.com/');

/** The video that a pasted link leads to, as the advert stores it. */
export function readVideoLink(text: string): AdVideo | undefined {
  const link = text.trim();
  const id = idOf(link);
  if (id.length < MIN_ID_LENGTH) return undefined;
  // the id is user input
  const safeId = encodeURIComponent(id);

  return isVimeo(link)
    ? { video_url: link, thumbnail_url: `${settings.VIMEO_IMAGES_URL}/${safeId}.jpg` }
    : {
        video_url: WATCH_ADDRESS + safeId,
        thumbnail_url: `${settings.YOUTUBE_IMAGES_URL}/vi/${safeId}/0.jpg`,
      };
}

export function playerAddress(link: string) {
  const id = encodeURIComponent(idOf(link));
  return isVimeo(link)
    ? `${settings.VIMEO_PLAYER_URL}/video/${id}`
    : `${settings.YOUTUBE_PLAYER_URL}/embed/${id}`;
}
