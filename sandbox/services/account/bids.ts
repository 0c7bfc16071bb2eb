/*
 * Handles price offers in the chat: a buyer starts one, the receiver accepts or refuses it, and
 * either side can answer with a new price. An offer is a chat message with a bid, so its state
 * lives in the stored messages. New prices are sent as new messages, while accepting or refusing
 * changes the existing one. At most one offer between two people for an advert should stay active,
 * and sendOffer keeps this rule.
 */
import type { Reply, SandboxRequest } from '../../server/types.ts';
import type { ChatBid, ChatMessage } from '../../store/accountTypes.ts';
import type { Store } from '../../store/store.ts';
import type { Account } from '../../store/types.ts';
import { contactOf, messageFor, messagesOf } from './chatMessages.ts';
import { deliver, notifySockets, refusal } from './chatSending.ts';

type Form = Record<string, string>;

const currencies: ChatBid['currency'][] = ['eur', 'usd', 'mdl'];

const badPrice: Reply = {
  status: 400,
  json: { error_message: { ro: 'Preț incorect', ru: 'Неверная цена' } },
};
const closed: Reply = {
  status: 409,
  json: { error_message: { ro: 'Oferta nu mai este activă', ru: 'Предложение больше не действует' } },
};

/**
 * A missing or unreadable price becomes NaN and fails the comparison, as do zero and negative
 * prices. "150" with "eur" gives { price: 150, currency: "eur" }; an unknown currency gives
 * undefined.
 */
const priceOf = ({ bid_price, bid_currency }: Form) => {
  const price = Number(bid_price);
  const currency = currencies.find((known) => known === bid_currency);
  return price > 0 && currency ? { price, currency } : undefined;
};

/**
 * Anyone but the advert's owner counts as the buyer.
 */
const sideOf = (accountId: string, { ad_owner_id }: ChatBid) =>
  accountId === ad_owner_id ? 'SELLER' : 'BUYER';

/** Sends an offer. It closes earlier offers of the same buyer and seller for the advert. */
const sendOffer = (
  store: Store,
  account: Account,
  receiverId: string,
  bid: ChatBid,
  { origin }: SandboxRequest,
): Reply => {
  // This has to run before the new message is delivered. The new bid has the same advert id, so
  // the loop would otherwise close it as well.
  for (const { bid: earlier } of messagesOf(store.state, account.id, receiverId)) {
    if (earlier?.id === bid.id) earlier.active = false;
  }
  const topic = { id: bid.id, title: bid.title };
  const message = deliver(store, { senderId: account.id, receiverId, type: 'bid', bid, topic });
  return { json: { message: messageFor(account.id, message, store.state, origin) } };
};

export const startBid = (store: Store, account: Account, request: SandboxRequest): Reply => {
  const form = request.body as Form;
  const advert = store.state.adverts[form.bid_id ?? ''];
  const price = priceOf(form);
  if (!advert)
    return {
      status: 404,
      json: { error_message: { ro: 'Anunțul nu a fost găsit', ru: 'Объявление не найдено' } },
    };
  if (!price) return badPrice;
  // A refusal returns before sendOffer runs, so earlier offers stay open when the new one isn't
  // allowed.
  return (
    refusal(store, account, advert.ownerId) ??
    sendOffer(
      store,
      account,
      advert.ownerId,
      {
        id: advert.id,
        status: 'STARTED_BID',
        owner: 'BUYER',
        title: form.bid_title ?? '',
        ...price,
        active: true,
        root_category_id: form.root_category_id ?? '',
        subcategory_id: form.subcategory_id ?? String(advert.subcategoryId),
        ad_owner_id: advert.ownerId,
      },
      request,
    )
  );
};

/** The reply to an offer has to name the other side as its receiver. */
const isMisaddressed = (account: Account, message: ChatMessage, { receiver_user_id }: Form) =>
  receiver_user_id !== contactOf(account.id, message);

const misaddressed: Reply = {
  status: 400,
  json: { error_message: { ro: 'Destinatar greșit', ru: 'Неверный получатель' } },
};

type Offer = ChatMessage & { bid: ChatBid };

/**
 * Searches only this account's messages, so an id from someone else's conversation finds nothing.
 * A closed offer, a plain message and an unknown id all give undefined.
 */
const offerOf = ({ state }: Store, account: Account, { message_id }: Form): Offer | undefined => {
  const message = messagesOf(state, account.id).find(({ id }) => id === Number(message_id));
  return message?.bid?.active ? (message as Offer) : undefined;
};

/** Only the receiver of an open offer can accept or refuse it. */
export const answerBid =
  (status: 'ACCEPTED_BID' | 'REFUSED_BID') =>
  (store: Store, account: Account, { body }: SandboxRequest): Reply => {
    const message = offerOf(store, account, body as Form);
    // A refused offer is still active, so the status has to be checked too: it can't be accepted
    // or refused a second time.
    if (message?.bid.status !== 'STARTED_BID' || message.senderId === account.id) return closed;
    if (isMisaddressed(account, message, body as Form)) return misaddressed;
    // Changes the stored bid in place. Accepting ends the bargaining, but a refused offer stays
    // active so that rebid can still find it and propose another price.
    Object.assign(message.bid, {
      status,
      owner: sideOf(account.id, message.bid),
      active: status === 'REFUSED_BID',
    });
    // The sender of the offer is told by an event named after the status, such as "accepted_bid".
    notifySockets(store, message.senderId, status.toLowerCase());
    return { json: { message: 'ok' } };
  };

/**
 * Unlike answerBid it checks neither the status nor the sender, so a refused offer or one's own
 * can get a new price. An accepted one is inactive and gives 409.
 */
export const rebid = (store: Store, account: Account, request: SandboxRequest): Reply => {
  const form = request.body as Form;
  const message = offerOf(store, account, form);
  const price = priceOf(form);
  if (!message) return closed;
  if (isMisaddressed(account, message, form)) return misaddressed;
  if (!price) return badPrice;
  const receiverId = contactOf(account.id, message);
  // A copy keeps the old message's price. If 100 is answered with 80, the first message still
  // shows 100 and becomes inactive, and a new active message shows 80.
  const bid: ChatBid = {
    ...message.bid,
    ...price,
    status: 'STARTED_BID',
    owner: sideOf(account.id, message.bid),
    active: true,
  };
  return refusal(store, account, receiverId) ?? sendOffer(store, account, receiverId, bid, request);
};
