export type LocalFile = { uri: string; fileName: string; type: string };

/** A file on the device as one part of a multipart form. */
export const filePart = async ({ uri, fileName, type }: LocalFile): Promise<Blob> => {
  // phones' requests accept such an object as a file, and read the file themselves
  const part = { uri, name: fileName, type };
  return part as unknown as Blob;
};
