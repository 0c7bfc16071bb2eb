import type { Locale } from 'date-fns';
// imported one by one, since the package's index runs all of its 250 modules
import { format } from 'date-fns/format';
import { formatDistanceToNowStrict } from 'date-fns/formatDistanceToNowStrict';
import { isFuture } from 'date-fns/isFuture';
import { isValid } from 'date-fns/isValid';
import { ro } from 'date-fns/locale/ro';
import { ru } from 'date-fns/locale/ru';
import { useTranslation } from 'react-i18next';
import { Languages } from '@/i18n/i18n';

type DateValue = Date | number | string | null | undefined;

const LANGS: Record<string, Locale> = { [Languages.ro]: ro, [Languages.ru]: ru };

const toDate = (value: DateValue) => (value instanceof Date ? value : new Date(value as string | number));

/** Formats dates in the interface language. Numbers are milliseconds, while the servers send seconds. */
export default function useDateFormat() {
  const { i18n } = useTranslation();
  const locale = LANGS[i18n.language] ?? ro;

  const formatDate = (value: DateValue, pattern: string): string => {
    const date = toDate(value);
    if (!value && !isValid(date)) return 'Invalid Date';
    try {
      return format(date, pattern, { locale }).toLowerCase();
    } catch {
      return 'Invalid Format';
    }
  };

  const formatDateToNow = (value: DateValue): string => {
    const date = toDate(value);
    if (!isValid(date)) return 'Invalid Date';
    return isFuture(date) ? formatDistanceToNowStrict(date, { locale }) : '';
  };

  return [formatDate, formatDateToNow] as const;
}

/** Formats the time since, or until, a moment given in the servers' seconds. */
export function useTimeFromNow() {
  const { i18n } = useTranslation();
  const locale = LANGS[i18n.language] ?? ro;

  return (seconds?: number | string | null) => {
    const date = new Date(Number(seconds ?? Number.NaN) * 1000);
    return isValid(date) ? formatDistanceToNowStrict(date, { locale, addSuffix: true }) : 'Invalid Date';
  };
}
