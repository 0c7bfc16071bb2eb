import { ApolloLink, type DocumentNode, Observable } from '@apollo/client';
import { getMainDefinition } from '@apollo/client/utilities';
import type { FieldNode } from 'graphql';
import { resendPendingQueries } from './pendingQueries';

const savedAdverts = ['favorites', 'userFavoritesResponse'] as const;
const subscriptions = [
  'subscriptions',
  'subscriptionExists',
  'userSubscriptions',
  'userSubscription',
] as const;
const reviews = ['reviewsTopic', 'reviewsList'] as const;
const conversations = ['userMessageList', 'unreadMessagesCount'] as const;
/** All that tells what the wallet holds. */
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
 * Which questions each operation outdates: servers answer them otherwise from then on. A question is the name of a
 * query's root field. All that change something stand here, those as well that no screen hears of.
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
/** Notifications come without any operation of the app. */
export type QueryField = (typeof changes)[Operation][number] | 'notificationsResponse';

export const outdatedBy = (operationName: string): readonly QueryField[] =>
  changes[operationName as Operation] ?? [];

const latest = new Map<string, number>();
let count = 0;

const note = (questions: readonly string[]) => {
  count += 1;
  for (const question of questions) latest.set(question, count);
};

/** This moment, for `hasChangedSince`. */
export const currentMoment = () => count;

/** Whether what was asked at that moment has another answer by now. */
export const hasChangedSince = (question: string, moment: number) => (latest.get(question) ?? 0) > moment;

const questionsOf = (query: DocumentNode) =>
  (getMainDefinition(query).selectionSet.selections as readonly FieldNode[]).map(({ name }) => name.value);

const listeners = new Set<() => void>();

/** Runs after each change, for what is in sight. Returns the way out. */
export const onChange = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/**
 * Something has changed the answers to these questions: an operation, or news from outside. What is on its way to be
 * answered leaves once more, as it would bring back how things stood.
 */
export const outdate = (questions: readonly QueryField[]) => {
  note(questions);
  const outdated = new Set<string>(questions);
  resendPendingQueries(({ query }) => questionsOf(query).some((question) => outdated.has(question)));
  for (const listener of listeners) listener();
};

/** Reads the table for each operation. A lost answer may have changed something, too. */
export const changesLink = new ApolloLink((operation, forward) => {
  const questions = outdatedBy(operation.operationName);
  if (!questions.length) return forward(operation);

  note(questions);
  return new Observable((observer) =>
    forward(operation).subscribe({
      next: (answer) => {
        outdate(questions);
        observer.next(answer);
      },
      error: (error) => {
        outdate(questions);
        observer.error(error);
      },
      complete: () => observer.complete(),
    }),
  );
});
