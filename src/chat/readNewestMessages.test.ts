/*
 * Runs readNewestMessages against a fake service that holds messages 1 to 250, and checks how many
 * come back and which anchors were asked for.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { readNewestMessages } from './readNewestMessages';

const stored = Array.from({ length: 250 }, (_, i) => ({ id: i + 1 }));

// With 120, the pages 151 to 250 and 51 to 150 suffice, which makes 200. With 0 nothing matches,
// so after 1 to 50 one more request, before message 1, comes back empty.
test.each([
  ['only as many pages as needed', 120, [undefined, 151], 200],
  ['all pages, if no message is enough', 0, [undefined, 151, 51, 1], 250],
])('reads %s', async (_, lastId, anchors, count) => {
  const asked: unknown[] = [];
  const service = new ApolloLink(({ variables: { beforeMsgId, limit } }) => {
    asked.push(beforeMsgId);
    const before = stored.filter(({ id }) => id < (beforeMsgId ?? Number.POSITIVE_INFINITY));
    return Observable.of({ data: { userMessage: { messages: before.slice(-limit) } } });
  });
  const client = new ApolloClient({ link: service, cache: new InMemoryCache() });
  const messages = await readNewestMessages(
    { client, token: '', contactUserId: '2' },
    ({ id }) => id <= lastId,
  );
  expect(messages).toHaveLength(count);
  expect(asked).toEqual(anchors);
});
