import { type ApolloError, useApolloClient } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { requireSignIn } from '@/account/whenSignedIn';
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
import { useStoryHeart } from './useStoryHeart';

export type StoryInteractionProps = Omit<ViewerValues, 'xAxisValue'> & { index: number; ad: StoryAd };

type Toast = { message: string; type: 'success' | 'error' };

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
  /** The text of a failed request that may have worked: then the service refuses it as a duplicate the next time. */
  const maybeSent = useRef('');
  const [message, setMessage] = useState('');
  const [showSendMessage, setShowSendMessage] = useState(false);
  const heart = useStoryHeart(ad);
  const [toastMessageState, setToastMessageState] = useState<Toast>({ message: '', type: 'success' });
  const toastMessage = useSharedValue(false);
  const hasHadKeyboard = useRef(false);

  const endSendMode = () => {
    setShowSendMessage(false);
    // a keyboard that closes for another screen, or over the options, doesn't set the story going
    if (stopProgressIndicator.value === StopProgressValues.TRUE)
      stopProgressIndicator.value = StopProgressValues.FALSE;
  };

  const followKeyboard = useEffectEvent((isVisible: boolean) => {
    if (!isVisible && hasHadKeyboard.current && currentStoryIndex.value === index) endSendMode();
  });
  useEffect(() => onKeyboardToggle(followKeyboard), []);

  // what is typed on would go into a field that nobody sees
  const leaveField = useEffectEvent(() => {
    if (!showSendMessage) return;
    Keyboard.dismiss();
    setShowSendMessage(false);
  });
  useAnimatedReaction(
    () => currentStoryIndex.value === index,
    (isCurrent, wasCurrent) => {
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

  const tellFailure = useEffectEvent((text: string) => showToast({ message: text, type: 'error' }));
  useEffect(() => {
    if (failure) tellFailure(failure);
  }, [failure]);

  const send = async (text: string, token: string) => {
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
      if (maybeSent.current === text && isDuplicate(error as ApolloError)) return true;
      if (outcomeOf(error) !== 'refused') maybeSent.current = text;
      throw error;
    }
  };

  const sendMessage = async () => {
    if (!message || isRunning) return;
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
    setTimeout(() => setMessage((current) => (current === message ? '' : current)), 100);
  };

  return {
    showSendMessage,
    message,
    onChangeText: setMessage,
    ...heart,
    onPressMessage: () => requireSignIn(sendMessage),
    onKeyboardShow,
    onKeyboardDismiss,
    toastMessageState,
    toastMessage,
  };
}
