/*
 * Gathers what the conversation screen needs from its route parameters, the user's token and the
 * loaded messages, and returns it grouped by the part of the screen that uses it. The messages
 * from useConversation become list rows in useRows, and also feed the announcements, the read
 * marks and the list of conversations. Focus and app state decide whether a new message counts as
 * seen. The found message's id is fixed at the first render, while the other parameters follow the
 * route.
 */
import { useQuery } from '@apollo/client';
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { type ChatMessage, GET_USER_MESSAGE_LIST } from '@/api/rest/chat';
import { useChatListUpdater } from '@/chat/useChatListUpdater';
import { avatarAddress } from '@/config/pictures';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { useIsAppInFront } from '@/platform/appState';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { needsContacts } from '../refreshContacts';
import type { ConversationRow } from './rows';
import { useDraftWithScreen } from './sending/useDraft';
import { useConversation } from './useConversation';
import { useConversationEvents } from './useConversationEvents';
import { useFailure } from './useFailure';
import { useMarkAsRead } from './useMarkAsRead';
import { useMessageAnnouncements } from './useMessageAnnouncements';
import { useRows } from './useRows';

const HIGHLIGHT_TIME = 1500;

/**
 * From further away, in pixels, the list jumps to the newest message: an animated scroll would render everything in
 * between.
 */
const MAX_ANIMATED_DISTANCE = 3000;

export function useMessageUser() {
  const params = useScreenParams(ScreenNamesEnum.MESSAGE_USER);
  const { contactUserId, title, type, msgId, isNotReaded, updatedId, topic } = params;
  const userIcon = avatarAddress(params.userIcon);
  // Number turns "57" into 57 and a missing id into NaN, which then becomes undefined, as if
  // nothing had been searched.
  const searchedId = type === 'search' ? Number(msgId) || undefined : undefined;
  // keeps the first value: if the user returns from the profile by "write", the parameters change, but the position
  // stays
  const [foundId] = useState(searchedId);
  const token = useAuth().currentUser?.token ?? '';
  const isFocused = useIsFocused();
  const isInFront = useIsAppInFront();

  const conversation = useConversation({ token, contactUserId, foundId });
  const { messages, isLoaded, isAtEnd, catchUp, readCached, followNewest, catchUpAfterSending } =
    conversation;
  const { rows, setUnsent, noteSent } = useRows(conversation);
  const isTyping = useConversationEvents({ token, contactUserId, opensAtFound: !!foundId, conversation });

  // An empty list before the first page would pass for an empty conversation, and the
  // announcements would then take the whole first page for new messages.
  const loadedMessages = isLoaded ? messages : undefined;
  useMessageAnnouncements({
    messages: loadedMessages,
    hasNewest: conversation.hasNewest,
    isInFront: isFocused && isInFront,
  });
  // The newest message isn't seen while the list is scrolled up, nor while another screen or app
  // is in front.
  useMarkAsRead({
    token,
    messages: loadedMessages,
    isSeen: isFocused && isInFront && isAtEnd,
    openedId: updatedId ?? searchedId,
    isNotReaded,
    isOpenedForNew: type === 'simple',
  });
  useDraftWithScreen(contactUserId);
  useUpdatedChatList(messages.at(-1), { avatar: userIcon, contactLogin: title, contactUserId });

  const listRef = useRef<FlatList<ConversationRow>>(null);
  // A ref, so that scrolling can update it without a render and goToEnd reads the value of the
  // moment.
  const distanceToEnd = useRef(0);
  const { failure, showFailure } = useFailure(title);
  const actions = useMemo(
    () => ({
      showFailure,
      goToEnd: () => {
        followNewest();
        // Offset 0 is the end with the newest message. From 2999 pixels away the list glides
        // there, from 3000 it jumps.
        listRef.current?.scrollToOffset({
          offset: 0,
          animated: distanceToEnd.current < MAX_ANIMATED_DISTANCE,
        });
      },
      catchUp,
      readCached,
    }),
    [showFailure, followNewest, catchUp, readCached],
  );

  return {
    contact: {
      title,
      userIcon,
      /** The advert that the conversation's first message will be about. */
      firstTopic:
        isLoaded && !messages.length && topic ? { id: topic.topicId, title: topic.topicTitle } : undefined,
      isTyping,
      isOnline: useIsOnline(token, contactUserId),
      gotToProfile: useCallback(
        () => openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: title }),
        [title],
      ),
    },
    conversation,
    list: {
      rows,
      listRef,
      distanceToEnd,
      foundId,
      highlightedId: useHighlight(foundId, messages.length > 0),
    },
    sendBox: {
      token,
      contactUserId,
      contactLogin: title,
      topic,
      messages,
      lastId: conversation.lastId,
      setUnsent,
      // The noteSent called inside is the one from useRows, which keeps the message as a row if
      // the first page is still loading. After that the conversation catches up.
      noteSent: (message: ChatMessage) => {
        noteSent(message);
        catchUpAfterSending(message.id);
      },
      ...actions,
    },
    actions,
    failure,
    isFocused,
  };
}

/** Shows the newest message also in the list of conversations. */
function useUpdatedChatList(
  newest: ChatMessage | undefined,
  contact: { avatar: string; contactLogin: string; contactUserId: string },
) {
  const { updateChatList } = useChatListUpdater();
  const showInList = useEffectEvent((message: ChatMessage) => updateChatList(message, contact));

  // Depends on the message alone: contact is a new object in each render and would run the effect
  // every time.
  useEffect(() => {
    if (newest) showInList(newest);
  }, [newest]);
}

function useIsOnline(token: string, contactUserId: string) {
  const { data } = useQuery(GET_USER_MESSAGE_LIST, {
    variables: { token },
    context: needsContacts,
    skip: !token,
  });
  // A contact who isn't among the loaded ones counts as offline, as does everyone until the list
  // has come.
  return !!data?.userMessageList?.contacts?.find((contact) => contact.contactUserId === contactUserId)
    ?.isOnline;
}

/** The id of the found message while it is highlighted, for a moment after it is first shown. */
function useHighlight(foundId: number | undefined, isDrawn: boolean) {
  const [highlightedId, setHighlightedId] = useState(foundId);

  // The time starts when there are messages to draw, so a slow first page doesn't use up the
  // highlight. Unmounting clears the timer.
  useEffect(() => {
    if (!isDrawn) return;
    const timer = setTimeout(() => setHighlightedId(undefined), HIGHLIGHT_TIME);
    return () => clearTimeout(timer);
  }, [isDrawn]);

  return highlightedId;
}
