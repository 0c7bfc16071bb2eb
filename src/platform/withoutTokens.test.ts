/*
 * Passes nested reports through `withoutTokens`, which drops members with secret names and
 * replaces tokens inside texts. The token registered by the first test stays known to the module
 * afterwards.
 */
import { keepOutOfReports, withoutTokens } from './withoutTokens';

test('no sign-in is left in a report', () => {
  keepOutOfReports('s3cret/+');

  // `my token = none` is kept because the pattern needs the equals sign right after `token`.
  expect(
    withoutTokens({
      request: {
        url: 'https://a.example/chat?skip=0&token=other&lang=ro',
        headers: { auth: 'x', Token: 'x', Cookie: 'x', lang: 'ro' },
        data: '{"input":{"token":"other","text":"salut"}}',
      },
      breadcrumbs: [
        { data: { url: '/notifications?auth_token=other#top' } },
        { message: 'sent s3cret/+ to ana' },
      ],
      variables: { input: { token: 's3cret/+', text: 'my token = none', clickToken: 'c1' } },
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
    ],
    variables: { input: { text: 'my token = none', clickToken: 'c1' } },
    level: null,
  });
});

test('a value that holds itself ends somewhere', () => {
  const circle: Record<string, unknown> = { token: 'x' };
  circle.self = circle;

  // `self` is copied level by level until the depth limit turns it into undefined, so this can be
  // serialized.
  expect(JSON.stringify(withoutTokens(circle))).not.toContain('token');
});
