import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSharedValue } from 'react-native-reanimated';
import ToastNotification from '@/components/windows/ToastNotification';
import { isOffline } from '@/platform/fetch';

/** Shows that a search has failed while the list keeps its previous results. */
export function FailureToast({ failure }: { failure?: Error }) {
  const { t } = useTranslation();
  const isShown = useSharedValue(false);
  // kept while the toast is visible, even if the next search has started
  const [text, setText] = useState<'no_network' | 'error'>();

  useEffect(() => {
    if (!failure) return;
    setText(isOffline(failure) ? 'no_network' : 'error');
    isShown.value = true;
  }, [failure]);

  return <ToastNotification showToast={isShown} message={text ? t(text) : ''} type="error" duration={3000} />;
}
