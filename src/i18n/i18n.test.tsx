/*
 * Covers the language chosen at the start, the word that goes with a count, and markup characters
 * in values. The tests of the start load a new copy of the i18n module each time, because it reads
 * the storage while it loads; the others share the imported instance and switch its language.
 */
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { Trans } from 'react-i18next';
import { phoneStorage } from '@/platform/storage';
import { i18n, languageReady } from './i18n';
import { countOfLimit } from './intervals';
import type { Dictionary } from './ro';
import { countedUnit, textOf } from './textOf';

// shared by all copies of the module that the tests start
jest.mock('@/platform/storage', () => {
  // The factory runs again for each isolated copy. Kept on the global object, the mocks that a
  // test prepares are the ones that the new copy calls.
  const shared = globalThis as { storage?: unknown };
  shared.storage ??= { getItem: jest.fn(async () => null), setItem: jest.fn(async () => {}) };
  return { phoneStorage: shared.storage };
});

const { getItem, setItem } = jest.mocked(phoneStorage);

async function start() {
  // Forgets the calls of earlier starts, which would spoil the check that nothing was stored.
  setItem.mockClear();
  let app!: typeof import('./i18n');
  // Gives the copy its own module state, including the flag for a failed read.
  jest.isolateModules(() => {
    app = require('./i18n');
  });
  // The read is still pending here, so this is the fallback and not the stored language.
  const beforeRead = app.currentLanguage();
  await app.languageReady;
  return { ...app, beforeRead };
}

describe('language at the start', () => {
  it.each([
    ['nothing', null, 'ro'],
    ['an empty text', '', 'ro'],
    ['Russian', 'ru', 'ru'],
  ])('with %s stored', async (_name, stored, language) => {
    // Has to be set before `start`, since loading the module already reads the storage.
    getItem.mockResolvedValueOnce(stored);
    const app = await start();

    expect([app.beforeRead, app.currentLanguage()]).toEqual(['ro', language]);
    expect(setItem).toHaveBeenCalledWith('@user_app_lang', language);
  });

  it('is Romanian when the storage cannot be read, and the stored choice survives', async () => {
    getItem.mockRejectedValueOnce(new Error('locked'));
    const app = await start();

    expect(app.i18n.t('cancel')).toBe('Anulare');
    // The guessed language skips one write; the next change, made by the user, is stored again.
    expect(setItem).not.toHaveBeenCalled();

    await app.i18n.changeLanguage('ru');
    expect(app.i18n.t('cancel')).toBe('Отмена');
    expect(setItem).toHaveBeenCalledWith('@user_app_lang', 'ru');
  });

  it('can be switched even when the choice cannot be stored', async () => {
    // Otherwise the first write of the shared instance could use up the rejection meant for the
    // switch.
    await languageReady;
    setItem.mockRejectedValueOnce(new Error('full'));
    await i18n.changeLanguage('ru');
    expect(i18n.t('cancel')).toBe('Отмена');
  });
});

it('picks the word for a count', async () => {
  const words = (lng: string, key: keyof Dictionary & `${string}_interval`, counts: number[]) =>
    counts.map((count) => i18n.t(key, { lng, count, postProcess: 'interval' }));

  // 12 stays 12 and takes the word for many, while the fraction 12.5 counts as 2.
  expect(words('ru', 'mdl_interval', [0, 1, 3, 12, 12.5])).toEqual(['леев', 'лей', 'лея', 'леев', 'лея']);
  // 111 counts as 11 and 122 as 2, whereas 20 ends in 0 and counts as 10.
  expect(words('ru', 'day_interval', [20, 21, 111, 122])).toEqual(['дней', 'день', 'дней', 'дня']);
  // Romanian counts aren't reduced to their last digits: 21 stays 21 and takes the plural.
  expect(words('ro', 'day_interval', [1, 21, 101])).toEqual(['zi', 'zile', 'zile']);
  expect(i18n.t('times_on_day', { lng: 'ru', count: 15, postProcess: 'interval' })).toBe('15 раз в день');
  expect(words('ro', 'views_interval', [1, 2])).toEqual([' ori', ' ori']);
  // no interval contains these
  expect(words('ro', 'bani_interval', [2, 3.2])).toEqual(['lei/click', 'lei/click']);
  // A default text as second argument must not keep the interval from being picked.
  expect(i18n.t('mdl_interval', 'lei', { lng: 'ro', count: 1, postProcess: 'interval' })).toBe('leu');
});

it.each([
  ['ro', [1, 3, 1.5], ['lună', 'luni', 'luni'], ['lună', 'luni', 'luni']],
  ['ru', [1, 3, 1.5], ['месяц', 'месяца', 'месяца'], ['месяца', 'месяцев', 'месяца']],
  ['ru', [21, 12], ['месяц', 'месяцев'], ['месяца', 'месяцев']],
])('counts units in %s: %j', async (language, amounts, counted, limits) => {
  await i18n.changeLanguage(language);
  expect(amounts.map((amount) => countedUnit(i18n.t, 'UNIT_MONTH', amount))).toEqual(counted);
  // After "to", Russian 21 counts as 2 and 3 counts as 10; the fraction 1.5 stays as it is.
  expect(amounts.map((amount) => countedUnit(i18n.t, 'UNIT_MONTH', countOfLimit(amount, language)))).toEqual(
    limits,
  );
  expect(countedUnit(i18n.t, 'UNIT_METER', 3)).toBe(textOf(i18n.t, 'UNIT_METER'));
});

it('shows markup characters of a value unchanged, inside marked spans too', async () => {
  await i18n.changeLanguage('ro');
  // Contains the very tag that the text uses for its marked span, so a value parsed as markup
  // would be cut short.
  const loginName = `a<1>b</1> & "c"/'d'`;
  const page = document.createElement('div');
  // Renders at once, so that the page can be searched on the next line.
  flushSync(() =>
    createRoot(page).render(
      <Trans i18n={i18n} i18nKey="login_again" values={{ loginName }} components={{ 1: <b /> }} />,
    ),
  );

  expect(page.querySelector('b')?.textContent).toBe(loginName);
});
