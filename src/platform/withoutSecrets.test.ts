/*
 * Passes nested reports through `withoutSecrets` and compares the whole copy. Members with secret
 * names disappear, while secrets inside texts become `[removed]` and the words around them stay.
 * Registered tokens are kept in the module, so they also apply to later tests.
 */
import { keepOutOfReports, withoutSecrets } from './withoutSecrets';

test('removes tokens and phone numbers from a report', () => {
  // Has to come before the cleaning: in `sent s3cret/+ to ana` no `token=` marks the secret, so
  // only the registered text can match.
  keepOutOfReports('s3cret/+');

  // Member names are compared whole and in lower case, so `Token` goes but `clickToken` stays.
  expect(
    withoutSecrets({
      request: {
        url: 'https://a.example/chat?skip=0&token=other&lang=ro',
        headers: { auth: 'x', Token: 'x', Cookie: 'x', lang: 'ro' },
        data: '{"input":{"token":"other","text":"salut"}}',
      },
      breadcrumbs: [
        { data: { url: '/notifications?auth_token=other#top' } },
        { message: 'sent s3cret/+ to ana' },
        { data: { url: '/api/phones/37369555447' } },
        { data: { url: '/chat/messages/search?limit=20&query=unde%20te%20afli&lang=ro' } },
      ],
      variables: {
        input: { token: 's3cret/+', text: 'my token = none', clickToken: 'c1', adId: '90100145' },
      },
      contacts: { phone_numbers: ['069555447'], note: 'sunați la +373 69 555 447 sau 069555447' },
      level: null,
    }),
  ).toEqual({
    request: {
      url: 'https://a.example/chat?skip=0&token=[removed]&lang=ro',
      headers: { lang: 'ro' },
      data: '{"input":{"token":"[removed]","text":"salut"}}',
    },
    breadcrumbs: [
      { data: { url: '/notifications?auth_token=[removed]#top' } },
      { message: 'sent [removed] to ana' },
      { data: { url: '/api/phones/[removed]' } },
      { data: { url: '/chat/messages/search?limit=20&query=[removed]&lang=ro' } },
    ],
    variables: { input: { text: 'my token = none', clickToken: 'c1', adId: '90100145' } },
    contacts: { note: 'sunați la [removed] sau [removed]' },
    level: null,
  });
});

test('handles a circular value', () => {
  const circle: Record<string, unknown> = { token: 'x' };
  circle.self = circle;

  // The copy ends below the maximum depth; `JSON.stringify` would throw if a circle were left.
  expect(JSON.stringify(withoutSecrets(circle))).not.toContain('token');
});
