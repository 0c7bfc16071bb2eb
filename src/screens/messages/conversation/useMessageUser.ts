import { type ApolloError, useQuery } from '@apollo/client';
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import type { FlatList } from 'react-native';
import { type ChatMessage, GET_USER_MESSAGE_LIST } from '@/api/rest/chat';
import { useChatListUpdater } from '@/chat/useChatListUpdater';
import { avatarAddress } from '@/config/pictures';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useIsMounted } from '@/hooks/useIsMounted';
import { getErrorMessageUser } from '@/i18n/getErrorMessageUser';
import { i18n } from '@/i18n/i18n';
import { useAuth } from '@/platform/account/auth';
import { notePerson } from '@/platform/account/session';
import { showAlert } from '@/platform/alert';
import { useIsInFront } from '@/platform/appState';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { isAbout, isAuthorized } from '../socket/frames';
import { useChatFrames } from '../socket/useChatFrames';
import { useTypingContact } from '../socket/useTypingContact';
import type { ConversationRow } from './rows';
import { useDraftWithScreen } from './sending/useDraft';
import { useConversation } from './useConversation';
import { useReadMarks } from './useReadMarks';
import { useRows } from './useRows';

const changes = [
  'new_contact',
  'last_message_update',
  'contact_blocked',
  'contact_unblocked',
  'incoming_message',
  'unread_counter_update',
  'contact_last_seen_msg_id_update',
  'bid',
];

const HIGHLIGHT_TIME = 1500;

export function useMessageUser() {
  const params = useScreenParams(ScreenNamesEnum.MESSAGE_USER);
  const { contactUserId, title, type, msgId, isNotReaded, updatedId, topic } = params;
  const userIcon = avatarAddress(params.userIcon);
  const soughtId = type === 'search' ? Number(msgId) || undefined : undefined;
  // who comes back by "write" from a profile has other parameters, and reads on where they were
  const [foundId] = useState(soughtId);
  const token = useAuth().currentUser?.token ?? '';
  const isFocused = useIsFocused();
  const isInFront = useIsInFront();
  const listRef = useRef<FlatList<ConversationRow>>(null);

  const conversation = useConversation({ token, contactUserId, foundId });
  const { messages, catchUp, readHeld, followFromNow } = conversation;

  const hasBeenConnected = useRef(false);
  const askForMissed = () => {
    // the first connection comes right after the first page: what is on that can hardly have changed
    if (hasBeenConnected.current || !conversation.isLoaded) catchUp();
    else if (!foundId) conversation.loadNewer().catch(() => {});
    hasBeenConnected.current = true;
  };

  const { typingId, showTyping } = useTypingContact();
  useChatFrames(token, (frame) => {
    if (isAbout(frame, 'typing_notification') && String(frame.data?.contact_user_id) === contactUserId)
      showTyping(contactUserId);
    if (isAbout(frame, ...changes)) catchUp();
    if (isAuthorized(frame)) askForMissed();
  });

  useReadMarks({
    token,
    messages: conversation.isLoaded ? messages : undefined,
    isSeen: isFocused && isInFront && conversation.isSeeingEnd,
    openedId: updatedId ?? soughtId,
    isNotReaded,
    isForNews: type === 'simple',
  });
  useDraftWithScreen(contactUserId);

  const newest = messages.at(-1);
  const { updateChatList } = useChatListUpdater();
  const showInList = useEffectEvent((message: ChatMessage) =>
    updateChatList(message, { avatar: userIcon, contactLogin: title, contactUserId }),
  );
  useEffect(() => {
    if (newest) showInList(newest);
  }, [newest]);

  const { data } = useQuery(GET_USER_MESSAGE_LIST, { variables: { token }, skip: !token });
  const contact = data?.userMessageList?.contacts?.find((other) => other.contactUserId === contactUserId);

  // the words stay while their window fades away
  const [failure, setFailure] = useState({ isVisible: false, text: '' });
  const isMounted = useIsMounted();
  const [isWriterHere] = useState(notePerson);
  const showFailure = useEffectEvent((error: unknown) => {
    const text = getErrorMessageUser((error as ApolloError).networkError) || i18n.t('error');
    if (isMounted.current && isFocused) setFailure({ isVisible: true, text });
    // who has gone on learns whom it has not reached
    else if (isWriterHere()) showAlert(title, text, [{ text: 'OK' }]);
  });
  const actions = useMemo(
    () => ({
      showFailure,
      goToEnd: () => {
        followFromNow();
        listRef.current?.scrollToOffset({ offset: 0, animated: true });
      },
      catchUp,
      readHeld,
    }),
    [followFromNow, catchUp, readHeld],
  );

  return {
    ...conversation,
    ...useRows(conversation),
    token,
    title,
    contactUserId,
    topic,
    userIcon,
    listRef,
    foundId,
    litId: useHighlight(foundId, messages.length > 0),
    isTyping: !!typingId,
    isOnline: !!contact?.isOnline,
    isFocused,
    failure,
    closeFailure: () => setFailure((current) => ({ ...current, isVisible: false })),
    actions,
    gotToProfile: useCallback(() => openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: title }), [title]),
  };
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
