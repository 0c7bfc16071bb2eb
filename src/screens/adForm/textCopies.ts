import type { TextByLanguage } from '@/config/adFormTypes';
import { currentLanguage } from '@/i18n/i18n';

const languages = ['ro', 'ru', 'en'] as const;
type Language = (typeof languages)[number];

const isCyrillic = (text: string) => /[а-яё]/i.test(text);

/** In the other alphabet a text is a translation, and an emptied one may have been a copy that nobody can read there. */
const isCorrected = (language: Language, before = '', after = '') => {
  if (before === after) return false;
  if (after) return isCyrillic(after) === isCyrillic(before);
  return language === currentLanguage() || isCyrillic(before) === (language === 'ru');
};

/**
 * Publishing copies a text into the languages that have none. These copies follow when the text is corrected or taken
 * back: otherwise the former text would return from them.
 */
export function withCopies(stored: unknown, texts?: TextByLanguage | null): TextByLanguage {
  const before = (stored ?? {}) as TextByLanguage;
  const now = texts ?? {};
  const textIn = (language: Language) => {
    if (!before[language] || now[language] !== before[language]) return now[language];
    const corrected = languages.find(
      (other) => before[other] === before[language] && isCorrected(other, before[other], now[other]),
    );
    return now[corrected ?? language];
  };
  return Object.fromEntries(languages.map((language) => [language, textIn(language)]));
}
