import { memo, useRef, useState } from 'react';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { ChatRow } from './ChatRow';
import type { ChatAction, ChatActionType } from './chatActions';
import type { OpenRowRef } from './openRow';
import { RowActions } from './RowActions';
import { CHAT_USER_MESSAGE_HEIGHT, CHAT_USER_MESSAGE_MARGIN } from './rowSize';
import { type ChatRecord, useChatView } from './useChatView';

type Props = {
  message: ChatRecord;
  userIsTyping: boolean;
  setModalVisibility: (isVisible: boolean) => void;
  setActionType: (action: ChatAction) => void;
  /** A found message can't be swiped. */
  isSearch: boolean;
  previousRef: OpenRowRef;
  type: 'search' | 'simple';
};

/** One conversation of the list, or one found message. */
export const ChatView = memo(function ChatView({
  message,
  userIsTyping,
  setModalVisibility,
  setActionType,
  isSearch,
  previousRef,
  type,
}: Props) {
  const chat = useChatView({ message, type });
  const swipeable = useRef<SwipeableMethods>(null);
  const [isActive, setIsActive] = useState(false);
  const ownRow = useRef({ close: () => swipeable.current?.close() });

  const open = () => {
    // a press on an open row closes it, and a browser takes the end of a drag for a press
    if (isActive) return;
    previousRef.current.close();
    chat.open();
  };

  const row = (
    <Row onPress={open} testID={`chat-${chat.contactLogin}`}>
      <ChatRow chat={chat} isTyping={userIsTyping} isActive={isActive} />
    </Row>
  );
  if (isSearch) return row;

  const startOpening = () => {
    setIsActive(true);
    if (previousRef.current !== ownRow.current) previousRef.current.close();
  };
  const choose = (action: ChatActionType) => {
    setActionType({ type: action, id: chat.contactUserId });
    setModalVisibility(true);
  };

  return (
    <ReanimatedSwipeable
      ref={swipeable}
      overshootRight={false}
      renderRightActions={() => <RowActions {...chat} onChoose={choose} />}
      onSwipeableOpenStartDrag={startOpening}
      onSwipeableWillOpen={startOpening}
      onSwipeableOpen={() => {
        previousRef.current = ownRow.current;
      }}
      onSwipeableWillClose={() => setIsActive(false)}
    >
      {row}
    </ReanimatedSwipeable>
  );
});

const Row = styled(Pressable)`
  height: ${CHAT_USER_MESSAGE_HEIGHT}px;
  margin-bottom: ${CHAT_USER_MESSAGE_MARGIN}px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
