import type { FieldFunctionOptions, StoreObject, TypePolicies } from '@apollo/client';
import { adViewsLocalStorage } from '@/state/adViews';
import { inChunks } from './inChunks';
import {
  appendNextPage,
  mergeBlockedUsers,
  mergeBoosterChunks,
  mergeByOffset,
  mergeChatContacts,
  mergeChatMessages,
  mergeNotifications,
  mergeRestFavorites,
  mergeRestOwnAds,
  mergeWalletTransactions,
  replaceAs,
} from './merges';

type Args = FieldFunctionOptions['args'];

/** One stored entry for each text, "subscriptions:TYPE_SEARCH". Screens patch entries by these names. */
const entryFor =
  (textOf: (input: NonNullable<Args>) => string) =>
  (args: Args, { fieldName }: { fieldName: string }) => {
    const text = textOf(args?.input ?? {});
    return text ? `${fieldName}:${text}` : fieldName;
  };

/** A promoted copy of an advert is an entry of its own. */
export const adListItemId = (id: unknown, isBooster: boolean) =>
  `AdListItem:${JSON.stringify({ id, isBooster })}`;

/** An author may have written about several sellers. */
export const reviewId = (authorId: unknown, topicId: unknown) => `Reviews_Review:${authorId}-${topicId}`;

const viewedInGroup = (group: object) => ('ads' in group && Array.isArray(group.ads) ? group.ads.length : 0);

const insideItsHolder = { keyFields: false, merge: false } as const;

/** A smaller selection of the same thing must not take away what others show of it: they would ask for it again. */
const addTo =
  (name: 'id' | 'status' | 'translated') => (stored: StoreObject | undefined, incoming: StoreObject) =>
    stored?.[name] === incoming[name] ? { ...stored, ...incoming } : incoming;

export const typePolicies: TypePolicies = {
  Advert: { merge: true },
  AdListItem: {
    keyFields: ({ id, isBooster }) => (id === undefined ? undefined : adListItemId(id, !!isBooster)),
  },
  Ad_ProductInfo: { keyFields: ({ adId, title }) => `Ad_ProductInfo:${adId}-${title}` },
  FeatureValue: {
    // the gateway may leave out a value, and the whole answer would fail for want of a key
    keyFields: ({ value }) => value !== undefined && ['id', 'value'],
    fields: { value: { read: (value = null) => value } },
  },
  Option: { keyFields: ['id'] },
  Reviews_Review: {
    // the answers to a response don't say about whom the review is
    keyFields: ({ id, topicId }) => (topicId === undefined ? undefined : reviewId(id, topicId)),
  },
  Views_AdViews: { keyFields: false, merge: true },
  I18NTr: { merge: addTo('translated') },
  Ad_Moderation: { merge: addTo('status') },
  BoosterSettings: insideItsHolder,
  // marks the promoted rows of the home list
  Booster: insideItsHolder,
  AnimationSettings: insideItsHolder,
  AnimationAndFrameSettings: insideItsHolder,
  LabelSettings: insideItsHolder,
  FrameSettings: insideItsHolder,
  Category: { keyFields: false, merge: addTo('id') },
  Structure_BundlePackagePublic: insideItsHolder,
  // its id is a product's, the same for every advert
  Ad_SelectedProduct: insideItsHolder,
  // their options depend on what was asked for: a category, a region, a typed text
  Feature: insideItsHolder,
  Ad_FormFeature: insideItsHolder,
  // what they count depends on the searched words
  Ads_CategoryWithCounters: insideItsHolder,
  Ads_SubcategoryWithCounters: insideItsHolder,

  Ads_CabinetResponse: { fields: { ads: { read: inChunks } } },
  Favorites_ListResponse: { fields: { favorites: { read: inChunks } } },

  Query: {
    fields: {
      cabinetAds: { keyArgs: entryFor(({ tab }) => tab), merge: appendNextPage('ads') },
      ownEvents: { keyArgs: entryFor(({ adId }) => adId || 'all'), merge: appendNextPage('events') },
      ownSearchQueries: { keyArgs: false, merge: appendNextPage('searchQueries') },
      subscriptions: {
        keyArgs: entryFor(({ types }) => [types ?? []].flat().join()),
        merge: appendNextPage('subscriptions'),
      },
      favorites: {
        keyArgs: entryFor(({ subCategoryId, query }) =>
          // the text may look like a subcategory's id
          subCategoryId || query ? `${subCategoryId ?? ''}:${query ?? ''}` : '',
        ),
        merge: appendNextPage('favorites'),
      },
      userViews: { keyArgs: false, merge: appendNextPage('viewedAds', viewedInGroup) },

      userMessageList: { keyArgs: false, merge: mergeChatContacts },
      userMessage: { keyArgs: ['contact_user_id'], merge: mergeChatMessages },
      notificationsResponse: { keyArgs: false, merge: mergeNotifications },
      unreadNotificationsCount: { merge: true },
      walletTransactionsResponse: { keyArgs: ['type', 'lang'], merge: mergeWalletTransactions },
      userHistorySearch: { keyArgs: false, merge: replaceAs('HistorySearch') },
      userSubscription: { keyArgs: false, merge: replaceAs('Subscriptions') },
      userSubscriptions: { merge: true },
      userFavoritesResponse: { keyArgs: ['subcategory_id', 'query'], merge: mergeRestFavorites },
      userOwnAdsResponse: { keyArgs: ['args'], merge: mergeRestOwnAds },
      getBlockedUsers: { keyArgs: false, merge: mergeBlockedUsers },
      boostersResponse: { keyArgs: ['index', 'subcategory_url', 'placement'], merge: mergeBoosterChunks },
      groupSubcategoriesResponse: { keyArgs: ['categoryUrl', 'lang', 'marketplace'], merge: false },
      contents: { keyArgs: false, merge: mergeByOffset },

      // computed from the app's own state, and read again whenever that changes
      adViewsLocal: (_, { args }) => adViewsLocalStorage().find(({ adId }) => adId === args?.id)?.total || 1,
    },
  },
};
