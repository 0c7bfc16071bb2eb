import { useEffect, useRef, useState } from 'react';
import { useAuth } from '@/platform/account/auth';

export type Picture = {
  id: string;
  /** The stored name, by which a message names it. */
  fileName: string;
  uri: string;
};

export type Draft = { text: string; pictures: Picture[] };

const emptyDraft: Draft = { text: '', pictures: [] };

// a failed page takes the field away for a while, and what could not be sent comes back after the screen has gone
const drafts = new Map<string, Draft>();

/** One person's in one conversation, also when they have to sign in again meanwhile. */
const useDraftKey = (contactUserId: string) => `${useAuth().currentUser?.id}:${contactUserId}`;

/** For the screen: the pictures go with it, a text waits for the next visit. A push may have closed the screen. */
export function useDraftWithScreen(contactUserId: string) {
  const key = useDraftKey(contactUserId);

  useEffect(
    () => () => {
      const text = drafts.get(key)?.text;
      if (text) drafts.set(key, { text, pictures: [] });
      else drafts.delete(key);
    },
    [key],
  );
}

/** What is typed and picked but not sent. */
export function useDraft(contactUserId: string) {
  const key = useDraftKey(contactUserId);
  const [draft, setDraft] = useState(() => drafts.get(key) ?? emptyDraft);
  const latest = useRef(draft);

  return {
    draft,
    readDraft: () => latest.current,
    changeDraft: (change: (current: Draft) => Draft) => {
      latest.current = change(latest.current);
      drafts.set(key, latest.current);
      setDraft(latest.current);
    },
  };
}
