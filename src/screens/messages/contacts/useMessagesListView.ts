import { NetworkStatus, useApolloClient, useQuery } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { outdate } from '@/api/client/changes';
import {
  type ChatContact,
  type ChatSearchHit,
  GET_USER_MESSAGE_LIST,
  type UserMessageList,
} from '@/api/rest/chat';
import type { Pages } from '@/components/list/PagedList';
import { useOpenRow } from '@/components/rows/SwipedRow';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useFolded } from '@/hooks/useFolded';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { askContact, needsContacts, refreshContacts } from '../refreshContacts';
import { isAbout, isAuthorized } from '../socket/frames';
import { useChatFrames } from '../socket/useChatFrames';
import { useTypingContact } from '../socket/useTypingContact';
import type { ChatAction } from './chatActions';

export type MessagesListViewProps = {
  token: string;
  searchResults: ChatSearchHit[];
  searchText: string;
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

const none: ChatContact[] = [];

const reloading = [NetworkStatus.loading, NetworkStatus.setVariables, NetworkStatus.refetch];

export function useMessagesListView({
  token,
  loadingMessages,
  refetchSearch,
  scrollRef,
}: MessagesListViewProps) {
  const client = useApolloClient();
  const list = useQuery(GET_USER_MESSAGE_LIST, {
    variables: { token },
    context: needsContacts,
    notifyOnNetworkStatusChange: true,
  });
  const held = list.data?.userMessageList;
  const contacts = held?.contacts ?? none;
  const endReached = !!held?.endReached;
  const isReloading = loadingMessages || reloading.includes(list.networkStatus);
  const isBusy = isReloading || list.networkStatus === NetworkStatus.fetchMore;
  const hasWaited = useHasLasted(isReloading);

  const { typingId, showTyping } = useTypingContact();
  const [isConnecting, setIsConnecting] = useState(true);
  const takeNews = useFolded(async () => {
    outdate(['userMessageList', 'unreadMessagesCount']);
    await Promise.all([list.refetch(), refetchSearch()]);
    scrollRef.current?.scrollToOffset({ offset: 0, animated: true });
  });
  const listenedFor = useRef('');
  // what came while nobody listened; the first connection stands soon after the badge was asked for
  const takeMissed = useFolded(() => {
    const isBack = listenedFor.current === token;
    listenedFor.current = token;
    if (isBack) outdate(['unreadMessagesCount']);
    return refreshContacts(client, token);
  });

  useChatFrames(token, (frame) => {
    if (isAbout(frame, 'typing_notification')) showTyping(frame.data?.contact_user_id);
    if (isAbout(frame, ...news)) takeNews();
    if (isAuthorized(frame)) {
      setTimeout(() => setIsConnecting(false), CONNECTED_TIME);
      takeMissed();
    }
  });

  useOpeningFromPush(token, list.refetch);

  const [hasFailedToLoadMore, setHasFailedToLoadMore] = useState(false);
  const loadMore = async () => {
    if (endReached || isBusy) return;
    setHasFailedToLoadMore(false);
    try {
      await list.fetchMore({ variables: { token, skip: contacts.length } });
    } catch {
      setHasFailedToLoadMore(true);
    }
  };

  const openRow = useOpenRow();
  const [action, setAction] = useState<ChatAction>({ type: 'remove', id: '' });
  const [isAsking, setIsAsking] = useState(false);

  const pages: Pages<ChatContact> = {
    rows: contacts,
    isFormer: false,
    isLoading: false,
    isRefreshing: false,
    // who comes to the end during a reload is heard after it
    isLoadingMore: isBusy && !endReached,
    hasFailedToLoadMore,
    isComplete: endReached,
    loadMore,
    /** Rejects when the contacts don't come. */
    refresh: () => list.refetch(),
  };

  return {
    list: pages,
    /** Not to be taken for somebody who has no conversations. */
    error: list.error,
    isLoading: isReloading && (hasWaited || !list.data),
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
function useOpeningFromPush(
  token: string,
  refetch: () => Promise<{ data?: { userMessageList?: UserMessageList | null } }>,
) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { chatNotification } = useScreenParams(ScreenNamesEnum.MESSAGES_LIST);

  const openConversation = async (userId: string) => {
    const { data } = await refetch();
    const contact =
      data?.userMessageList?.contacts?.find(({ contactUserId }) => contactUserId === userId) ??
      // many others may have written since the push came
      (await askContact(client, token, userId));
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
