import { File } from 'expo-file-system';

export type LocalFile = { uri: string; fileName: string; type: string };

/** A file on the device as one part of a multipart form. */
export const filePart = async ({ uri, fileName, type }: LocalFile): Promise<Blob> => {
  // the phones' `fetch` takes such a record; of a plain `{ uri }` it knows nothing
  const part = { name: fileName, type, bytes: () => new File(uri).bytes() };
  return part as unknown as Blob;
};
