/*
 * Serves the media host: it takes uploads into the store's state and answers reads for any path. A
 * read looks for an upload by the last part of the path and otherwise draws a picture from the
 * path itself. Icons leave as SVG, while other drawings are converted to JPEG first.
 */
import { randomUUID } from 'node:crypto';
import { restService } from '../../server/routes.ts';
import type { State } from '../../store/types.ts';
import { photo } from './photo.ts';
import { drawPicture, isIcon } from './pictures.ts';

/** Upload templates for photos of adverts, chat messages, complaints and users. */
const templates = [
  '00000000-0000-4000-8000-000000000001',
  '00000000-0000-4000-8000-000000000002',
  '00000000-0000-4000-8000-000000000003',
  '00000000-0000-4000-8000-000000000004',
];

const extensions: Record<string, string> = {
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'image/webp': 'webp',
  'image/gif': 'gif',
  'image/heic': 'heic',
};

async function store(state: State, file: File, origin: string) {
  const content = Buffer.from(await file.arrayBuffer());
  // Types outside the table are labelled JPEG; the bytes stay as they were sent.
  const type = extensions[file.type] ? file.type : 'image/jpeg';
  const extension = extensions[type]!;
  // the client's file name never becomes part of a path
  const id = randomUUID();
  const filename = `${id.replaceAll('-', '')}.${extension}`;
  // The new name is the key that reads look up later; the client's name is kept only as data.
  state.uploads[filename] = { type, content, sentAs: file.name };
  return {
    id,
    filename,
    input: { filename: file.name, extension, mime_type: type },
    url: { store: `${origin}/media/store/${filename}` },
    base64: { thumb: `data:${type};base64,${content.toString('base64')}` },
  };
}

export const media = restService('media', {
  'POST /upload/multi/:template': async ({ request, store: { state }, params }) => {
    if (!templates.includes(params.template ?? ''))
      return { status: 404, json: { error_message: 'Unknown template' } };
    if (request.files.length === 0) return { status: 400, json: { error_message: 'No files' } };
    // Files are stored concurrently, but the answers keep the order in which they were sent.
    return { json: await Promise.all(request.files.map((file) => store(state, file, request.origin))) };
  },
  'GET /*': async ({ request, store: { state } }) => {
    const file = decodeURIComponent(request.path.split('/').pop() ?? '');
    const headers = { 'cache-control': 'public, max-age=86400' };
    // Checked before any drawing, so an upload is found under every folder, whatever size the path
    // names.
    const uploaded = state.uploads[file];
    if (uploaded) return { body: uploaded.content, type: uploaded.type, headers };
    const drawing = drawPicture(request.path, file);
    // The drawing step uses this same test to return a bare icon, so type and content agree.
    if (isIcon(request.path)) return { body: drawing, type: 'image/svg+xml', headers };
    return { body: await photo(drawing), type: 'image/jpeg', headers };
  },
});
