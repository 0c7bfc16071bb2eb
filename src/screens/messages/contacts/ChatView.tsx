/*
 * Draws one row for a conversation or a search hit and connects its gestures to the state of the
 * list. `useChatView` turns the record into display values, and `ChatRow` draws them. For a
 * conversation, `SwipedRow` adds the action buttons. Choosing one stores the action in the parent
 * and then opens the dialog there.
 */
import { memo } from 'react';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { type OpenRowRef, SwipedRow } from '@/components/rows/SwipedRow';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { ChatRow } from './ChatRow';
import type { ChatAction, ChatActionType } from './chatActions';
import { RowActions } from './RowActions';
import { type ChatRecord, useChatView } from './useChatView';

type Props = {
  message: ChatRecord;
  userIsTyping: boolean;
  setModalVisibility: (isVisible: boolean) => void;
  setActionType: (action: ChatAction) => void;
  /** Search results can't be swiped. */
  isSearch: boolean;
  /**
   * Shared by the rows, so that pressing one of them can close another that is swiped open.
   */
  previousRef: OpenRowRef;
  type: 'search' | 'simple';
};

/** A conversation in the list, or a search result. */
export const ChatView = memo(function ChatView(props: Props) {
  return (
    <ErrorBoundary place="conversation of the list" subject={props.message}>
      <SwipedChat {...props} />
    </ErrorBoundary>
  );
});

/**
 * A component of its own, so that an exception from `useChatView` is thrown below the error
 * boundary, which can't catch errors of the component that renders it.
 */
function SwipedChat({
  message,
  userIsTyping,
  setModalVisibility,
  setActionType,
  isSearch,
  previousRef,
  type,
}: Props) {
  const chat = useChatView({ message, type });

  const open = () => {
    previousRef.current.close();
    chat.open();
  };
  // A function, because `SwipedRow` takes it as its child and supplies `isActive`. A search result
  // has no such wrapper and calls it with false.
  const row = (isActive: boolean) => (
    <Row isInList onPress={open} testID={`chat-${chat.contactLogin}`}>
      <ChatRow chat={chat} isTyping={userIsTyping} isActive={isActive} />
    </Row>
  );
  if (isSearch) return row(false);

  const choose = (action: ChatActionType) => {
    setActionType({ type: action, id: chat.contactUserId });
    setModalVisibility(true);
  };

  return (
    <SwipedRow
      rowId={chat.contactUserId}
      openRow={previousRef}
      actions={<RowActions {...chat} onChoose={choose} />}
    >
      {row}
    </SwipedRow>
  );
}

const CHAT_USER_MESSAGE_HEIGHT = 64;
const CHAT_USER_MESSAGE_MARGIN = 10;

const Row = styled(Pressable)`
  height: ${CHAT_USER_MESSAGE_HEIGHT}px;
  margin-bottom: ${CHAT_USER_MESSAGE_MARGIN}px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
