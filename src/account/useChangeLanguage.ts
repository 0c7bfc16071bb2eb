import { useApolloClient } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { refetchEverything } from '@/api/client/resetCache';
import type { Languages } from '@/i18n/i18n';
import { useAuth } from '@/platform/account/auth';

/** Switches the whole app to another language. The function resolves when the texts have changed. */
export function useChangeLanguage() {
  const { i18n } = useTranslation();
  const { setLang } = useAuth();
  const client = useApolloClient();

  return async (language: Languages) => {
    await i18n.changeLanguage(language);
    setLang(language);
    // the servers answer in the language of the request
    refetchEverything(client);
  };
}
