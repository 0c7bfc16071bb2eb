import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useSharedValue } from 'react-native-reanimated';
import ToastNotification from '@/components/ToastNotification';
import { NETWORK_FAILED } from '@/platform/fetch';

/** Says that a search has failed: the list below shows what it had. */
export function FailureToast({ failure }: { failure?: Error }) {
  const { t } = useTranslation();
  const isShown = useSharedValue(false);

  useEffect(() => {
    if (failure) isShown.value = true;
  }, [failure]);

  const text = failure?.message === NETWORK_FAILED ? 'no_network' : 'error';
  return <ToastNotification showToast={isShown} message={t(text)} type="error" duration={3000} />;
}
