import { EMPTY_LOGO_PATH, THUMBOR_URL_PATH } from '../pictures';

const firstPicture = /<img\b[^>]*?\bsrc=["'](http[^"']*)["'][^>]*>/i;

/** A blog article's cover is the first picture in its text; `tag` is that picture's markup. */
export function articleCover(html: string) {
  const [tag = '', source] = firstPicture.exec(html) ?? [];
  const address = source?.replaceAll('&amp;', '&') ?? EMPTY_LOGO_PATH;
  // not every phone draws WebP: the resizing service makes a JPEG of it
  const cover = address.includes('webp') ? THUMBOR_URL_PATH + address.replace(/^https?:\/\//, '') : address;
  return { cover, tag };
}
