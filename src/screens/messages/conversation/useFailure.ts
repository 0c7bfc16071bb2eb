import type { ApolloError } from '@apollo/client';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useIsMounted } from '@/hooks/useIsMounted';
import { getErrorMessageUser } from '@/i18n/getErrorMessageUser';
import { i18n } from '@/i18n/i18n';
import { sameUserCheck } from '@/platform/account/session';
import { showAlert } from '@/platform/alert';
import { useEffectEvent } from '@/platform/useEffectEvent';

/** Shows why something could not be sent, also if the user has closed the conversation. */
export function useFailure(title: string) {
  // keeps the text while the window closes
  const [failure, setFailure] = useState({ isVisible: false, text: '' });
  const isFocused = useIsFocused();
  const isMounted = useIsMounted();
  const [isSameUser] = useState(sameUserCheck);

  return {
    failure: { ...failure, onClose: () => setFailure((current) => ({ ...current, isVisible: false })) },
    showFailure: useEffectEvent((error: unknown) => {
      const text = getErrorMessageUser((error as ApolloError).networkError) || i18n.t('error');
      if (isMounted.current && isFocused) setFailure({ isVisible: true, text });
      // outside the conversation the alert names the contact
      else if (isSameUser()) showAlert(title, text, [{ text: 'OK' }]);
    }),
  };
}
