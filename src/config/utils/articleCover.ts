import { EMPTY_LOGO_PATH, THUMBOR_URL_PATH } from '../pictures';

const firstPicture = /<img\b[^>]*?\bsrc=["'](http[^"']*)["'][^>]*>/i;

/** A blog article's cover is the first picture in its text; `tag` is that picture's markup. */
export function articleCover(html: string) {
  const [tag = '', source] = firstPicture.exec(html) ?? [];
  const address = source?.replaceAll('&amp;', '&') ?? EMPTY_LOGO_PATH;
  // some phones can't show WebP, so the resizing service converts it to JPEG
  const cover = address.includes('webp') ? THUMBOR_URL_PATH + address.replace(/^https?:\/\//, '') : address;
  return { cover, tag };
}
