import { useApolloClient } from '@apollo/client';
import { useCallback } from 'react';
import { type ContactDetails, type KnownMessage, moveContactToTop } from '@/api/rest/chatCache';

/** Keeps the list of conversations in order when one of them gets a message on another screen. */
export function useChatListUpdater() {
  const { cache } = useApolloClient();
  const updateChatList = useCallback(
    (message: KnownMessage, contact: ContactDetails) => moveContactToTop(cache, message, contact),
    [cache],
  );

  return { updateChatList };
}
