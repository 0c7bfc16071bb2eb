import type { ApolloError } from '@apollo/client';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useIsMounted } from '@/hooks/useIsMounted';
import { getErrorMessageUser } from '@/i18n/getErrorMessageUser';
import { i18n } from '@/i18n/i18n';
import { sameUserCheck } from '@/platform/account/session';
import { showAlert } from '@/platform/alert';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Tells a writer why something has not arrived, wherever they are by then. */
export function useFailure(title: string) {
  // the words stay while their window fades away
  const [failure, setFailure] = useState({ isVisible: false, text: '' });
  const isFocused = useIsFocused();
  const isMounted = useIsMounted();
  const [isWriterHere] = useState(sameUserCheck);

  return {
    failure: { ...failure, onClose: () => setFailure((current) => ({ ...current, isVisible: false })) },
    showFailure: useEffectEvent((error: unknown) => {
      const text = getErrorMessageUser((error as ApolloError).networkError) || i18n.t('error');
      if (isMounted.current && isFocused) setFailure({ isVisible: true, text });
      // who has gone on learns whom it has not reached
      else if (isWriterHere()) showAlert(title, text, [{ text: 'OK' }]);
    }),
  };
}
