import { createInstance } from 'i18next';
import { initReactI18next } from 'react-i18next';
import { setPageLanguage } from '@/platform/pageLanguage';
import { phoneStorage } from '@/platform/storage';
import { intervalPostProcessor } from './intervals';
import { ro } from './ro';
import { ru } from './ru';

export enum Languages {
  ro = 'ro',
  ru = 'ru',
}

const LANGUAGE_KEY = '@user_app_lang';

let storedLanguageUnread = false;

const languageDetector = {
  type: 'languageDetector' as const,
  async: true as const,
  callbackApi: false as const,
  detect: async (): Promise<string> => {
    try {
      return (await phoneStorage.getItem(LANGUAGE_KEY)) || Languages.ro;
    } catch {
      storedLanguageUnread = true;
      return Languages.ro;
    }
  },
  cacheUserLanguage: (language: string) => {
    // after a failed read the detected "ro" is a guess: it must not replace the user's own choice
    if (storedLanguageUnread) {
      storedLanguageUnread = false;
      return;
    }
    phoneStorage.setItem(LANGUAGE_KEY, language).catch(() => {});
  },
};

export const i18n = createInstance();
i18n.on('languageChanged', setPageLanguage);

/** Resolves when the stored language is known and texts can be shown. */
export const languageReady = i18n
  .use(initReactI18next)
  .use(intervalPostProcessor)
  .use(languageDetector)
  .init({
    resources: {
      ro: { translation: ro },
      // a getter, so that the Russian texts are only loaded when they are needed
      get ru() {
        return { translation: ru };
      },
    },
    fallbackLng: false,
    nsSeparator: false,
    interpolation: { escapeValue: false },
    react: { useSuspense: false },
  });

export default i18n;

export const currentLanguage = () => (i18n.language || Languages.ro) as Languages;

/**
 * Formats a number as "1 234,5", the same in both languages. The platform's own formatter gives the same result, but its
 * setup takes longer than formatting all prices of the first screen.
 */
export function numberFormat(value: number | string): string {
  const [whole = '', fraction] = String(Math.round(Number(value) * 1000) / 1000).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, '\u00a0');
  return fraction ? `${grouped},${fraction}` : grouped;
}
