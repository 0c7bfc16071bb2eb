import type { SavedDocument } from './documents';
import { NETWORK_FAILED } from './fetch';

const noNetwork = () => {
  throw new Error(NETWORK_FAILED);
};

/** Fetched, not opened in a tab: the address may hold the user's token. */
export async function saveDocument(address: string, fileName: string): Promise<SavedDocument> {
  const answer = await fetch(address).catch(noNetwork);
  if (!answer.ok) throw new Error(`${answer.status}`);
  const url = URL.createObjectURL(await answer.blob().catch(noNetwork));
  Object.assign(document.createElement('a'), { href: url, download: fileName }).click();
  return { place: fileName, show: async () => open(url) };
}
