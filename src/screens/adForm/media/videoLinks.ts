import type { AdVideo } from '@/config/adFormTypes';
import { settings } from '@/platform/settings';

const WATCH_ADDRESS = 'https://www.youtube.com/watch?v=';
const SHORTEST_ID = 6;

const watchLink = /watch\?(?:[^#]*&)?v=([^#&?]*)/;
/** The marker that begins last stands before the id. */
const anyLink = /^.*(?:youtu.be\/|vimeo.com\/|v\/|\/u\/\w\/|channels\/|embed\/|watch\?)\??(?:v=)?([^#&?]*)/;

const idOf = (link: string) => (watchLink.exec(link) ?? anyLink.exec(link))?.[1] ?? '';
const isVimeo = (link: string) => link.includes('/vimeo.com/');

/** What an advert keeps of a pasted link; nothing when it leads to no video. */
export function readVideoLink(text: string): AdVideo | undefined {
  const link = text.trim();
  const id = idOf(link);
  if (id.length < SHORTEST_ID) return undefined;
  // the id may hold anything that somebody typed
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
