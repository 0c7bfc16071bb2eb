import { viewDocument } from '@react-native-documents/viewer';
import { File, Paths } from 'expo-file-system';
import { NETWORK_FAILED } from './fetch';
import { OS } from './os';

export type SavedDocument = {
  /** The path that the user sees. */
  place: string;
  show: () => Promise<unknown>;
};

/** Downloads a PDF file. Fails with the service's status as its message, or like any request without network. */
export async function saveDocument(address: string, fileName: string): Promise<SavedDocument> {
  const target = new File(Paths.document, fileName);
  // a second download replaces the first
  const { uri, contentUri } = await File.downloadFileAsync(address, target, { idempotent: true }).catch(
    (error: Error) => {
      const [, status] = /has status:? (\d+)/.exec(error.message) ?? [];
      throw new Error(status ?? NETWORK_FAILED);
    },
  );
  return {
    place: `${Paths.document.name}/${fileName}`,
    // other apps on Android can't read a plain path
    show: () => viewDocument({ uri: OS === 'android' ? contentUri : uri, mimeType: 'application/pdf' }),
  };
}
