/*
 * Runs isInConversation against a fake service that holds messages 1 to 500, and checks both the
 * result and the anchor of each request.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { isInConversation } from './isInConversation';

const stored = Array.from({ length: 500 }, (_, i) => ({ id: i + 1 }));

// Pages hold 100 messages. Looking for 260 reads 401 to 500, 301 to 400, then 201 to 300, which
// has it. Looking for 230 stops after 301 to 400, because that page reaches below 350.
test.each([
  ['an offer far above the newest messages', 260, 250, [undefined, 401, 301], true],
  ['nothing before the moment from which it is looked for', 230, 350, [undefined, 401], false],
])('finds %s', async (_, soughtId, newFrom, anchors, isFound) => {
  const asked: unknown[] = [];
  const service = new ApolloLink(({ variables: { beforeMsgId, limit } }) => {
    asked.push(beforeMsgId);
    // Keeps ascending order, so a page's first message is the oldest and becomes the next anchor.
    const before = stored.filter(({ id }) => id < (beforeMsgId ?? Number.POSITIVE_INFINITY));
    return Observable.of({ data: { userMessage: { messages: before.slice(-limit) } } });
  });
  const client = new ApolloClient({ link: service, cache: new InMemoryCache() });
  const sought = {
    token: '',
    contactUserId: '2',
    isTooOld: ({ id }: { id: number }) => id < newFrom,
    isIt: ({ id }: { id: number }) => id === soughtId,
  };
  expect(await isInConversation(client, sought)).toBe(isFound);
  expect(asked).toEqual(anchors);
});
