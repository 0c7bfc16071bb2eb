/*
 * Runs the message field, favourite button and toast of one story. Showing the keyboard pauses the
 * shared progress; closing it ends the send mode and lifts that pause. A press on send goes
 * through sign-in to sendMessage, which calls send inside run, and both success and failure end in
 * showToast. maybeSent links one attempt to the next, so that a retry refused as a duplicate can
 * count as delivered.
 */
import { type ApolloError, useApolloClient } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { requireSignIn } from '@/account/requireSignIn';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { outcomeOf } from '@/api/outcomeOf';
import { SEND_USER_MESSAGE } from '@/api/rest/chatActions';
import { advertAddress } from '@/config/advertAddress';
import { duplicateMessageError } from '@/config/errorTexts';
import { useOneRequest } from '@/hooks/useOneRequest';
import { currentLanguage } from '@/i18n/i18n';
import { useAuth } from '@/platform/account/auth';
import { onKeyboardToggle } from '@/platform/keyboard';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { StopProgressValues, type StoryAd, type ViewerValues } from './storyTypes';
import { useStoryFavorite } from './useStoryFavorite';

export type StoryInteractionProps = Omit<ViewerValues, 'xAxisValue'> & { index: number; ad: StoryAd };

type Toast = { message: string; type: 'success' | 'error' };

/**
 * Looks for the reason in the body of the server's answer. An error without a network error or a
 * body gives undefined here instead of throwing.
 */
const isDuplicate = ({ networkError }: ApolloError) =>
  (networkError as { result?: { reason?: string } } | null)?.result?.reason === duplicateMessageError;

export function useStoryInteraction({
  ad,
  index,
  currentStoryIndex,
  stopProgressIndicator,
}: StoryInteractionProps) {
  const { t } = useTranslation();
  const { currentUser } = useAuth();
  const client = useApolloClient();
  const { run, isRunning, failure } = useOneRequest(ad.id);
  /** Text of a request that got no answer. If it has arrived, the server refuses a retry as a duplicate. */
  const maybeSent = useRef('');
  const [message, setMessage] = useState('');
  const [showSendMessage, setShowSendMessage] = useState(false);
  const favorite = useStoryFavorite(ad);
  const [toastMessageState, setToastMessageState] = useState<Toast>({ message: '', type: 'success' });
  const toastMessage = useSharedValue(false);
  const hasHadKeyboard = useRef(false);

  const endSendMode = () => {
    setShowSendMessage(false);
    // if the keyboard closed because of another screen or the options, the story stays paused
    if (stopProgressIndicator.value === StopProgressValues.TRUE)
      stopProgressIndicator.value = StopProgressValues.FALSE;
  };

  const onKeyboardChange = useEffectEvent((isVisible: boolean) => {
    // The keyboard and the pause are shared between stories, so a story whose field was never
    // used, or which is not current, must not react to a closing keyboard by resuming the timer.
    if (!isVisible && hasHadKeyboard.current && currentStoryIndex.value === index) endSendMode();
  });
  useEffect(() => onKeyboardToggle(onKeyboardChange), []);

  // further typing would go into an off-screen field
  const leaveField = useEffectEvent(() => {
    // A story that is not in send mode must leave the keyboard alone. The pause is not touched
    // either, as by now it concerns the story that has become current.
    if (!showSendMessage) return;
    Keyboard.dismiss();
    setShowSendMessage(false);
  });
  useAnimatedReaction(
    () => currentStoryIndex.value === index,
    (isCurrent, wasCurrent) => {
      // Fires on the change from current to not current, so it stays quiet on the first run, when
      // wasCurrent is null.
      if (wasCurrent && !isCurrent) scheduleOnRN(leaveField);
    },
  );

  const onKeyboardShow = () => {
    hasHadKeyboard.current = true;
    setShowSendMessage(true);
    stopProgressIndicator.value = StopProgressValues.TRUE;
  };

  const onKeyboardDismiss = () => {
    Keyboard.dismiss();
    endSendMode();
  };

  const showToast = (toast: Toast) => {
    setToastMessageState(toast);
    toastMessage.value = true;
  };

  const showFailure = useEffectEvent((text: string) => showToast({ message: text, type: 'error' }));
  // Depends on failure alone, so a render for another reason does not show the same toast again.
  useEffect(() => {
    if (failure) showFailure(failure);
  }, [failure]);

  const send = async (text: string, token: string) => {
    // Read once, so that the message and the advert's address carry the same language.
    const lang = currentLanguage();
    const input = {
      token,
      receiver_user_id: ad.userId ?? '',
      text,
      lang,
      topic_id: ad.id,
      topic_url: advertAddress(ad.id, lang),
      topic_type: 'ad' as const,
      topic_title: ad.title ?? '',
    };
    try {
      const { data } = await client.mutate({ mutation: SEND_USER_MESSAGE, variables: { input } });
      return !!data?.sendUserMessage?.message;
    } catch (error) {
      // Say "hello" arrives but its answer is lost: maybeSent keeps "hello". The second press is
      // refused as a duplicate of the same text, so send returns true and the user sees success. A
      // duplicate of another text stays a failure.
      if (isDuplicate(error as ApolloError)) {
        if (maybeSent.current === text) return true;
      } else if (outcomeOf(error) !== 'refused') maybeSent.current = text;
      throw error;
    }
  };

  const sendMessage = async () => {
    if (!message || isRunning) return;
    // A falsy result ends here and leaves the typed text in the field, so the user can try again.
    if (!(await run(() => send(message.trim(), currentUser?.token ?? '')))) return;
    addAnalyticsEvent(AnalyticsEventsEnum.MESSAGE_SENT, {
      ad_id: ad.id,
      category: Number(ad.categoryId),
      subcategory: Number(ad.subcategoryId),
      status: 'success',
      location: AnalyticsLocationsEnum.STORIES,
    });
    showToast({ message: t('message_sent'), type: 'success' });
    Keyboard.dismiss();
    // Compares with the text that was sent, so anything the user has changed within the 100 ms is
    // kept.
    setTimeout(() => setMessage((current) => (current === message ? '' : current)), 100);
  };

  return {
    showSendMessage,
    message,
    onChangeText: setMessage,
    ...favorite,
    onPressMessage: () => requireSignIn(sendMessage),
    onKeyboardShow,
    onKeyboardDismiss,
    toastMessageState,
    toastMessage,
  };
}
