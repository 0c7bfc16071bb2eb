import { useApolloClient } from '@apollo/client';
import { useCallback } from 'react';
import { type ContactDetails, type KnownMessage, moveContactToTop } from '@/api/rest/chatCache';

/** Returns a function that moves a conversation to the top of the list when another screen has sent a message in it. */
export function useChatListUpdater() {
  const { cache } = useApolloClient();
  const updateChatList = useCallback(
    (message: KnownMessage, contact: ContactDetails) => moveContactToTop(cache, message, contact),
    [cache],
  );

  return { updateChatList };
}
