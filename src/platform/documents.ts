import { viewDocument } from '@react-native-documents/viewer';
import { File, Paths } from 'expo-file-system';
import { OS } from './os';

export type SavedDocument = {
  /** Where people find it. */
  place: string;
  show: () => Promise<unknown>;
};

/** Downloads a PDF file. Fails with the service's status as its message, if that was the reason. */
export async function saveDocument(address: string, fileName: string): Promise<SavedDocument> {
  const target = new File(Paths.document, fileName);
  // a second download takes the place of the first
  const { uri, contentUri } = await File.downloadFileAsync(address, target, { idempotent: true }).catch(
    (error: Error) => {
      const [, status] = /has status:? (\d+)/.exec(error.message) ?? [];
      throw status ? new Error(status) : error;
    },
  );
  return {
    place: `${Paths.document.name}/${fileName}`,
    // other apps on Android can't read a plain path
    show: () => viewDocument({ uri: OS === 'android' ? contentUri : uri, mimeType: 'application/pdf' }),
  };
}
