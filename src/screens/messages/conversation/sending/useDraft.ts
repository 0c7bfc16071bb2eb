import { makeVar, useReactiveVar } from '@apollo/client';
import { useEffect } from 'react';
import { useAuth } from '@/platform/account/auth';
import { change } from '@/state/change';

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

// a failed page takes the field away for a while, and what could not be sent comes back after the screen has gone
const draftsVar = makeVar<Readonly<Record<string, Draft>>>({});
const readDraft = (key: string) => draftsVar()[key] ?? emptyDraft;
const keepDraft = (key: string, draft: Draft) => change(draftsVar, (drafts) => ({ ...drafts, [key]: draft }));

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
