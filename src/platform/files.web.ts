/*
 * Reads a local address into a `File` for a form.
 */
import type { LocalFile } from './files';

export const filePart = async ({ uri, fileName, type }: LocalFile): Promise<Blob> => {
  const content = await fetch(uri);
  return new File([await content.blob()], fileName, { type });
};
