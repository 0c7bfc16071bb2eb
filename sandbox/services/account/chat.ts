/*
 * Answers the chat's requests: conversations, messages, search, read marks, typing, the blacklist
 * and offers. The table at the end links routes to functions that receive a signed-in account, and
 * one wrapper checks the sign-in for all of them. Reads go through messagesOf, which gives the
 * messages that belong to the account, optionally with one contact. Several reads and read marks
 * rely on ids that grow with time. Changes are made directly in the shared store, and those that
 * concern the other person are also announced to that person's sockets.
 */
import { hash } from '../../seed/random.ts';
import type { Reply, SandboxRequest } from '../../server/types.ts';
import type { Store } from '../../store/store.ts';
import type { Account } from '../../store/types.ts';
import { signedInAccount, unauthorized } from './access.ts';
import { answerBid, rebid, startBid } from './bids.ts';
import { avatarAddress, channelOf, contactOf, isBlocked, messageFor, messagesOf } from './chatMessages.ts';
import { deliver, isRepeated, notifySockets, refusal } from './chatSending.ts';

/**
 * The account is the one that sent the request, and the params come from the route's path.
 */
type Answer = (
  store: Store,
  account: Account,
  request: SandboxRequest,
  params: Record<string, string>,
) => Reply;

/**
 * The default is used only when the parameter is absent; an empty value counts as 0.
 */
const number = (query: URLSearchParams, name: string, otherwise = 0) => Number(query.get(name) ?? otherwise);

const contacts: Answer = ({ state }, account, { query, origin }) => {
  // A Map keeps the last value set for a key. With messages in order from old to new, each contact
  // is left with the newest one.
  const last = new Map(
    messagesOf(state, account.id).map((message) => [contactOf(account.id, message), message]),
  );
  const skip = number(query, 'skip');
  return {
    json: {
      contacts: [...last]
        .sort(([, a], [, b]) => b.id - a.id)
        .slice(skip, skip + number(query, 'limit', 20))
        .map(([contactId, message]) => {
          // The account may be missing from the store; the conversation is still listed, without a
          // login.
          const contact = state.accounts[contactId];
          return {
            id: channelOf(message),
            channel_id: channelOf(message),
            is_online: hash(contactId) < 0.4,
            is_blocked: isBlocked(state, account.id, contactId),
            contact_login: contact?.login,
            avatar: avatarAddress(origin, contact?.avatar),
            contact_user_id: contactId,
            last_message: messageFor(account.id, message, state, origin),
          };
        }),
    },
  };
};

const messages: Answer = ({ state }, account, { query, origin }) => {
  const all = messagesOf(state, account.id, query.get('contact_user_id') ?? '');
  const limit = number(query, 'limit', 20);
  // A missing id becomes 0, which means "not given". If several are sent, before wins over after,
  // and after over around.
  const [before, after, around] = ['before', 'after', 'around'].map((side) =>
    number(query, `${side}_msg_id`),
  );
  // Take ids 1 to 10. before=6 with limit=3 gives 3, 4, 5 and after=6 gives 7, 8, 9: in both cases
  // the messages nearest to the given one. Without any id the page holds the newest messages.
  const page = () => {
    if (before) return all.filter(({ id }) => id < before).slice(-limit);
    if (after) return all.filter(({ id }) => id > after).slice(0, limit);
    if (!around) return all.slice(-limit);
    // Puts the wanted message near the middle. With ids 1 to 10, around=6 and limit=4, its index 5
    // less 2 gives 3, so the page is 4, 5, 6, 7.
    const start = all.findIndex(({ id }) => id >= around) - Math.floor(limit / 2);
    // Near the beginning the start would be negative, and slice would count it from the end. It is
    // raised to 0, and the page keeps its full length.
    return all.slice(Math.max(0, start), Math.max(0, start) + limit);
  };
  return { json: { messages: page().map((message) => messageFor(account.id, message, state, origin)) } };
};

const search: Answer = ({ state }, account, { query, origin }) => {
  const wanted = (query.get('query') ?? '').trim().toLowerCase();
  // Every text includes the empty text, so a blank query has to be caught here or it would return
  // all messages. The filter also makes a new array, which can be reversed below without touching
  // the store.
  const hits = wanted
    ? messagesOf(state, account.id).filter(({ text }) => text.toLowerCase().includes(wanted))
    : [];
  return {
    json: {
      messages: hits
        .reverse()
        .slice(0, number(query, 'limit', 20))
        .map((message) => {
          const contactId = contactOf(account.id, message);
          return {
            ...messageFor(account.id, message, state, origin),
            avatar: avatarAddress(origin, state.accounts[contactId]?.avatar),
            contact_user_id: contactId,
          };
        }),
    },
  };
};

/**
 * Counts only messages that were sent to this account; its own messages that the other side hasn't
 * read don't count.
 */
const unreadCounter: Answer = ({ state }, account) => ({
  json: {
    unread_counter: messagesOf(state, account.id).filter(
      ({ receiverId, read }) => receiverId === account.id && !read,
    ).length,
  },
});

const send: Answer = (store, account, { body, origin }) => {
  const {
    receiver_user_id = '',
    text = '',
    file,
    topic_id,
    topic_title = '',
  } = body as Record<string, string>;
  // Whether this sender may write to the receiver is settled first, before the content is looked
  // at.
  const refused = refusal(store, account, receiver_user_id);
  if (refused) return refused;
  if (!text.trim() && !file)
    return { status: 400, json: { error_message: { ro: 'Mesajul este gol', ru: 'Пустое сообщение' } } };
  // Only texts are checked for repeats, so the same image can be sent twice in a row.
  if (!file && isRepeated(store, account.id, receiver_user_id, text))
    return { status: 400, json: { reason: 'Duplicate message' } };

  // A message is either an image or a text: when a file is given, the text sent with it is
  // dropped.
  const message = deliver(store, {
    senderId: account.id,
    receiverId: receiver_user_id,
    type: file ? 'image' : 'text',
    text: file ? '' : text,
    file: file ?? null,
    topic: topic_id ? { id: topic_id, title: topic_title } : null,
  });
  return { json: { message: messageFor(account.id, message, store.state, origin) } };
};

const typing: Answer = (store, account, { body }, { id = '' }) => {
  // The contact is named twice, in the path and as the whole body, and the two have to agree.
  if (body !== id) return { status: 400, json: { error_message: 'The body names another contact' } };
  // The event goes to the contact and carries the id of the one who is typing.
  notifySockets(store, id, 'typing_notification', { contact_user_id: account.id });
  return { json: { success: true } };
};

const markRead: Answer = (store, account, _, { id }) => {
  // The search covers only this account's messages, so the id of a message between other people
  // gives 404.
  const last = messagesOf(store.state, account.id).find((message) => message.id === Number(id));
  if (!last) return { status: 404, json: { success: false } };
  const contactId = contactOf(account.id, last);
  for (const message of messagesOf(store.state, account.id, contactId)) {
    // Reading a message also reads the earlier ones. If 3, 5 and 8 were received and 5 is marked,
    // 3 and 5 become read and 8 stays unread. The account's own messages are left alone, since
    // only their receiver can read them.
    if (message.receiverId === account.id && message.id <= last.id) message.read = true;
  }
  notifySockets(store, contactId, 'contact_last_seen_msg_id_update');
  return { json: { success: true } };
};

const removeConversation: Answer = ({ state }, account, _, { id = '' }) => {
  // No message is deleted here. The id of the conversation's last message is noted under this
  // account and contact, in that order, so the other person's side has its own key. An empty
  // conversation gives 0.
  state.chat.removed[`${account.id}:${id}`] = messagesOf(state, account.id, id).at(-1)?.id ?? 0;
  return { json: { message: 'ok' } };
};

const blacklist: Answer = ({ state }, account, { query, origin }) => {
  const skip = number(query, 'skip');
  return {
    json: {
      blacklist: state.chat.blocked
        .filter(({ accountId }) => accountId === account.id)
        .slice(skip, skip + number(query, 'take', 20))
        .map(({ userId }) => {
          const user = state.accounts[userId];
          return { user_id: userId, login: user?.login, avatar: avatarAddress(origin, user?.avatar) };
        }),
    },
  };
};

const block: Answer = (store, account, { body }) => {
  const { user_id: userId = '' } = body as Record<string, string>;
  const { accounts, chat } = store.state;
  // An unknown user can't be blocked, and neither can the account itself.
  if (!accounts[userId] || userId === account.id) return { status: 404, json: { success: false } };
  // Blocking again adds no second row. New rows go to the front, so the blacklist shows the latest
  // first.
  if (!isBlocked(store.state, account.id, userId)) chat.blocked.unshift({ accountId: account.id, userId });
  notifySockets(store, userId, 'contact_blocked');
  return { json: { success: true } };
};

const unblock: Answer = (store, account, _, { id = '' }) => {
  const { chat } = store.state;
  // A row is removed only if both ids match, so blocks by other accounts, or of other users, stay.
  // Unblocking someone who isn't blocked changes nothing and still succeeds.
  chat.blocked = chat.blocked.filter(({ accountId, userId }) => accountId !== account.id || userId !== id);
  notifySockets(store, id, 'contact_unblocked');
  return { json: { success: true } };
};

/**
 * The keys are short: the wrapper below puts "/chat/ajax" after the method, so "GET /contacts" is
 * served as "GET /chat/ajax/contacts". A new route added here gets the sign-in check with it.
 */
const table: Record<string, Answer> = {
  'GET /contacts': contacts,
  'DELETE /contacts/:id': removeConversation,
  'POST /contacts/:id/typing': typing,
  'GET /messages': messages,
  'POST /messages': send,
  'GET /messages/search': search,
  'POST /messages/:id/read': markRead,
  'GET /unread_counter': unreadCounter,
  'GET /blacklist': blacklist,
  'POST /blacklist': block,
  'DELETE /blacklist/:id': unblock,
  'POST /start_bid': startBid,
  'POST /accept_bid': answerBid('ACCEPTED_BID'),
  'POST /refuse_bid': answerBid('REFUSED_BID'),
  'POST /rebid': rebid,
};

/** All these routes need a sign-in. */
export const chatRoutes = Object.fromEntries(
  Object.entries(table).map(([route, answer]) => [
    route.replace(' ', ' /chat/ajax'),
    ({
      store,
      request,
      params,
    }: {
      store: Store;
      request: SandboxRequest;
      params: Record<string, string>;
    }) => {
      // The account is looked up anew for each request. Without one the answer never runs, so a
      // request without a valid token can't change the store here.
      const account = signedInAccount(store, request);
      return account ? answer(store, account, request, params) : unauthorized;
    },
  ]),
);
