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

/** One cache entry for each text, as "subscriptions:TYPE_SEARCH". Screens update entries by these names. */
const entryFor =
  (textOf: (input: NonNullable<Args>) => string) =>
  (args: Args, { fieldName }: { fieldName: string }) => {
    const text = textOf(args?.input ?? {});
    return text ? `${fieldName}:${text}` : fieldName;
  };

/** A promoted copy of an advert is an entry of its own. */
export const adListItemId = (id: unknown, isBooster: boolean) =>
  `AdListItem:${JSON.stringify({ id, isBooster })}`;

/** An author may have reviewed several sellers. */
export const reviewId = (authorId: unknown, topicId: unknown) => `Reviews_Review:${authorId}-${topicId}`;

const viewedInGroup = (group: object) => ('ads' in group && Array.isArray(group.ads) ? group.ads.length : 0);

const storedInParent = { keyFields: false, merge: false } as const;

/**
 * An answer with fewer fields of the same object keeps the other stored fields: screens that show them would request
 * them again.
 */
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
    // the gateway may leave out a value, and without this key field the whole answer would fail
    keyFields: ({ value }) => value !== undefined && ['id', 'value'],
    fields: { value: { read: (value = null) => value } },
  },
  Option: { keyFields: ['id'] },
  Reviews_Review: {
    // answers about a review's response don't name the reviewed seller
    keyFields: ({ id, topicId }) => (topicId === undefined ? undefined : reviewId(id, topicId)),
  },
  Views_AdViews: { keyFields: false, merge: true },
  I18NTr: { merge: addTo('translated') },
  Ad_Moderation: { merge: addTo('status') },
  BoosterSettings: storedInParent,
  // marks the promoted rows of the home list
  Booster: storedInParent,
  AnimationSettings: storedInParent,
  AnimationAndFrameSettings: storedInParent,
  LabelSettings: storedInParent,
  FrameSettings: storedInParent,
  Category: { keyFields: false, merge: addTo('id') },
  Structure_BundlePackagePublic: storedInParent,
  // its id is the product's, so that it is the same for all adverts
  Ad_SelectedProduct: storedInParent,
  // their options depend on the query's variables: a category, a region, a typed text
  Feature: storedInParent,
  Ad_FormFeature: storedInParent,
  // their counts depend on the search text
  Ads_CategoryWithCounters: storedInParent,
  Ads_SubcategoryWithCounters: storedInParent,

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
          // with the colon, since a search text may look like a subcategory's id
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

      // computed from a reactive variable, so that queries update when it changes
      adViewsLocal: (_, { args }) => adViewsLocalStorage().find(({ adId }) => adId === args?.id)?.total || 1,
    },
  },
};
