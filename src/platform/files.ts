export type LocalFile = { uri: string; fileName: string; type: string };

/** A file on the device as one part of a multipart form. */
export const filePart = async ({ uri, fileName, type }: LocalFile): Promise<Blob> => {
  // phones' requests take such a record for a file, and read it themselves
  const part = { uri, name: fileName, type };
  return part as unknown as Blob;
};
