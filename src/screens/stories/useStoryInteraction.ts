import { useMutation } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { askToSignIn } from '@/account/whenSignedIn';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { SEND_USER_MESSAGE } from '@/api/rest/chatActions';
import { advertAddress } from '@/config/advertAddress';
import { getErrorMessageUser } from '@/i18n/getErrorMessageUser';
import { currentLanguage } from '@/i18n/i18n';
import { useAuth } from '@/platform/account/auth';
import { onKeyboardToggle } from '@/platform/keyboard';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { StopProgressValues, type StoryAd, type ViewerValues } from './storyTypes';
import { useStoryHeart } from './useStoryHeart';

export type StoryInteractionProps = Omit<ViewerValues, 'xAxisValue'> & { index: number; ad: StoryAd };

type Toast = { message: string; type: 'success' | 'error' };

export function useStoryInteraction({
  ad,
  index,
  currentStoryIndex,
  stopProgressIndicator,
}: StoryInteractionProps) {
  const { t } = useTranslation();
  const { currentUser } = useAuth();
  const [sendMessage, { loading }] = useMutation(SEND_USER_MESSAGE);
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

  const onPressMessage = () => {
    if (!message || loading) return;

    addAnalyticsEvent(AnalyticsEventsEnum.MESSAGE_SENT, {
      ad_id: ad.id,
      category: Number(ad.categoryId),
      subcategory: Number(ad.subcategoryId),
      status: 'success',
      location: AnalyticsLocationsEnum.STORIES,
    });
    if (!currentUser) {
      // the text stays in its field, and the person sends it once more
      askToSignIn();
      return;
    }

    const lang = currentLanguage();
    sendMessage({
      variables: {
        input: {
          token: currentUser.token,
          receiver_user_id: ad.userId ?? '',
          text: message.trim(),
          lang,
          topic_id: ad.id,
          topic_url: advertAddress(ad.id, lang),
          topic_type: 'ad',
          topic_title: ad.title ?? '',
        },
      },
      onCompleted: ({ sendUserMessage }) => {
        if (!sendUserMessage?.message) {
          showToast({ message: t('error'), type: 'error' });
          return;
        }
        showToast({ message: t('message_sent'), type: 'success' });
        Keyboard.dismiss();
        setTimeout(() => setMessage(''), 100);
      },
      onError: ({ networkError }) => showToast({ message: getErrorMessageUser(networkError), type: 'error' }),
    });
  };

  return {
    showSendMessage,
    message,
    onChangeText: setMessage,
    ...heart,
    onPressMessage,
    onKeyboardShow,
    onKeyboardDismiss,
    toastMessageState,
    toastMessage,
  };
}
