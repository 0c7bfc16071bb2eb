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
import { useFailure } from './useFailure';
import { useNews } from './useNews';
import { useReadAloud } from './useReadAloud';
import { useReadMarks } from './useReadMarks';
import { useRows } from './useRows';

const HIGHLIGHT_TIME = 1500;

/** Pixels. A smooth way back from further up would draw everything that lies between. */
const FAR = 3000;

export function useMessageUser() {
  const params = useScreenParams(ScreenNamesEnum.MESSAGE_USER);
  const { contactUserId, title, type, msgId, isNotReaded, updatedId, topic } = params;
  const userIcon = avatarAddress(params.userIcon);
  const soughtId = type === 'search' ? Number(msgId) || undefined : undefined;
  // who comes back by "write" from a profile has other parameters, and reads on where they were
  const [foundId] = useState(soughtId);
  const token = useAuth().currentUser?.token ?? '';
  const isFocused = useIsFocused();
  const isInFront = useIsAppInFront();

  const conversation = useConversation({ token, contactUserId, foundId });
  const { messages, isLoaded, isSeeingEnd, catchUp, readHeld, followFromNow, expectNews } = conversation;
  const { rows, setUnsent, noteSent } = useRows(conversation);
  const isTyping = useNews({ token, contactUserId, opensAtFound: !!foundId, conversation });

  const heldMessages = isLoaded ? messages : undefined;
  useReadAloud({
    messages: heldMessages,
    isWhole: conversation.isWhole,
    isInFront: isFocused && isInFront,
  });
  useReadMarks({
    token,
    messages: heldMessages,
    isSeen: isFocused && isInFront && isSeeingEnd,
    openedId: updatedId ?? soughtId,
    isNotReaded,
    isForNews: type === 'simple',
  });
  useDraftWithScreen(contactUserId);
  useListInStep(messages.at(-1), { avatar: userIcon, contactLogin: title, contactUserId });

  const listRef = useRef<FlatList<ConversationRow>>(null);
  const distanceToEnd = useRef(0);
  const { failure, showFailure } = useFailure(title);
  const actions = useMemo(
    () => ({
      showFailure,
      goToEnd: () => {
        followFromNow();
        listRef.current?.scrollToOffset({ offset: 0, animated: distanceToEnd.current < FAR });
      },
      catchUp,
      readHeld,
    }),
    [showFailure, followFromNow, catchUp, readHeld],
  );

  return {
    contact: {
      title,
      userIcon,
      /** The advert that the first message of all will be about. */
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
    list: { rows, listRef, distanceToEnd, foundId, litId: useHighlight(foundId, messages.length > 0) },
    sendBox: {
      token,
      contactUserId,
      contactLogin: title,
      topic,
      messages,
      lastId: conversation.lastId,
      setUnsent,
      noteSent: (message: ChatMessage) => {
        noteSent(message);
        expectNews(message.id);
      },
      ...actions,
    },
    actions,
    failure,
    isFocused,
  };
}

/** Shows the newest message in the list of conversations as well. */
function useListInStep(
  newest: ChatMessage | undefined,
  contact: { avatar: string; contactLogin: string; contactUserId: string },
) {
  const { updateChatList } = useChatListUpdater();
  const showInList = useEffectEvent((message: ChatMessage) => updateChatList(message, contact));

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
  return !!data?.userMessageList?.contacts?.find((contact) => contact.contactUserId === contactUserId)
    ?.isOnline;
}

/** The found message, for a moment from when it is first in sight. */
function useHighlight(foundId: number | undefined, isDrawn: boolean) {
  const [litId, setLitId] = useState(foundId);

  useEffect(() => {
    if (!isDrawn) return;
    const timer = setTimeout(() => setLitId(undefined), HIGHLIGHT_TIME);
    return () => clearTimeout(timer);
  }, [isDrawn]);

  return litId;
}
