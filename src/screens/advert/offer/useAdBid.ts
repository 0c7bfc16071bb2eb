/*
 * Holds the state and the requests behind offering a price for one advert. A submitted price gets
 * a key; an equal pending offer is reused, and a different one waits for its turn and goes through
 * `sendOfferOnce`, which calls `send` and, after a doubtful failure, `hasArrived`. Offers that
 * have arrived go into a session variable, from which `sentOffer` is read. The pending offers are
 * shared by all uses of the hook, while the queue in `last` belongs to one mounted instance.
 */
import { useApolloClient, useMutation, useReactiveVar } from '@apollo/client';
import { useRef, useState } from 'react';
import { requireSignIn } from '@/account/requireSignIn';
import type { OfferCurrency } from '@/adverts/offers/PriceUnitSwitcher';
import type { SuggestedPrice } from '@/adverts/offers/useBidModalContent';
import { AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { finishAnalyticsEventForAdServices, startAnalyticsEventForAdServices } from '@/analytics/funnels';
import { START_CHAT_BID } from '@/api/rest/bids';
import type { ChatMessage } from '@/api/rest/chat';
import { readNewestMessages } from '@/chat/readNewestMessages';
import { useChatListUpdater } from '@/chat/useChatListUpdater';
import { advertAddress } from '@/config/advertAddress';
import { avatarUri } from '@/config/pictures';
import { useOneRequest } from '@/hooks/useOneRequest';
import { useAuth } from '@/platform/account/auth';
import { sameUserCheck } from '@/platform/account/session';
import { patch } from '@/state/change';
import { sessionVar } from '@/state/scopedVars';
import type { AdvertPageData } from '../data/useAdViewData';
import { sendOfferOnce } from './sendOfferOnce';

export type BidAdvert = Pick<
  AdvertPageData,
  'id' | 'title' | 'avatar' | 'contactUserId' | 'categoryId' | 'subcategoryId' | 'currency'
>;

/**
 * A sign without an entry here falls back to `mdl` in `adCurrency`.
 */
const currencies: { [sign: string]: OfferCurrency | undefined } = { '€': 'eur', $: 'usd', MDL: 'mdl' };

/** How many milliseconds a phone's clock may differ from the server's. */
const CLOCK_TOLERANCE = 24 * 3600 * 1000;

/** The last offer that has arrived, by the advert's id. */
const sentOffersVar = sessionVar<Readonly<Record<string, SuggestedPrice | undefined>>>({});

/** Pending offers, by their key. */
const pendingOffers = new Map<string, Promise<boolean>>();

/** Offers the seller a price. This begins a conversation, in which the seller answers. */
export function useAdBid({
  id,
  title,
  avatar,
  contactUserId,
  categoryId,
  subcategoryId,
  currency,
}: BidAdvert) {
  const { currentUser } = useAuth();
  const { updateChatList } = useChatListUpdater();
  const [modalVisibility, setModalVisibility] = useState(false);
  const [startBid] = useMutation(START_CHAT_BID);
  const client = useApolloClient();
  const { run, isRunning } = useOneRequest();
  // The tail of this instance's queue: the offer submitted last. Nothing is rendered from it, so a
  // ref is enough.
  const last = useRef<Promise<unknown>>(undefined);
  const token = currentUser?.token ?? '';

  // the analytics would add "single" or "multiaction", which means nothing for an offer
  const subject = { ad_id: id, type: undefined };

  const openOffer = () => {
    setModalVisibility(true);
    startAnalyticsEventForAdServices(AnalyticsEventsEnum.BARGAINING, [
      {
        ...subject,
        category: categoryId,
        subcategory: subcategoryId,
        user_type: 'customer',
        action: AnalyticsActionsEnum.START,
      },
    ]);
  };

  const hasArrived = async ({ amount, currency: bidCurrency }: SuggestedPrice, sentAfter: number) => {
    // The bid must match in advert, price and currency, and be active or accepted; one in another
    // state doesn't prove that this offer has arrived. Both prices go through `Number`, so the
    // string `100.00` equals the number 100.
    const isThisOffer = ({ direction, bid }: ChatMessage) =>
      direction === 'outgoing' &&
      bid?.id === id &&
      (bid.active || bid.status === 'ACCEPTED_BID') &&
      Number(bid.price) === Number(amount) &&
      bid.currency === bidCurrency;
    // `sentAt` is in seconds and `sentAfter` in milliseconds. With `sentAfter` at
    // 1,700,000,000,000, a message is too old if its `sentAt` is below 1,699,913,600, which is a
    // day earlier.
    const isTooOld = ({ sentAt }: ChatMessage) => sentAt * 1000 < sentAfter - CLOCK_TOLERANCE;
    const messages = await readNewestMessages(
      { client, token, contactUserId },
      (message) => isThisOffer(message) || isTooOld(message),
    );
    // The condition above also accepts a message that is merely too old, so the result has to be
    // searched for the offer itself.
    return messages.some(isThisOffer);
  };

  const send = async ({ amount, currency: bidCurrency }: SuggestedPrice) => {
    const { data } = await startBid({
      variables: {
        input: {
          token,
          receiver_user_id: contactUserId,
          ad_owner_id: contactUserId,
          bid_id: id,
          bid_title: title,
          root_category_id: String(categoryId ?? ''),
          subcategory_id: String(subcategoryId ?? ''),
          bid_status: 'STARTED_BID',
          bid_owner: 'BUYER',
          bid_price: amount,
          bid_currency: bidCurrency,
          bid_url: advertAddress(id),
        },
      },
      // An answer without a message leaves the chat list as it is. The seller is the receiver of
      // this message, so the contact's login and id are taken from its receiver fields.
      update: (_, answer) => {
        const message = answer.data?.startBid?.message;
        if (!message) return;
        updateChatList(message, {
          avatar: avatarUri(avatar),
          contactLogin: message.receiverLogin,
          contactUserId: message.receiverUserId,
        });
      },
    });
    // If this is undefined, `sendOfferOnce` treats the sending as failed, even though the request
    // itself succeeded.
    return data?.startBid?.message;
  };

  /** Sends one offer at a time. Resolves to whether it has arrived. */
  const sendInTurn = async (key: string, price: SuggestedPrice) => {
    // Taken before the wait, so that an offer still queued when the account changes is not sent
    // for the next user.
    const isSameUser = sameUserCheck();
    // This reads the previous offer, because `onPressSubmit` replaces `last.current` only after
    // this call has returned its promise. Even without a previous offer the `await` postpones the
    // rest, so the key is deleted after `onPressSubmit` has set it, not before.
    await last.current;
    const outcome =
      isSameUser() &&
      (await run(() =>
        sendOfferOnce({ key, send: () => send(price), find: (sentAfter) => hasArrived(price, sentAfter) }),
      ));
    pendingOffers.delete(key);
    if (outcome) patch(sentOffersVar, { [id]: price });
    return !!outcome;
  };

  const onPressSubmit = (price: SuggestedPrice) => {
    setModalVisibility(false);
    // User 7 offering 100 eur for advert `a1` gets the key `7,a1,100,eur`. Another amount or
    // currency makes another key, and so a separate offer that waits in the queue.
    const key = [currentUser?.id, id, price.amount, price.currency].join();
    // a second press while the first is pending must not send the offer twice
    const sending = pendingOffers.get(key) ?? sendInTurn(key, price);
    pendingOffers.set(key, sending);
    last.current = sending;
    // Reported when the price is submitted, before it is known whether the offer arrives.
    finishAnalyticsEventForAdServices(AnalyticsEventsEnum.BARGAINING, [
      { ...subject, action: AnalyticsActionsEnum.SUGGEST_PRICE },
    ]);
    return sending;
  };

  return {
    adCurrency: currencies[currency] ?? 'mdl',
    sentOffer: useReactiveVar(sentOffersVar)[id],
    isSending: isRunning,
    modalVisibility,
    setModalVisibility,
    onPressBurgain: () => requireSignIn(openOffer),
    onPressSubmit,
  };
}
