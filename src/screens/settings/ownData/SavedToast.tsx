/*
 * Shows a toast for a save, driven by a counter and not a flag, so that a second success runs the
 * effect again.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { useSharedValue } from 'react-native-reanimated';
import ToastNotification from '@/components/windows/ToastNotification';

/** Appears whenever `times` grows. */
export function SavedToast({ times }: { times: number }) {
  const { t } = useTranslation();
  const isShown = useSharedValue(false);

  useEffect(() => {
    // Zero means no success yet: nothing appears on opening.
    if (times) isShown.value = true;
  }, [times]);

  return <ToastNotification showToast={isShown} message={times ? t('saved') : ''} duration={2000} />;
}
