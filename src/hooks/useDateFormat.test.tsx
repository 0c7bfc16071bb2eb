/*
 * Checks the date hooks against real translations and locales, in Romanian and Russian. Each
 * helper switches the shared `i18n` language first and then renders a new hook, so the functions
 * it returns keep the locale of that moment.
 */
import { act, renderHook } from '@testing-library/react';
import { i18n, languageReady } from '@/i18n/i18n';
import useDateFormat, { useTimeFromNow } from './useDateFormat';

const formatter = async (language: string) => {
  await languageReady;
  await act(() => i18n.changeLanguage(language));
  return renderHook(() => useDateFormat()).result.current;
};

it('formats dates in the interface language, and returns a text for invalid ones', async () => {
  const march = new Date(2026, 2, 5, 9, 7);
  const [inRomanian] = await formatter('ro');

  expect(inRomanian(march, 'dd MMMM')).toBe('05 martie');
  expect(inRomanian(march.getTime(), 'd MMM yyyy, HH:mm')).toBe('5 mar 2026, 09:07');
  // Both 0 and null become the epoch, a valid date, so they are formatted although they are falsy.
  expect(inRomanian(0, 'yyyy')).toBe(inRomanian(null, 'yyyy'));
  expect(['', undefined, Number.NaN].map((empty) => inRomanian(empty, 'yyyy'))).toEqual(
    Array(3).fill('Invalid Date'),
  );
  // A non-empty text passes the check for empty values, and `format` then throws on the invalid
  // date.
  expect(inRomanian('ieri', 'yyyy')).toBe('Invalid Format');

  const [inRussian] = await formatter('ru');
  expect(inRussian(march, 'dd MMMM')).toBe('05 марта');
  // `LLLL` is the month standing alone, "март", where `MMMM` gives the form used after a day,
  // "марта".
  expect(inRussian(march, 'EEEEEE, d LLLL uuuu')).toBe('чт, 5 март 2026');
});

it('formats the time until a future date, and returns nothing for a past one', async () => {
  const [, toNow] = await formatter('ro');
  const day = 24 * 60 * 60 * 1000;

  expect(toNow(Date.now() + 5 * day)).toBe('5 zile');
  expect(toNow(Date.now())).toBe('');
  expect(toNow(Date.now() - 1000)).toBe('');
  expect(toNow('ieri')).toBe('Invalid Date');
});

it('formats the time since a moment given in seconds', async () => {
  const day = 24 * 60 * 60;
  const ago = async (language: string, ...seconds: (number | string | null)[]) => {
    await act(() => i18n.changeLanguage(language));
    return seconds.map(renderHook(() => useTimeFromNow()).result.current);
  };
  const now = Math.round(Date.now() / 1000);

  // 360 days are 12 months of 30 days, which date-fns turns into one year. Null becomes NaN, since
  // `Number(null)` would be 0 and show the time since 1970.
  expect(await ago('ro', now - 6 * day, now - 360 * day, `${now + 2 * day}`, null)).toEqual([
    '6 zile în urmă',
    '1 an în urmă',
    'în 2 zile',
    'Invalid Date',
  ]);
  expect(await ago('ru', now - 6 * day)).toEqual(['6 дней назад']);
});
