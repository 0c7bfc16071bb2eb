/*
 * Checks `linkTarget` from both sides: which screen an ordinary address leads to, and when the
 * service's verdict turns it into a warning.
 */
import type { ChatMessage } from '@/api/rest/chat';
import { linkTarget } from './linkTarget';

/**
 * Every address given after the direction becomes a verdict with `suspect: true`; with none, the
 * list is empty.
 */
const message = (direction: string, ...suspects: string[]) =>
  ({ direction, suspectUrl: suspects.map((url) => ({ suspect: true, url })) }) as ChatMessage;

test.each([
  ['https://tavlo.example/ro/42', 'advert 42'],
  ['https://tavlo.example/ro/42?ref=x#photos', 'advert 42'],
  ['http://m.tavlo.example/42/', 'advert 42'],
  ['https://tavlo.example/ro/0', 'browser'],
  ['https://tavlo.example/ro/cars', 'browser'],
  ['https://tavlo.example/ro/list/transport/4x4', 'browser'],
  ['https://tavlo.example/ro/profile/ana', 'reviews ana'],
  ['https://tavlo.example/ro/profile/ana/reviews', 'reviews ana'],
  ['https://tavlo.example/ro/profile/77/', 'reviews 77'],
  ['https://tavlo.example/ro/profile', 'browser'],
  ['https://tavlo.example/ro/blog/how-to/12', 'article how-to/12'],
  ['https://tavlo.example/ro/rules', 'rules'],
  ['https://services.tavlo.example/ro/42', 'browser'],
  ['https://other.example/42', 'browser'],
  ['https://weblog.example/blog/42', 'browser'],
])('%s opens %s', (url, expected) => {
  // Flattens the result to one string for the table: `{ kind: 'advert', id: '42' }` becomes
  // "advert 42", and a kind without details stays a single word.
  const { kind, ...details } = linkTarget(url, message('incoming'));
  expect([kind, ...Object.values(details)].join(' ')).toBe(expected);
});

test.each([
  ['http://plata.md/card', 'http://plata.md/card', 'plata.md'],
  // the app adds the protocol to an address without one, the service doesn't
  ['http://plata.md/card', 'plata.md/card', 'plata.md'],
  ['HTTPS://Plata.md/?a=1&b=2', 'https://plata.md/?a=1&amp;b=2', 'Plata.md'],
  ['https://tavlo.example/ro/42', 'https://tavlo.example/ro/42', 'tavlo.example'],
])('%s shows a warning when the service suspects %s', (url, verdict, domain) => {
  // The domain comes from the pressed address, not from the verdict, hence the capital in
  // "Plata.md". The last row shows that a warning also goes before the marketplace's own screens.
  expect(linkTarget(url, message('incoming', verdict))).toEqual({ kind: 'warning', domain });
  // The same verdict has no effect on a message that the user sent.
  expect(linkTarget(url, message('outgoing', verdict)).kind).not.toBe('warning');
});

// Here the list is null, unlike the empty one that `message` builds.
test('a message without suspicious links shows no warning', () => {
  const bare = { direction: 'incoming', suspectUrl: null } as ChatMessage;
  expect(linkTarget('http://plata.md/card', bare)).toEqual({ kind: 'browser' });
});
