/*
 * Lists the hits of a message search with the same row component as the conversations. The key is
 * the message, not the contact, so several hits from one contact stay apart.
 */
import { FlatList } from 'react-native';
import type { ChatSearchHit } from '@/api/rest/chat';
import type { OpenRowRef } from '@/components/rows/SwipedRow';
import { ChatView } from './ChatView';

/**
 * Search rows offer no actions. One shared function keeps the props of the memoized rows equal.
 */
const nothing = () => {};

type Props = { messages: ChatSearchHit[]; openRow: OpenRowRef };

export const FoundMessages = ({ messages, openRow }: Props) => (
  <FlatList
    data={messages}
    keyExtractor={({ msgId }) => String(msgId)}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={{ paddingTop: 8, paddingBottom: 20 }}
    renderItem={({ item }) => (
      <ChatView
        message={item}
        type="search"
        isSearch
        userIsTyping={false}
        previousRef={openRow}
        setActionType={nothing}
        setModalVisibility={nothing}
      />
    )}
    testID="chat-found-messages"
  />
);
