/*
 * Sends local files to the media host in one multipart request and maps its answer to the shape
 * the app uses. The chosen template becomes the last part of the address. A refusal, an unreadable
 * answer or an empty list rejects the whole call.
 */
import { fileUploadOrvanimediaUrl } from '@/config/backends';
import { filePart, type LocalFile } from '@/platform/files';
import { settings } from '@/platform/settings';
import { upload } from '@/platform/upload';

/** The template decides how the media host processes the files. */
export const UPLOAD_ORVANIMEDIA_TEMPLATES = {
  default: settings.UPLOAD_TEMPLATE_ADVERTS,
  web: settings.UPLOAD_TEMPLATE_CHAT,
  complaint: settings.UPLOAD_TEMPLATE_COMPLAINTS,
  avatar: settings.UPLOAD_TEMPLATE_AVATARS,
};

export type UploadedFile = {
  id: string;
  /** The name that was sent. */
  filename: string;
  /** The name on the media host, used in addresses. */
  filenameWithMetadata: string;
  extension: string;
  mimeType: string;
  storeUrl?: string;
  /** Can be used as an image source. */
  thumbnailBase64: string;
};

type StoredFile = {
  id: string;
  filename: string;
  input: { filename: string; extension: string; mime_type: string };
  url?: { store: string };
  base64: { thumb: string };
};

export async function uploadFile(files: LocalFile[], template: string): Promise<UploadedFile[]> {
  const body = new FormData();
  // The parts are made one after another, so they are sent in the order of `files`.
  for (const file of files) body.append('files', await filePart(file));

  const { status, text } = await upload(`${fileUploadOrvanimediaUrl}multi/${template}`, body);
  if (status >= 300) throw new Error(`The media host answered ${status}`);
  const stored = JSON.parse(text) as StoredFile[];
  if (stored.length === 0) throw new Error('The media host kept nothing');

  // The names cross over: the host's `filename` is its own name for the file, while
  // `input.filename` is the one that was sent. `storeUrl` stays undefined without `url`.
  return stored.map(({ id, filename, input, url, base64 }) => ({
    id,
    filename: input.filename,
    filenameWithMetadata: filename,
    extension: input.extension,
    mimeType: input.mime_type,
    storeUrl: url?.store,
    thumbnailBase64: base64.thumb,
  }));
}
