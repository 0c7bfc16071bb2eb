import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSharedValue } from 'react-native-reanimated';
import ToastNotification from '@/components/windows/ToastNotification';
import { isOffline } from '@/platform/fetch';

/** Says that a search has failed: the list below shows what it had. */
export function FailureToast({ failure }: { failure?: Error }) {
  const { t } = useTranslation();
  const isShown = useSharedValue(false);
  // stays while the toast does, also when the next search has begun
  const [text, setText] = useState<'no_network' | 'error'>();

  useEffect(() => {
    if (!failure) return;
    setText(isOffline(failure) ? 'no_network' : 'error');
    isShown.value = true;
  }, [failure]);

  return <ToastNotification showToast={isShown} message={text ? t(text) : ''} type="error" duration={3000} />;
}
