import { type ApolloError, useApolloClient, useQuery } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { outdate } from '@/api/client/changes';
import { type ChatContact, type ChatSearchHit, GET_USER_MESSAGE_LIST } from '@/api/rest/chat';
import { useOpenRow } from '@/components/rows/SwipedRow';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';
import { useCoalescedCalls } from '@/hooks/useCoalescedCalls';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { fetchContact, needsContacts } from '../refreshContacts';
import { isAuthorized, isEvent } from '../socket/frames';
import { useChatFrames } from '../socket/useChatFrames';
import { useTypingContact } from '../socket/useTypingContact';
import type { ChatAction } from './chatActions';

export type MessagesListViewProps = {
  token: string;
  searchResults: ChatSearchHit[];
  searchText: string;
  searchError?: ApolloError;
  loadingMessages: boolean;
  searchSubmited: boolean;
  refetchSearch: () => Promise<unknown>;
  scrollRef: RefObject<FlashListRef<ChatContact> | null>;
};

const updateEvents = [
  'new_contact',
  'last_message_update',
  'incoming_message',
  'contact_last_seen_msg_id_update',
];

/** How long the bar stays after the connection is established. */
const CONNECTED_TIME = 1500;
/** Quick answers need no loading indicator. */
const INDICATOR_DELAY = 300;

export function useMessagesListView({
  token,
  loadingMessages,
  refetchSearch,
  scrollRef,
}: MessagesListViewProps) {
  const query = useQuery(GET_USER_MESSAGE_LIST, { variables: { token }, context: needsContacts });
  const list = useCachedPages(query, {
    rowsOf: ({ userMessageList }) => userMessageList?.contacts,
    idOf: ({ contactUserId }: ChatContact) => contactUserId,
    hasNext: (_, { userMessageList }) => !userMessageList?.endReached,
    overlapsPages: true,
    // the socket reports every change, and each new connection loads what was missed
    trustsCache: true,
  });
  const isReloading = loadingMessages || list.isLoading || list.isRefreshing;
  const isSlow = useIsSlow(isReloading);

  const { typingId, showTyping } = useTypingContact();
  const [isConnecting, setIsConnecting] = useState(true);
  const refreshList = useCoalescedCalls(async () => {
    outdate(['userMessageList', 'unreadMessagesCount']);
    const [failure] = await Promise.all([list.refresh(), refetchSearch()]);
    if (failure) throw failure;
    scrollRef.current?.scrollToOffset({ offset: 0, animated: true });
  });
  const connectedToken = useRef('');
  // loads what has changed while there was no connection; after the first connection the badge is still up to date
  const loadMissed = useCoalescedCalls(async () => {
    const isReconnected = connectedToken.current === token;
    connectedToken.current = token;
    if (isReconnected) outdate(['unreadMessagesCount']);
    const failure = await list.renew();
    if (failure) throw failure;
  });

  useChatFrames(token, (frame) => {
    if (isEvent(frame, 'typing_notification')) showTyping(frame.data?.contact_user_id);
    if (isEvent(frame, ...updateEvents)) refreshList();
    if (isAuthorized(frame)) {
      setTimeout(() => setIsConnecting(false), CONNECTED_TIME);
      loadMissed();
    }
  });

  useOpeningFromPush(token);

  const openRow = useOpenRow();
  const [action, setAction] = useState<ChatAction>({ type: 'remove', id: '' });
  const [isModalOpen, setIsModalOpen] = useState(false);

  return {
    list,
    isLoading: list.isLoading || (isReloading && isSlow),
    typingId,
    isConnecting,
    openRow,
    action,
    setAction,
    isModalOpen,
    setIsModalOpen,
  };
}

/** Whether the loading takes so long that an indicator is needed. */
function useIsSlow(isLoading: boolean) {
  const [isSlow, setIsSlow] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(isLoading), isLoading ? INDICATOR_DELAY : 0);
    return () => clearTimeout(timer);
  }, [isLoading]);

  return isSlow;
}

/** Opens the conversation of a pressed push notification. */
function useOpeningFromPush(token: string) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { chatNotification } = useScreenParams(ScreenNamesEnum.MESSAGES_LIST);

  const openConversation = async (userId: string) => {
    // newer conversations may have moved this one beyond the loaded pages
    const contact = await fetchContact(client, token, userId);
    // don't navigate if the user has opened another screen meanwhile
    if (!contact || !navigation.isFocused()) return;
    const { contactLogin, channelId, contactUserId, avatar, id, lastMessage } = contact;
    openRoute(ScreenNamesEnum.MESSAGE_USER, {
      title: contactLogin,
      channelId,
      contactUserId,
      userIcon: avatar,
      type: 'simple',
      msgId: id,
      isNotReaded: false,
      updatedId: lastMessage?.updatedId,
    });
  };

  const openFromPush = useEffectEvent((userId: string) => {
    // clears the parameter, so that the next notification from the same contact works, too
    navigation.setParams({ chatNotification: undefined } as never);
    openConversation(userId).catch(() => {});
  });
  useEffect(() => {
    if (chatNotification) openFromPush(chatNotification.userId);
  }, [chatNotification]);
}
