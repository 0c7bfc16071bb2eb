import { useReactiveVar } from '@apollo/client';
import { useEffect } from 'react';
import { isOfConnectedAccount } from '@/chat/unsentMessages';
import { UNSENT_MESSAGES_KEY } from '@/config/storageKeys';
import { useAuth } from '@/platform/account/auth';
import { onLeavingApp } from '@/platform/leavingApp';
import { phoneStorage, readStored } from '@/platform/storage';
import { change } from '@/state/change';
import { phoneVar } from '@/state/scopedVars';
import { type Draft, emptyDraft, readDrafts, returnToField } from './draft';

/** By user and contact. They outlast their screens: a message may fail after its writer has left. */
const draftsVar = phoneVar<Readonly<Record<string, Draft>>>({});
const readDraft = (key: string) => draftsVar()[key] ?? emptyDraft;

/**
 * Phones end an app that was put away. What is on its way then is stored as if it had failed: the conversation drops it
 * from the field if it has arrived. Users who have signed out leave nothing behind.
 */
function storeDrafts() {
  const unsent = Object.entries(draftsVar())
    .filter(([key]) => isOfConnectedAccount(key))
    .map(([key, draft]) => [key, returnToField(draft)] as const)
    .filter(([, { text, pictures }]) => text || pictures.length);
  phoneStorage.setItem(UNSENT_MESSAGES_KEY, JSON.stringify(Object.fromEntries(unsent))).catch(() => {});
}

readStored(UNSENT_MESSAGES_KEY).then((stored) => {
  change(draftsVar, (drafts) => ({ ...readDrafts(stored), ...drafts }));
  onLeavingApp(storeDrafts);
});

function keepDraft(key: string, draft: Draft) {
  const before = readDraft(key);
  change(draftsVar, (drafts) => ({ ...drafts, [key]: draft }));
  // what has arrived must not come back after a crash, and what is on its way must
  if (before.outgoing !== draft.outgoing || (before.text && !draft.text)) storeDrafts();
}

/** One user's in one conversation, also when they have to sign in again meanwhile. */
const useDraftKey = (contactUserId: string) => `${useAuth().currentUser?.id}:${contactUserId}`;

/** For the screen, which takes the picked pictures along when it closes. All else waits for the next visit. */
export function useDraftWithScreen(contactUserId: string) {
  const key = useDraftKey(contactUserId);

  useEffect(
    () => () => {
      const draft = readDraft(key);
      keepDraft(key, { ...draft, pictures: draft.pictures.filter(({ isReturned }) => isReturned) });
    },
    [key],
  );
}

/** What is typed and picked, and what is on its way. */
export function useDraft(contactUserId: string) {
  const key = useDraftKey(contactUserId);

  return {
    draft: useReactiveVar(draftsVar)[key] ?? emptyDraft,
    readDraft: () => readDraft(key),
    changeDraft: (next: (current: Draft) => Draft) => keepDraft(key, next(readDraft(key))),
  };
}
