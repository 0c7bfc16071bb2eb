/*
 * Checks how the helpers of chatCache.ts change an Apollo cache that has the app's own type
 * policies, without any request. Most tests start from filledCache, call a helper and read the
 * result back with the queries that the app uses. The merging and reading rules of the policies
 * therefore take part in the expected values, and a change there can break these tests too.
 */
import { InMemoryCache } from '@apollo/client';
import { typePolicies } from '@/api/client/cachePolicies';
import {
  type ChatBid,
  type ChatMessage,
  GET_USER_MESSAGE,
  GET_USER_MESSAGE_LIST,
  type SentMessage,
} from './chat';
import { addSentMessage, answerOffer, moveContactToTop, removeContact, setContactBlocked } from './chatCache';

const bid = { id: '7', status: 'STARTED_BID', owner: 'BUYER', price: 100 } as ChatBid;

/**
 * The time follows from the id, so a higher id is also a later message: message 5 is sent at 50,
 * after the cached ones at 30, 20 and 10. `more` is spread last and so overrides the defaults.
 */
const message = (id: number, more: Partial<ChatMessage> = {}): ChatMessage => ({
  id,
  channelId: 'c',
  sendUserId: null,
  receiverUserId: 'me',
  senderUserId: 'ion',
  text: `text ${id}`,
  contentType: 'text',
  sentAt: id * 10,
  files: null,
  topic: null,
  direction: 'incoming',
  isRead: true,
  isReadByContact: true,
  bid: null,
  call: null,
  contactLogin: 'ion',
  suspectUrl: null,
  customLocalLoading: null,
  ...more,
});

/**
 * Keeps `receiverUserId: 'me'` and `isReadByContact: true` from `message`. Both differ from what a
 * stored message should have, so the test of addSentMessage can see that they are replaced.
 */
const answer = (id: number): SentMessage => ({
  ...message(id, { direction: 'outgoing' }),
  receiverLogin: 'ion',
  senderLogin: 'me',
  call: null,
});

const contact = (contactUserId: string, last: ChatMessage) => {
  const { text, contentType, isRead, isReadByContact, direction, sentAt, bid, id } = last;
  return {
    id: contactUserId,
    channelId: 'c',
    isOnline: true,
    isBlocked: false,
    contactLogin: contactUserId,
    avatar: null,
    contactUserId,
    lastMessage: { text, contentType, isRead, isReadByContact, direction, sentAt, bid, updatedId: id },
  };
};

/** The answers in the cache. A full page of contacts is followed by more. */
function filledCache({ isComplete = false } = {}) {
  const cache = new InMemoryCache({ typePolicies });
  // The same offer is ion's last message in the list and part of the conversation, so answerOffer
  // has to change it in both places.
  const offer = message(3, { contentType: 'bid', bid });
  const contacts = [contact('ion', offer), contact('elena', message(2)), contact('vlad', message(1))];
  // Three contacts for a limit of 3 are a full page, so more may follow. For a limit of 20 they
  // are a short page, and the list is complete.
  cache.writeQuery({
    query: GET_USER_MESSAGE_LIST,
    variables: { token: 'mine', limit: isComplete ? 20 : 3 },
    data: { userMessageList: { contacts, endReached: null } },
  });
  cache.writeQuery({
    query: GET_USER_MESSAGE,
    variables: { token: 'mine', contactUserId: 'ion' },
    data: { userMessage: { messages: [message(1), offer] } },
  });
  // Reads without the limit that was used for writing. The default of 20 still finds the contacts,
  // because the policies keep one list for both.
  const list = () =>
    cache.readQuery({ query: GET_USER_MESSAGE_LIST, variables: { token: 'mine' } })!.userMessageList!;
  return {
    cache,
    list,
    logins: () =>
      list()
        .contacts!.map(({ contactLogin }) => contactLogin)
        .join(' '),
    messages: () =>
      cache.readQuery({ query: GET_USER_MESSAGE, variables: { token: 'mine', contactUserId: 'ion' } })!
        .userMessage.messages!,
  };
}

/** The answer of a broken service. */
const silence = { userMessageList: null, userMessage: null } as never;

const named = (login: string) => ({ contactLogin: login, contactUserId: login, avatar: null });

// The columns are the case, the contact, the message id, whether all contacts are loaded, and the
// expected order. With id 0 the message is sent at 0, before vlad's at 10, the last loaded one. So
// ana is left out while more pages may follow, and goes to the top once the list is complete.
test.each([
  ['a newer message', 'vlad', 5, false, 'vlad ion elena'],
  ['one as old as the known one', 'elena', 2, false, 'ion elena vlad'],
  ['a new contact', 'ana', 5, false, 'ana ion elena vlad'],
  ['an old talk from beyond the loaded contacts', 'ana', 0, false, 'ion elena vlad'],
  ['an old talk when all contacts are known', 'ana', 0, true, 'ana ion elena vlad'],
])('%s in the list of conversations', (_, login, id, isComplete, logins) => {
  const { cache, list, logins: now } = filledCache({ isComplete });
  moveContactToTop(cache, message(id), named(login));
  expect(now()).toBe(logins);
  expect(list().endReached).toBe(isComplete);
});

test('a removed contact disappears, and the next page can still be loaded', () => {
  const { cache, list, logins } = filledCache();
  removeContact(cache, 'elena');
  setContactBlocked(cache, 'vlad', true);
  expect(logins()).toBe('ion vlad');
  // Two contacts are left, fewer than a page. `endReached` must stay false all the same, or the
  // remaining contacts would never be requested.
  expect(list()).toMatchObject({ endReached: false, contacts: [{ isBlocked: false }, { isBlocked: true }] });
});

test('a sent message is listed once, whether the refresh or the answer came first', () => {
  const { cache, messages } = filledCache();
  addSentMessage(cache, 'ion', answer(4));
  // The second call finds id 4 among the held messages and writes nothing.
  addSentMessage(cache, 'ion', answer(4));
  expect(messages().map(({ id }) => id)).toEqual([1, 3, 4]);
  expect(messages().at(-1)).toMatchObject({
    direction: 'outgoing',
    receiverUserId: 'ion',
    isReadByContact: false,
  });
});

test('an answered offer changes in the conversation, and in the list if it is the last message', () => {
  const { cache, list, messages } = filledCache();
  answerOffer(cache, 'ion', message(3), { status: 'ACCEPTED_BID', owner: 'SELLER' });
  const accepted = { ...bid, status: 'ACCEPTED_BID', owner: 'SELLER' };
  // Message 1 has no offer and keeps its null. In the other one just the status and the owner
  // change, so the price is still 100.
  expect(messages().map((held) => held.bid)).toEqual([null, accepted]);
  expect(list().contacts![0]!.lastMessage!.bid).toEqual(accepted);

  // Message 9, sent at 90, takes the offer's place as ion's last message. The offer's time, 30, no
  // longer matches the row, so the next answer leaves it without a bid.
  moveContactToTop(cache, message(9), named('ion'));
  answerOffer(cache, 'ion', message(3), { status: 'REFUSED_BID', owner: 'SELLER' });
  expect(list().contacts![0]!.lastMessage!.bid).toBeNull();
});

test('a missing answer is no empty list', () => {
  const { cache, list, logins, messages } = filledCache();
  const contactUserId = 'ion';
  // Writing null over loaded data must keep that data: the two messages and three contacts are
  // still there afterwards.
  cache.writeQuery({ query: GET_USER_MESSAGE, variables: { token: 'mine', contactUserId }, data: silence });
  cache.writeQuery({ query: GET_USER_MESSAGE_LIST, variables: { token: 'mine' }, data: silence });
  expect(messages()).toHaveLength(2);
  expect(logins()).toBe('ion elena vlad');

  // Empties the cache. With nothing loaded before, the missing answer has to be read as null,
  // which a screen can tell from an empty list.
  cache.restore({});
  cache.writeQuery({ query: GET_USER_MESSAGE_LIST, variables: { token: 'mine' }, data: silence });
  expect(list()).toBeNull();
});

test('changes nothing that was never loaded', () => {
  const cache = new InMemoryCache({ typePolicies });
  addSentMessage(cache, 'ion', answer(4));
  moveContactToTop(cache, message(9), named('ion'));
  removeContact(cache, 'ion');
  // Even an empty conversation or list would count as loaded, so the helpers must not write
  // anything at all here.
  expect(cache.extract()).toEqual({});
});
