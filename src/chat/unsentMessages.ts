import { UNSENT_MESSAGES_KEY } from '@/config/storageKeys';
import { currentSession } from '@/platform/account/session';
import { phoneStorage, readStored } from '@/platform/storage';

/** Keys begin with the id of the user who wrote the text. */
export const isOfConnectedAccount = (key: string) =>
  currentSession().connected.some(({ user }) => key.startsWith(`${user.id}:`));

/** Removes the stored drafts of accounts that have been removed from this phone. */
export async function forgetUnsentMessages() {
  const stored = Object.entries((await readStored(UNSENT_MESSAGES_KEY)) ?? {});
  const kept = stored.filter(([key]) => isOfConnectedAccount(key));
  if (kept.length < stored.length)
    await phoneStorage.setItem(UNSENT_MESSAGES_KEY, JSON.stringify(Object.fromEntries(kept)));
}
