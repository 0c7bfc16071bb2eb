import { type ApolloError, useApolloClient, useQuery } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { outdate } from '@/api/client/changes';
import { type ChatContact, type ChatSearchHit, GET_USER_MESSAGE_LIST } from '@/api/rest/chat';
import { useOpenRow } from '@/components/rows/SwipedRow';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';
import { useFolded } from '@/hooks/useFolded';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { askContact, needsContacts } from '../refreshContacts';
import { isAbout, isAuthorized } from '../socket/frames';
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

const news = ['new_contact', 'last_message_update', 'incoming_message', 'contact_last_seen_msg_id_update'];

/** The bar stays that long after the connection stands. */
const CONNECTED_TIME = 1500;
/** A quick answer comes before anybody has to be told that something loads. */
const PATIENCE = 300;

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
    // whatever changes comes by the socket, and each connection asks for what was missed
    trustsCache: true,
  });
  const isReloading = loadingMessages || list.isLoading || list.isRefreshing;
  const hasWaited = useHasLasted(isReloading);

  const { typingId, showTyping } = useTypingContact();
  const [isConnecting, setIsConnecting] = useState(true);
  const takeNews = useFolded(async () => {
    outdate(['userMessageList', 'unreadMessagesCount']);
    const [failure] = await Promise.all([list.refresh(), refetchSearch()]);
    if (failure) throw failure;
    scrollRef.current?.scrollToOffset({ offset: 0, animated: true });
  });
  const listenedFor = useRef('');
  // what came while nobody listened; the first connection stands soon after the badge was asked for
  const takeMissed = useFolded(async () => {
    const isBack = listenedFor.current === token;
    listenedFor.current = token;
    if (isBack) outdate(['unreadMessagesCount']);
    const failure = await list.renew();
    if (failure) throw failure;
  });

  useChatFrames(token, (frame) => {
    if (isAbout(frame, 'typing_notification')) showTyping(frame.data?.contact_user_id);
    if (isAbout(frame, ...news)) takeNews();
    if (isAuthorized(frame)) {
      setTimeout(() => setIsConnecting(false), CONNECTED_TIME);
      takeMissed();
    }
  });

  useOpeningFromPush(token);

  const openRow = useOpenRow();
  const [action, setAction] = useState<ChatAction>({ type: 'remove', id: '' });
  const [isAsking, setIsAsking] = useState(false);

  return {
    list,
    isLoading: list.isLoading || (isReloading && hasWaited),
    typingId,
    isConnecting,
    openRow,
    action,
    setAction,
    isAsking,
    setIsAsking,
  };
}

/** Whether a loading has lasted so long that people should be told of it. */
function useHasLasted(isLoading: boolean) {
  const [hasLasted, setHasLasted] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setHasLasted(isLoading), isLoading ? PATIENCE : 0);
    return () => clearTimeout(timer);
  }, [isLoading]);

  return hasLasted;
}

/** A pressed push leads on to the conversation with the person who wrote. */
function useOpeningFromPush(token: string) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { chatNotification } = useScreenParams(ScreenNamesEnum.MESSAGES_LIST);

  const openConversation = async (userId: string) => {
    // many others may have written since the push came
    const contact = await askContact(client, token, userId);
    // who has gone on meanwhile stays where they are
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

  const follow = useEffectEvent((userId: string) => {
    // the same person may write, and be opened, again
    navigation.setParams({ chatNotification: undefined } as never);
    openConversation(userId).catch(() => {});
  });
  useEffect(() => {
    if (chatNotification) follow(chatNotification.userId);
  }, [chatNotification]);
}
