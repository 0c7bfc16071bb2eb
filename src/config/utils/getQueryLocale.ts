import { Common_Locale } from '../schemaTypes';

/** The gateway's locale of an interface language. */
export function getQueryLocale(language?: string) {
  if (language === 'ru') return Common_Locale.RuRu;
  if (language === 'ro') return Common_Locale.RoRo;
  return undefined;
}
