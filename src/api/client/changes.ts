import { ApolloLink, Observable } from '@apollo/client';

const savedAdverts = ['favorites', 'userFavoritesResponse'];
const subscriptions = ['subscriptions', 'subscriptionExists', 'userSubscriptions', 'userSubscription'];
const reviews = ['reviewsTopic', 'reviewsList'];
const conversations = ['userMessageList', 'unreadMessagesCount'];
const wallet = ['walletResponse', 'walletBalance', 'walletTransactionsResponse'];
const ownAdverts = ['cabinetAds', 'ownEvents', 'advert', 'getAdsByIds'];
const services = [...ownAdverts, 'getBoostersSettings', 'getAdProductSettings', 'adProductInfo'];

/**
 * Which questions each operation outdates: servers answer them otherwise from then on. A question is the name of a
 * query's root field. All that change something stand here, those as well that no screen hears of.
 */
export const outdatedBy: Readonly<Record<string, readonly string[]>> = {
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

  PublishAd: [...services, ...wallet],
  RepublishAd: [...services, ...wallet],
  RepublishAds: [...services, ...wallet],
  PayPackage: [...services, ...wallet],
  StartPackage: [...services, ...wallet],
  StopPackage: [...services, ...wallet],
  StartAutoRepublishAds: [...services, ...wallet],
  StopAutoRepublishAds: [...services, ...wallet],
  BuyAdProduct: [...services, ...wallet],
  StopAdProduct: [...services, ...wallet],
  updateAdProduct: [...services, ...wallet],
  deleteAdProduct: [...services, ...wallet],
  UpsertBoosters: [...services, ...wallet],
  StopBoosters: [...services, ...wallet],
  BuyCadastrReport: ['cadastrInfo', ...wallet],
  BuyBlockAdsStatus: ['blockAdsInfo', ...wallet],
  removeBlockAdsStatus: ['blockAdsInfo', ...wallet],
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
};

const latest = new Map<string, number>();
let count = 0;

const note = (outdated: readonly string[]) => {
  count += 1;
  for (const question of outdated) latest.set(question, count);
};

/**
 * Keeps when questions were last outdated: when the operation leaves, and when it is answered or fails, as a lost answer
 * may have changed something, too.
 */
export const changesLink = new ApolloLink((operation, forward) => {
  const outdated = outdatedBy[operation.operationName];
  if (!outdated?.length) return forward(operation);

  note(outdated);
  return new Observable((observer) =>
    forward(operation).subscribe({
      next: (answer) => {
        note(outdated);
        observer.next(answer);
      },
      error: (error) => {
        note(outdated);
        observer.error(error);
      },
      complete: () => observer.complete(),
    }),
  );
});

/** This moment, for `hasChangedSince`. */
export const currentMoment = () => count;

/**
 * Whether what was answered at that moment is outdated by now. A question is the name of the query's root field, such
 * as "favorites".
 */
export const hasChangedSince = (question: string, moment: number) => (latest.get(question) ?? 0) > moment;
