import { FlatList } from 'react-native';
import type { ChatSearchHit } from '@/api/rest/chat';
import { ChatView } from './ChatView';
import type { OpenRowRef } from './openRow';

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
