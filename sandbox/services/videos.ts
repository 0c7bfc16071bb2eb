/*
 * Answers the player addresses with a static HTML page that only names the video's id, and the
 * preview addresses with a JPEG made for that id.
 */
import { restService } from '../server/routes.ts';
import { photo } from './media/photo.ts';
import { drawPicture } from './media/pictures.ts';

/**
 * The id comes from the request path and is put between tags, so "<" must become a reference to
 * its character code, 60.
 */
const escaped = (text: string) => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

const player = (id: string) => `<!doctype html>
<html lang="ro">
<meta charset="utf-8">
<title>Video ${escaped(id)}</title>
<style>
  body { margin: 0; height: 100vh; display: grid; place-content: center; justify-items: center; gap: 12px;
    font: 14px system-ui, sans-serif; color: #ddd; background: #101418 }
  b { font-size: 56px; line-height: 1 }
</style>
<b>▶</b>${escaped(id)}
</html>`;

const page = (id = '') => ({ type: 'text/html; charset=utf-8', body: player(id) });
/**
 * The last route strips ".jpg" from its parameter because the extension is added back here.
 */
const firstFrame = async (id = '') => ({
  type: 'image/jpeg',
  body: await photo(drawPicture('/BoardImages/640x480/', `${id}.jpg`)),
});

/** Players and preview images of both video sites. */
export const videos = restService('videos', {
  'GET /embed/:id': ({ params }) => page(params.id),
  'GET /video/:id': ({ params }) => page(params.id),
  'GET /vi/:id/0.jpg': ({ params }) => firstFrame(params.id),
  'GET /:file': ({ params }) => firstFrame(params.file?.replace(/\.jpg$/, '')),
});
