/*
 * Picks adverts to promote or recommend and counts what users do with them. Both queries search
 * the shared state, shuffle the candidates and issue tokens: one for each group shown and one for
 * each advert in it. The app sends these tokens back through the mutations, which register
 * impressions and clicks, so a token must be issued before it can count.
 */
import { categoryById, subcategoriesOf } from '../../catalogue/catalogue.ts';
import { featureById } from '../../catalogue/features.ts';
import { boosterState, issueToken, registerClick, registerImpression } from '../../store/promotion.ts';
import { searchAdverts } from '../../store/search.ts';
import type { Advert, State } from '../../store/types.ts';
import type { Context, Input, Resolvers } from './context.ts';

type Filter = {
  categoryId?: number | null;
  subcategoryIds?: number[] | null;
  searchText?: string | null;
  userIdStrict?: string | null;
  excludeIds?: { id?: string | null }[] | null;
  excludedCategoryIds?: number[] | null;
  excludedSubcategoryIds?: number[] | null;
  imageExists?: boolean | null;
  features?: { id?: number; stringValue?: string; boolValue?: boolean; numericValue?: number }[] | null;
};

type View = { limit?: number | null; chunkSize?: number | null; filter?: Filter | null };

/**
 * Gives each item one random key and sorts by it; the given list is not changed.
 */
const shuffled = <T>(list: T[]) =>
  list
    .map((item) => ({ item, at: Math.random() }))
    .sort((a, b) => a.at - b.at)
    .map(({ item }) => item);

/**
 * Widens each id to itself and its subcategories, so a category also covers the adverts below it.
 * An unknown id adds just itself, and duplicates merge in the set.
 */
const within = (ids: number[] | null | undefined) =>
  new Set(
    (ids ?? []).flatMap((id) => [
      id,
      ...(categoryById(id) ? subcategoriesOf(categoryById(id)!) : []).map((category) => category.id),
    ]),
  );

type WantedFeature = NonNullable<Filter['features']>[number];

/** The app sends characteristics as the advert's page shows them: "Dacia", "12000 km". */
function hasFeature({ features }: Advert, { id = 0, stringValue, boolValue, numericValue }: WantedFeature) {
  const held = features[id];
  // False matches an advert that lacks the feature as well as one that holds false.
  if (boolValue != null) return !!held === boolValue;
  // If the held value is an option's id, the text is compared with the option's title in every
  // language, since the app may send any of them.
  const option = featureById(id)?.options.find((one) => one.id === held);
  if (option) return Object.values(option.title).includes(stringValue ?? '');
  // Amounts with a unit are objects with a `value`; other features hold the number itself.
  const amount = (held as { value?: number } | undefined)?.value ?? held;
  // parseFloat reads the leading number, so "12000 km" matches a held 12000. Text without a number
  // gives NaN, which equals nothing.
  return amount !== undefined && amount === (numericValue ?? Number.parseFloat(stringValue ?? ''));
}

function promoted(state: State, filter: Filter): Advert[] {
  // The category counts only if no subcategories are given. An empty set means no restriction,
  // which is why the filter below tests its size.
  const wanted = within(
    [
      ...(filter.subcategoryIds ?? []),
      ...(filter.subcategoryIds?.length ? [] : [filter.categoryId ?? 0]),
    ].filter(Boolean),
  );
  const unwanted = within([...(filter.excludedCategoryIds ?? []), ...(filter.excludedSubcategoryIds ?? [])]);
  const excluded = new Set(filter.excludeIds?.map(({ id }) => id));
  return searchAdverts(state, { query: filter.searchText, ownerId: filter.userIdStrict ?? undefined }).filter(
    (advert) =>
      boosterState(state, advert) === 'RUNNING' &&
      (wanted.size === 0 || wanted.has(advert.subcategoryId)) &&
      !unwanted.has(advert.subcategoryId) &&
      !excluded.has(advert.id) &&
      (!filter.imageExists || (advert.features[14] as string[] | undefined)?.length),
  );
}

/** `limit` chunks of `chunkSize` adverts; without a size, one chunk of `limit` adverts. */
function chunks(state: State, { limit, chunkSize, filter }: View) {
  // A limit of 4 with a `chunkSize` of 3 gives up to 4 chunks of 3 adverts; a limit of 6 alone
  // gives one chunk of 6.
  const count = chunkSize ? (limit ?? 1) : 1;
  const size = chunkSize ?? limit ?? 6;
  const countCommonFeatures = (advert: Advert) =>
    (filter?.features ?? []).filter((wanted) => hasFeature(advert, wanted)).length;
  // The sort is stable, so adverts with equally many common features keep their random order.
  const adverts = shuffled(promoted(state, filter ?? {})).sort(
    (a, b) => countCommonFeatures(b) - countCommonFeatures(a),
  );
  // Chunks past the end of the list are empty and are dropped before a token is issued for them.
  return Array.from({ length: count }, (_, i) => adverts.slice(i * size, (i + 1) * size))
    .filter((adverts) => adverts.length > 0)
    .map((adverts) => ({
      token: issueToken(state, 'booster', adverts),
      ads: adverts.map((ad) => ({ ad, clickToken: issueToken(state, 'booster', [ad]) })),
    }));
}

/** Adverts from the subcategories that the user viewed last, or from all if there are too few. */
function recommended({ state, account }: Context, trackingId: string, size: number) {
  // Visitors who aren't signed in are recognised by their tracking id.
  const seen = state.viewedAdverts.filter(({ viewer }) => viewer === (account?.id ?? trackingId));
  const seenIds = new Set(seen.map(({ advertId }) => advertId));
  // Takes the first ten views, so it relies on the list having the newest first.
  const liked = new Set(seen.slice(0, 10).map(({ advertId }) => state.adverts[advertId]?.subcategoryId));
  const candidates = searchAdverts(state, {}).filter(
    ({ id, ownerId, features }) =>
      ownerId !== account?.id && !seenIds.has(id) && (features[14] as string[] | undefined)?.length,
  );
  const close = candidates.filter(({ subcategoryId }) => liked.has(subcategoryId));
  // All or nothing: with a size of 6 and only 5 close adverts, the choice is made from all
  // candidates, without preference for those 5.
  return shuffled(close.length >= size ? close : candidates).slice(0, size);
}

type Token = Input<{ token?: string | null }>;

/**
 * Answers null if the token leads to no advert. Otherwise the id is the number of clicks stored so
 * far.
 */
function click({ state, account }: Context, token: string) {
  const advert = registerClick(state, token, account?.id ?? null);
  return advert ? { id: String(state.promotion.clicks.length), adId: advert.id } : null;
}

export const promotionResolvers: Resolvers = {
  Query: {
    boostersRandomChunks: (_, { input }: Input<View>, { state }) => ({ chunks: chunks(state, input) }),
    recommendations(_, { input }: Input<{ size?: number; userTrackingId?: string }>, context) {
      const adverts = recommended(context, input.userTrackingId ?? '', input.size ?? 6);
      return {
        token: issueToken(context.state, 'recommendation', adverts),
        ads: adverts.map((ad) => ({ ad, clickToken: issueToken(context.state, 'recommendation', [ad]) })),
      };
    },
  },
  Mutation: {
    registerBoosterImpressions: (_, { input }: Token, { state }) =>
      registerImpression(state, input.token ?? ''),
    registerRecommendedImpressions: (_, { input }: Token, { state }) =>
      registerImpression(state, input.token ?? ''),
    registerBoosterClick: (_, { input }: Token, context) => click(context, input.token ?? ''),
    registerRecommendedClick: (_, { input }: Token, context) => click(context, input.token ?? ''),
  },
};
