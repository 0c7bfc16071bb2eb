import { useReactiveVar } from '@apollo/client';
import { useEffect } from 'react';
import { isOfConnectedAccount } from '@/chat/unsentMessages';
import { UNSENT_MESSAGES_KEY } from '@/config/storageKeys';
import { useAuth } from '@/platform/account/auth';
import { onLeavingApp } from '@/platform/leavingApp';
import { phoneStorage, readStored } from '@/platform/storage';
import { change } from '@/state/change';
import { phoneVar } from '@/state/scopedVars';

export type Picture = {
  id: string;
  /** The stored name, by which a message names it. */
  fileName: string;
  uri: string;
};

export type Draft = {
  text: string;
  pictures: Picture[];
  /** A text that came back because nobody knows whether it has arrived, and the last message before it. */
  unanswered?: { text: string; lastId: number };
};

const emptyDraft: Draft = { text: '', pictures: [] };

// a failed page takes the field away for a while, and what could not be sent comes back after the screen has gone;
// each has its person's id in its key
const draftsVar = phoneVar<Readonly<Record<string, Draft>>>({});
const readDraft = (key: string) => draftsVar()[key] ?? emptyDraft;

const isDraft = (value: unknown): value is Draft => {
  const { text, unanswered } = (value ?? {}) as Partial<Draft>;
  return typeof text === 'string' && (unanswered === undefined || typeof unanswered?.text === 'string');
};

/** What was damaged in the store would break its conversation. */
export const readDrafts = (stored: unknown) =>
  Object.fromEntries(
    Object.entries(stored ?? {}).flatMap(([key, draft]) =>
      isDraft(draft) ? [[key, { ...draft, pictures: [] }]] : [],
    ),
  );

/** For the next start: phones end an app that was put away. Whoever has signed out leaves nothing behind. */
function storeDrafts() {
  const typed = Object.entries(draftsVar())
    .filter(([key, { text }]) => text && isOfConnectedAccount(key))
    .map(([key, draft]) => [key, { ...draft, pictures: [] }]);
  phoneStorage.setItem(UNSENT_MESSAGES_KEY, JSON.stringify(Object.fromEntries(typed))).catch(() => {});
}

readStored(UNSENT_MESSAGES_KEY).then((stored) => {
  change(draftsVar, (drafts) => ({ ...readDrafts(stored), ...drafts }));
  onLeavingApp(storeDrafts);
});

function keepDraft(key: string, draft: Draft) {
  const { text } = readDraft(key);
  change(draftsVar, (drafts) => ({ ...drafts, [key]: draft }));
  // what is sent must not come back after a crash
  if (text && !draft.text) storeDrafts();
}

/** One person's in one conversation, also when they have to sign in again meanwhile. */
const useDraftKey = (contactUserId: string) => `${useAuth().currentUser?.id}:${contactUserId}`;

/** For the screen: the pictures go with it, a text waits for the next visit. A push may have closed the screen. */
export function useDraftWithScreen(contactUserId: string) {
  const key = useDraftKey(contactUserId);

  useEffect(
    () => () => {
      keepDraft(key, { ...readDraft(key), pictures: [] });
    },
    [key],
  );
}

/** What is typed and picked but not sent. */
export function useDraft(contactUserId: string) {
  const key = useDraftKey(contactUserId);

  return {
    draft: useReactiveVar(draftsVar)[key] ?? emptyDraft,
    readDraft: () => readDraft(key),
    changeDraft: (next: (current: Draft) => Draft) => keepDraft(key, next(readDraft(key))),
  };
}
