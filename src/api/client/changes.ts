import { ApolloLink, Observable } from '@apollo/client';
import { resendPendingQueries } from './pendingQueries';
import { rootFieldsOf } from './rootFields';

const savedAdverts = ['favorites', 'userFavoritesResponse'] as const;
const subscriptions = [
  'subscriptions',
  'subscriptionExists',
  'userSubscriptions',
  'userSubscription',
] as const;
const reviews = ['reviewsTopic', 'reviewsList'] as const;
const conversations = ['userMessageList', 'unreadMessagesCount'] as const;
/** All fields that show the wallet's balance. */
const wallet = [
  'walletResponse',
  'walletBalance',
  'walletTransactionsResponse',
  'getAdProductSettings',
  'adProductInfo',
  'cadastrInfo',
  'blockAdsInfo',
] as const;
const ownAdverts = ['cabinetAds', 'ownEvents', 'advert', 'getAdsByIds'] as const;
const paidServices = [...ownAdverts, 'getBoostersSettings', ...wallet] as const;

/**
 * The query root fields that each operation outdates. All mutations are listed, also those that change nothing a screen
 * shows: a test finds missing ones.
 */
export const changes = {
  UpsertFavorite: savedAdverts,
  DeleteFavorites: savedAdverts,
  addAdToFavorites: savedAdverts,
  DeleteAdFromFavorites: savedAdverts,

  UpsertSubscription: subscriptions,
  UpdateSubscriptions: subscriptions,
  DeleteSubscription: subscriptions,
  DeleteSubscriptions: subscriptions,
  CreateNewSubscription: subscriptions,
  ChangeSubscriptionStatus: subscriptions,
  DeleteUserSubscription: subscriptions,

  ViewedAd: ['userViews'],
  deleteViews: ['userViews'],
  GetAds: ['ownSearchQueries'],
  clearOwnSearchQueries: ['ownSearchQueries'],

  UpsertReview: reviews,
  DeleteReview: reviews,
  UpsertResponse: reviews,
  DeleteResponse: reviews,
  InsertReaction: reviews,
  UpdateUserPolicy: ['reviewsTopic'],

  UpsertAd: ownAdverts,
  UpsertDraftAd: ownAdverts,
  HideAds: ownAdverts,
  ShowAds: ownAdverts,
  DeleteAds: ownAdverts,

  PublishAd: paidServices,
  RepublishAd: paidServices,
  RepublishAds: paidServices,
  PayPackage: paidServices,
  StartPackage: paidServices,
  StopPackage: paidServices,
  StartAutoRepublishAds: paidServices,
  StopAutoRepublishAds: paidServices,
  BuyAdProduct: paidServices,
  StopAdProduct: paidServices,
  updateAdProduct: paidServices,
  deleteAdProduct: paidServices,
  UpsertBoosters: paidServices,
  StopBoosters: paidServices,
  BuyCadastrReport: wallet,
  BuyBlockAdsStatus: wallet,
  removeBlockAdsStatus: wallet,
  deleteCardToken: ['getPaymentTokens'],

  SendUserMessage: conversations,
  setMessageReaded: conversations,
  removeUserMessage: conversations,
  BlockUserMessage: ['getBlockedUsers', ...conversations],
  UnblockUserMessage: ['getBlockedUsers', ...conversations],
  StartChatBid: conversations,
  AcceptBid: conversations,
  RefuseBid: conversations,
  RebidBid: conversations,
  SendTypingNotification: [],

  GetNotificationsList: ['unreadNotificationsCount'],
  UpsertProfile: ['ownProfile', 'profile'],
  deleteAccount: ['deletionAccountRequest'],
  LinkViberOut: [],
  AddComplaint: [],
  AdComplain: ['canComplainRes'],

  AdPremoderate: [],
  UpsertView: [],
  UpsertViewCategory: [],
  RegisterBoosterImpression: [],
  RegisterBoosterClick: [],
  RegisterRecommendationsImpression: [],
  RegisterRecommendationsClick: [],
  boosterRegisterImpression: [],
  registerClick: [],
} as const satisfies Record<string, readonly string[]>;

type Operation = keyof typeof changes;
/** New notifications arrive without an operation of the app. */
export type QueryField = (typeof changes)[Operation][number] | 'notificationsResponse';

export const outdatedBy = (operationName: string): readonly QueryField[] =>
  changes[operationName as Operation] ?? [];

const latest = new Map<string, number>();
let count = 0;

const recordChange = (fields: readonly string[]) => {
  count += 1;
  for (const field of fields) latest.set(field, count);
};

/** A timestamp for `hasChangedSince`. */
export const currentMoment = () => count;

/** Whether an answer that was requested at that moment is outdated. */
export const hasChangedSince = (field: string, moment: number) => (latest.get(field) ?? 0) > moment;

const listeners = new Set<() => void>();

/** Runs the listener after each change. Returns a function that removes it. */
export const onChange = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/**
 * Marks the answers to these fields as outdated, after an operation or an event from outside. Pending queries for them
 * are sent again: their answers may still show the old state.
 */
export const outdate = (fields: readonly QueryField[]) => {
  recordChange(fields);
  const outdated = new Set<string>(fields);
  resendPendingQueries(({ query }) => rootFieldsOf(query).some(({ name }) => outdated.has(name.value)));
  for (const listener of listeners) listener();
};

/** Applies the table to each operation, also to a failed one: it may have worked. */
export const changesLink = new ApolloLink((operation, forward) => {
  const fields = outdatedBy(operation.operationName);
  if (!fields.length) return forward(operation);

  recordChange(fields);
  return new Observable((observer) =>
    forward(operation).subscribe({
      next: (answer) => {
        outdate(fields);
        observer.next(answer);
      },
      error: (error) => {
        outdate(fields);
        observer.error(error);
      },
      complete: () => observer.complete(),
    }),
  );
});
