import type { TextByLanguage } from '@/config/adFormTypes';
import { currentLanguage } from '@/i18n/i18n';

const languages = ['ro', 'ru', 'en'] as const;
type Language = (typeof languages)[number];

const isCyrillic = (text: string) => /[а-яё]/i.test(text);

/**
 * Whether a change in one language also holds for the copies. A new text in the other alphabet doesn't: it is a
 * translation. Nor does removing a copy in the wrong alphabet, such as a Romanian text from the Russian tab.
 */
const isForAllCopies = (language: Language, before = '', after = '') => {
  if (before === after) return false;
  if (after) return isCyrillic(after) === isCyrillic(before);
  return language === currentLanguage() || isCyrillic(before) === (language === 'ru');
};

/**
 * Publishing copies a text into the languages that have none. This function updates the copies when the text is changed
 * or removed. Otherwise buyers would still read the previous text in the other languages.
 */
export function withUpdatedCopies(stored: unknown, texts?: TextByLanguage | null): TextByLanguage {
  const before = (stored ?? {}) as TextByLanguage;
  const now = texts ?? {};
  const textIn = (language: Language) => {
    if (!before[language] || now[language] !== before[language]) return now[language];
    const changed = languages.find(
      (other) => before[other] === before[language] && isForAllCopies(other, before[other], now[other]),
    );
    return now[changed ?? language];
  };
  return Object.fromEntries(languages.map((language) => [language, textIn(language)]));
}
