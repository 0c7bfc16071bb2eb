/** @jest-environment node */
import type { ApolloError } from '@apollo/client';
import { type Person, type Sandbox, startSandbox } from '@/api/testing/sandbox';
import { GetOwnFavoritesDocument, type GetOwnFavoritesQuery } from '@/graphql/generated';
import {
  GET_USER_ACCOUNT_DELETION_STATUS,
  LINK_VIBER_BOT,
  SEND_DELETE_ACCOUNT_REQUEST,
} from './accountRequests';
import { BUY_BLOCK_ADS_STATUS, GET_BLOCK_ADS_INFO, REMOVE_BLOCK_ADS_STATUS } from './adFree';
import { DELETE_AD_PRODUCT, GET_AD_PRODUCT_SETTINGS_INFO, UPDATE_AD_PRODUCT } from './adProduct';
import { GET_AD } from './ads';
import { ACCEPT_BID, REBID_BID, REFUSE_BID, START_CHAT_BID } from './bids';
import { BOOSTER_REGISTER_CLICK, BOOSTER_REGISTER_IMPRESSION } from './boosterMutations';
import { GET_BOOSTERS_ADS } from './boosters';
import { BUY_CADASTR_REPORT, GET_CADASTR_INFO_PDF } from './cadastre';
import {
  GET_BLOCKED_USERS,
  GET_UNREAD_MESSAGES_COUNT,
  GET_USER_MESSAGE,
  GET_USER_MESSAGE_LIST,
} from './chat';
import {
  BLOCK_USER_MESSAGE,
  REMOVE_USER_CHAT,
  SEND_TYPING_NOTIFICATION,
  SEND_USER_MESSAGE,
  SET_MESSAGE_READED,
  UNBLOCK_USER_MESSAGE,
} from './chatActions';
import { GET_COMPANY } from './companies';
import { CAN_COMPLAIN_ON_AD, COMPLAIN_ON_AD } from './complaints';
import { ADD_AD_TO_FAVORITES, REMOVE_ADS_FROM_FAVORITES } from './favorites';
import { GET_USER_OWN_ADS } from './ownAds';
import {
  CHANGE_SUBSCRIPTION_STATUS,
  CREATE_NEW_SUBSCRIPTION,
  DELETE_USER_SUBSCRIPTION,
  SubscriptionTypes,
} from './subscriptions';
import { DELETE_USER_CREDIT_CARD, GET_USER_CARDS, GET_USER_WALLET_BALANCE } from './wallet';

jest.mock('@/platform/account/auth');
jest.mock('@/platform/cookies');
// The factory supplies both functions itself, so Jest does not load the real reporter. The two
// modules above it have no factory and get a manual or automatic mock.
jest.mock('@/platform/errorReporter', () => ({ captureException: jest.fn(), captureMessage: jest.fn() }));

const COMPANY = 'c0a70000-0000-4000-8000-000000000003';
/**
 * Third argument of run for the documents of the account service. The REST documents are run
 * without it.
 */
const onAccount = { host: 'zidaveza' };

/**
 * One sandbox serves all tests here, so messages, purchases and subscriptions made by one test are
 * still there for the next. The signed-in user is shared as well: run takes no person, which is
 * why the tests sign in again whenever somebody else has to act.
 */
let sandbox: Sandbox;
let run: Sandbox['run'];
beforeAll(async () => {
  sandbox = await startSandbox();
  run = sandbox.run;
});
afterAll(() => sandbox.stop());

/**
 * Turns a failed request into the body of the server's answer, so that a test can compare it. A
 * request that succeeds gives 'no refusal', which makes the comparison fail instead of letting the
 * test pass. The body is read from networkError, so an error that has only GraphQL errors does not
 * fit this helper.
 */
const refusal = (request: Promise<unknown>) =>
  request.then(
    () => 'no refusal',
    (error: ApolloError) => (error.networkError as { result?: unknown }).result,
  );

/** An advert of another user, with its owner. */
const advertOf = async (login: string) => {
  // The owner stays signed in afterwards, so a test that acts as somebody else has to sign that
  // user in next. Without variables the query asks for page 1 with 10 adverts, and one of these
  // has to be public; otherwise find gives undefined and the helper throws.
  const owner = await sandbox.signIn(login);
  const { userOwnAdsResponse } = await run(GET_USER_OWN_ADS, {});
  return { owner, id: userOwnAdsResponse.ads!.find(({ state }) => state === 'public')!.id };
};

describe('chat', () => {
  const say = (from: Person, to: Person, text: string) =>
    run(SEND_USER_MESSAGE, { input: { token: from.token, receiver_user_id: to.id, text, lang: 'ro' } });
  // The conversation as the given person sees it, with the newest message last; the tests rely on
  // that order.
  const conversation = async (person: Person, contact: Person) =>
    (await run(GET_USER_MESSAGE, { token: person.token, contactUserId: contact.id })).userMessage.messages!;

  test('a message arrives unread, and is read once its receiver has seen it', async () => {
    const elena = await sandbox.signIn('elena');
    const ana = await sandbox.signIn('ana');
    const { message } = (await say(ana, elena, 'Salut <3')).sendUserMessage;
    // The text comes back with its less-than sign escaped as an HTML entity, so the sent and the
    // stored text differ.
    expect(message).toMatchObject({ text: 'Salut &lt;3', receiverLogin: 'elena', customLocalLoading: null });
    expect(await refusal(say(ana, elena, 'Salut <3'))).toEqual({ reason: 'Duplicate message' });

    await sandbox.signIn('elena');
    const unread = async () =>
      (await run(GET_UNREAD_MESSAGES_COUNT, elena)).unreadMessagesCount.unreadCounter!;
    // Compared as a difference, because elena can have other unread messages in the sandbox.
    const before = await unread();
    await run(SET_MESSAGE_READED, { messageId: message!.id, input: { token: elena.token } });
    expect(await unread()).toBe(before - 1);
    expect((await conversation(elena, ana)).at(-1)).toMatchObject({ direction: 'incoming', isRead: true });
  });

  test('a conversation can be loaded by pages in both directions', async () => {
    const irina = await sandbox.signIn('irina_b');
    const { token } = await sandbox.signIn('ana');
    // The cast is enough because conversation reads nothing but the token of its first argument.
    // The first message of the answer then serves as the fixed point for loading more.
    const [first] = await conversation({ token } as Person, irina);
    const page = { token, contactUserId: irina.id, limit: 5 };
    // The limit stands after the spread, so 20 replaces the 5 from page. The request around the
    // message below keeps the 5.
    const older = await run(GET_USER_MESSAGE, { ...page, limit: 20, beforeMsgId: first!.id });
    expect(older.userMessage.messages).toHaveLength(40);

    const around = await run(GET_USER_MESSAGE, { ...page, aroundMsgId: first!.id });
    expect(around.userMessage.messages!.map(({ id }) => id)).toContain(first!.id);
  });

  test('users without a confirmed phone and blocked users cannot send messages', async () => {
    const ana = await sandbox.signIn('ana');
    const vlad = await sandbox.signIn('vlad');
    expect(await refusal(say(vlad, ana, 'Salut'))).toEqual({ reason: 'Without verified phone number' });

    // From here on the two sides alternate: ion blocks, ana tries to write, ion unblocks. Each
    // step needs its own sign-in, since the block belongs to the user who set it.
    const ion = await sandbox.signIn('ion');
    await run(BLOCK_USER_MESSAGE, { input: { user_id: ana.id } });
    expect((await run(GET_BLOCKED_USERS, ion)).getBlockedUsers.blacklist).toMatchObject([{ login: 'ana' }]);
    await sandbox.signIn('ana');
    // A blocked sender gets a message in two languages, unlike the plain reason that a user
    // without a confirmed phone gets above.
    expect(await refusal(say(ana, ion, 'Salut'))).toEqual({
      message: { ro: expect.any(String), ru: expect.any(String) },
    });

    await sandbox.signIn('ion');
    await run(UNBLOCK_USER_MESSAGE, { contactUserId: ana.id });
    // Nothing of the answer is checked; the test fails if the request is rejected.
    await run(SEND_TYPING_NOTIFICATION, { contactUserId: ana.id, input: ana.id });
    await run(REMOVE_USER_CHAT, { contactUserId: ana.id });
    const { contacts } = (await run(GET_USER_MESSAGE_LIST, ion)).userMessageList!;
    expect(contacts!.map(({ contactLogin }) => contactLogin)).not.toContain('ana');
    // An empty list would also satisfy the check above, so the list must still hold other
    // contacts.
    expect(contacts).not.toHaveLength(0);
  });

  test('an offer is refused, countered and accepted', async () => {
    const { owner, id } = await advertOf('sergiu77');
    const buyer = await sandbox.signIn('elena');
    const shared = { receiver_user_id: owner.id, root_category_id: '1', subcategory_id: '2', bid_id: id };
    const { startBid } = await run(START_CHAT_BID, {
      input: {
        ...shared,
        token: buyer.token,
        ad_owner_id: owner.id,
        bid_title: 'Canapea',
        bid_status: 'STARTED_BID',
        bid_owner: 'BUYER',
        bid_price: '100',
        bid_currency: 'eur',
        bid_url: `https://tavlo.example/${id}`,
      },
    });
    // The buyer's side of the bid, tied to the message that carries the first offer.
    const own = { ...shared, token: buyer.token, message_id: startBid.message!.msgId };
    // The seller's side of the same bid. The receiver and the token are replaced after the spread,
    // while the advert, the categories and the message stay the same.
    const offer = { ...own, receiver_user_id: buyer.id, token: owner.token };
    // The buyer made this offer and so cannot accept it; the answer has to come from the seller.
    expect(await refusal(run(ACCEPT_BID, { input: own }))).toHaveProperty('error_message');

    await sandbox.signIn('sergiu77');
    await run(REFUSE_BID, { input: offer });
    // The counter-offer is a new message with an id of its own. The buyer offered 100, the seller
    // refuses that message and asks for 150, and the buyer later accepts by replacing message_id
    // with the new id. With the old id the acceptance would point at the refused offer.
    const { message } = (await run(REBID_BID, { input: { ...offer, bid_price: '150', bid_currency: 'eur' } }))
      .rebidBid;
    // The price was sent as the text '150' and comes back as a number.
    expect(message).toMatchObject({
      id: message!.msgId,
      contactLogin: 'elena',
      bid: { owner: 'SELLER', status: 'STARTED_BID', price: 150, active: true },
    });

    await sandbox.signIn('elena');
    await run(ACCEPT_BID, { input: { ...own, message_id: message!.id } });
    // Two messages are left, in the order of the offers: the refused 100, then the accepted 150.
    // For arrays toMatchObject also compares the length, so elena and this seller must have no
    // other messages in the sandbox.
    expect((await conversation(buyer, owner)).map(({ bid }) => bid)).toMatchObject([
      { status: 'REFUSED_BID', owner: 'SELLER', active: false },
      { status: 'ACCEPTED_BID', owner: 'BUYER', active: false },
    ]);
  });
});

test('a favourite that was added over REST is also one on the gateway', async () => {
  const { id } = await advertOf('ion');
  await sandbox.signIn('elena');
  // Read with a generated GraphQL document from another host, so the list does not come from the
  // REST service that made the change. The exact comparisons below need elena to start without
  // favourites.
  const favourites = async () =>
    (await run<GetOwnFavoritesQuery, object>(GetOwnFavoritesDocument, {}, { host: 'master' })).ownFavorites
      ?.favorites;

  await run(ADD_AD_TO_FAVORITES, { id, input: { id } });
  expect(await favourites()).toEqual([id]);
  expect((await run(GET_AD, { id })).adResponse!.isFavorite).toBe(true);

  await run(REMOVE_ADS_FROM_FAVORITES, { adsIds: [id], action: 'delete' });
  expect(await favourites()).toEqual([]);
});

test('a company is followed, muted and unfollowed', async () => {
  await sandbox.signIn('elena');
  const company = async () => (await run(GET_COMPANY, { companyId: COMPANY })).companyResponse!;
  const subscriptionType = SubscriptionTypes.COMPANIES;

  await run(CREATE_NEW_SUBSCRIPTION, {
    subscriptionType,
    companyId: COMPANY,
    input: { type: subscriptionType, companyId: COMPANY },
  });
  // The id is taken out because the server assigns it; the rest shows that a new subscription
  // starts with its notifications on.
  const { subscriptionId, ...followed } = await company();
  expect(followed).toMatchObject({ isSubscribed: true, subscriptionStatus: true });

  // Muting changes the status of the subscription but keeps its id, so the same id still works for
  // the deletion.
  const subscription_id = subscriptionId!;
  await run(CHANGE_SUBSCRIPTION_STATUS, { subscription_id, input: { topbar_enabled: false } });
  expect(await company()).toMatchObject({ isSubscribed: true, subscriptionStatus: false });

  await run(DELETE_USER_SUBSCRIPTION, { subscription_id });
  expect(await company()).toMatchObject({ isSubscribed: false, subscriptionId: null });
});

test('subscriptions have a limit', async () => {
  await sandbox.signIn('maxim_s');
  const save = (query: string) =>
    run(CREATE_NEW_SUBSCRIPTION, {
      subscriptionType: SubscriptionTypes.SEARCH,
      query,
      filters: 'o_1_20=5&text=a%26b',
      input: { type: SubscriptionTypes.SEARCH },
    });
  // Saves six different searches, from 'masă 0' to 'masă 5', and each of them has to succeed.
  // Awaiting them one by one makes sure that the search after the loop is the one that goes over
  // the limit.
  for (let i = 0; i < 6; i++) await save(`masă ${i}`);

  expect(await refusal(save('scaun'))).toEqual({ error_message: 'Subscriptions amount limit is reached' });
});

test('a complaint is accepted once, and only if it is complete', async () => {
  const { id: adId } = await advertOf('ion');
  await sandbox.signIn('elena');
  const canComplain = async () =>
    (await run(CAN_COMPLAIN_ON_AD, { adId, lang: 'ro' })).canComplainRes?.canComplaint;

  // Reason 3 needs files, so an empty list is refused. The refused attempt does not count as a
  // complaint: the user may still complain afterwards, and loses that right once the complaint
  // with two files is accepted.
  expect(await refusal(run(COMPLAIN_ON_AD, { adId, reasonId: 3, files: [] }))).toHaveProperty(
    'error_message',
  );
  expect(await canComplain()).toBe(true);
  await run(COMPLAIN_ON_AD, { adId, reasonId: 3, files: ['a.jpg', 'b.jpg'] });
  expect(await canComplain()).toBe(false);
});

test('products that are bought on the site are paid from the wallet of the account service', async () => {
  const { id: adId } = await advertOf('motors');
  const cash = async () => (await run(GET_USER_WALLET_BALANCE, {}, onAccount)).walletBalance!.cash;
  const product_id = 'e2a3e6bd-d34c-4390-8412-065fd44f7c8e';
  const before = await cash();

  await run(BUY_BLOCK_ADS_STATUS);
  await run(REMOVE_BLOCK_ADS_STATUS);
  // Buying again after the cancellation revives the subscription: it is no longer cancelled, and
  // 30 days remain, not 60.
  await run(BUY_BLOCK_ADS_STATUS);
  expect((await run(GET_BLOCK_ADS_INFO, { lang: 'ro' })).blockAdsInfo!.subscription).toMatchObject({
    isActive: true,
    isCanceled: false,
    daysUntilExpire: 30,
  });

  await run(UPDATE_AD_PRODUCT, { adId, input: { duration: 3, product_id } });
  const wideCard = async () =>
    (await run(GET_AD_PRODUCT_SETTINGS_INFO, { adId, productId: product_id })).adProductInfo!.settings!
      .adProductSettings;
  expect(await wideCard()).toMatchObject({ enabled: true, duration: 3, productId: product_id });
  await run(DELETE_AD_PRODUCT, { adId, productId: product_id });
  expect(await wideCard()).toBeNull();

  const { reportId } = (await run(BUY_CADASTR_REPORT, { adId, input: { adId } })).buyCadastrReport!;
  expect((await run(GET_CADASTR_INFO_PDF, { adId, reportId: reportId! })).cadastrInfoPdf).toMatchObject({
    message: 'ok',
  });

  // The account service counts in hundredths, so a price of 49 is 4900 here. The sum is 4900 for
  // the time without ads, 3 days at 2000 for the advert's product, and 3500 for the report: 14400
  // in all. The second purchase after the cancellation costs nothing more, and deleting the
  // product pays nothing back.
  expect(before - (await cash())).toBe(4900 + 3 * 2000 + 3500);
});

test('promotion counts impressions and clicks, and refuses unknown tokens', async () => {
  const { chunks } = (
    await run(GET_BOOSTERS_ADS, { source: 'ios', placement: 'stories', size: 1, chunkSize: 1 })
  ).boostersResponse;
  // Impressions are counted by the token of the whole chunk, clicks by the token of a single
  // booster.
  const { impressionToken, boosters } = chunks![0]!;
  const seen = await run(BOOSTER_REGISTER_IMPRESSION, { input: { token: impressionToken! } });
  const pressed = await run(BOOSTER_REGISTER_CLICK, { boosterToken: boosters![0]!.token! });

  expect([seen.boosterRegisterImpression.success, pressed.pay.success]).toEqual([true, true]);
  expect(await refusal(run(BOOSTER_REGISTER_CLICK, { boosterToken: 'a&b' }))).toEqual({ success: false });
});

test('the account: cards, a request to be deleted, a linked chat bot', async () => {
  const { id } = await sandbox.signIn('ana');
  const cards = async () =>
    (await run(GET_USER_CARDS, { input: { id } }, onAccount)).getPaymentTokens!.tokens!;
  // The last check compares the whole list, so ana must have exactly two cards at the start.
  const [first, second] = await cards();
  await run(DELETE_USER_CREDIT_CARD, { input: first!.id }, onAccount);
  expect(await cards()).toEqual([second]);

  await run(SEND_DELETE_ACCOUNT_REQUEST, {}, onAccount);
  const asked = { input: { accountId: id, initialRequestDate: null } };
  expect(
    (await run(GET_USER_ACCOUNT_DELETION_STATUS, asked, onAccount)).deletionAccountRequest!.accountId,
  ).toBe(id);

  // The linking request runs without the account service's context, unlike the card and deletion
  // requests above.
  const { linkViberResponse } = await run(LINK_VIBER_BOT, { input: { viber_token: 'abc', user_token: id } });
  expect(linkViberResponse.success).toBe(true);
});
