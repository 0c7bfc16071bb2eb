/*
 * Checks which words a user gets to see when a request fails. The chat function always needs a
 * line to show, so it falls back to a text of the app, while `serviceWords` stays empty when the
 * service has nothing meant for users. The language is shared by all tests here, so those that
 * depend on it set it themselves.
 */
import { textOf } from '@/i18n/textOf';
import { getErrorMessageUser, serviceWords } from './getErrorMessageUser';
import { i18n, languageReady } from './i18n';

// Jest waits for the returned promise; before it resolves there are no texts to compare with.
beforeAll(() => languageReady);

const both = { ro: 'Refuzat', ru: 'Отказано' };

test.each([
  ['no failure', undefined, 'error'],
  ['no body', {}, 'error'],
  ['no network', { message: 'Network request failed' }, 'network_failed'],
  ['an unverified phone', { result: { reason: 'Without verified phone number' } }, 'verified_phone_number'],
  [
    'a known reason before a message',
    { result: { reason: 'Duplicate message', error_message: 'no' } },
    'duplicate_message',
  ],
  ['an error message without the language', { result: { error_message: { en: 'no' } } }, 'error'],
])('%s shows a text of the app', (_case, networkError, key) => {
  // Looks the expected text up by its key, so the cases don't depend on the wording.
  expect(getErrorMessageUser(networkError)).toBe(textOf(i18n.t, key));
});

test('the service’s own message is shown in the current language', async () => {
  for (const language of ['ro', 'ru'] as const) {
    await i18n.changeLanguage(language);
    expect(getErrorMessageUser({ result: { reason: 'Other', error_message: both } })).toBe(both[language]);
    expect(getErrorMessageUser({ result: { message: both } })).toBe(both[language]);
    // A plain `error_message` goes before `message`, and is shown in any language as it is.
    expect(getErrorMessageUser({ result: { error_message: 'Blocked', message: both } })).toBe('Blocked');
  }
  // The loop has ended in Russian, which this message lacks. The result is an empty text, not the
  // general error, because `??` only replaces null and undefined.
  expect(getErrorMessageUser({ result: { message: { ro: 'Refuzat' } } })).toBe('');
});

test.each([
  ['a bare status', { networkError: { statusCode: 500, result: {} } }, ''],
  ["a proxy's page", { networkError: { statusCode: 502, result: '<html>' } }, ''],
  ['a refusal with a text', { networkError: { result: { error_message: 'Blocat' } } }, 'Blocat'],
  ['a message for developers', {}, ''],
  ['a fault of the server', { message: "Cannot read properties of undefined (reading 'id')" }, ''],
  [
    'a fault of a library',
    {
      message:
        'An error occurred! For more details, see the full error text at https://go.example/err#%7B%22',
    },
    '',
  ],
  ['a refusal in English', { message: 'You cannot post in this section' }, 'You cannot post in this section'],
  [
    'the first of two errors',
    {
      message: 'ad_not_exist\nlimit reached',
      graphQLErrors: [{ message: 'ad_not_exist' }, { message: 'limit reached' }],
    },
    'Un astfel de anunț nu există',
  ],
  ['a sentence', { message: 'Prea multe cereri' }, 'Prea multe cereri'],
  ['a translation key', { message: 'ad_not_exist' }, 'Un astfel de anunț nu există'],
  [
    'an expired sign-in',
    { message: 'Unauthorized' },
    'Pentru a continua, trebuie să intrați din nou în cont.',
  ],
  ['texts by language', { graphQLErrors: [{ extensions: { i18n: both } }] }, both.ro],
])('%s: only texts for users are shown', async (_case, failure, words) => {
  // The test before leaves Russian on, and the expected words are Romanian.
  await i18n.changeLanguage('ro');
  // The default message is one for developers, so it must give an empty text; a case with its own
  // `message` replaces it. With a `networkError` the message isn't read at all.
  expect(serviceWords({ message: 'Internal server error', ...failure })).toBe(words);
});
