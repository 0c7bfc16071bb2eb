import { randomUUID } from 'node:crypto';
import { categoryById, subcategoriesOf } from '../../catalogue/catalogue.ts';
import { now } from '../../store/clock.ts';
import { searchAdverts } from '../../store/search.ts';
import type { Advert, Promotion, State } from '../../store/types.ts';
import { transact } from '../../store/wallet.ts';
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

const shuffled = <T>(list: T[]) =>
  list
    .map((item) => ({ item, at: Math.random() }))
    .sort((a, b) => a.at - b.at)
    .map(({ item }) => item);

/** A token that comes back once when its adverts were shown, or when the one was pressed. */
function handOut({ promotion }: State, kind: Promotion['tokens'][string]['kind'], adverts: Advert[]) {
  const token = randomUUID();
  promotion.tokens[token] = { kind, advertIds: adverts.map(({ id }) => id) };
  return token;
}

const within = (ids: number[] | null | undefined) =>
  new Set(
    (ids ?? []).flatMap((id) => [
      id,
      ...(categoryById(id) ? subcategoriesOf(categoryById(id)!) : []).map((category) => category.id),
    ]),
  );

function promoted(state: State, filter: Filter): Advert[] {
  const wanted = within(
    [
      ...(filter.subcategoryIds ?? []),
      ...(filter.subcategoryIds?.length ? [] : [filter.categoryId ?? 0]),
    ].filter(Boolean),
  );
  const unwanted = within([...(filter.excludedCategoryIds ?? []), ...(filter.excludedSubcategoryIds ?? [])]);
  const excluded = new Set(filter.excludeIds?.map(({ id }) => id));
  const has = (advert: Advert) => (feature: NonNullable<Filter['features']>[number]) => {
    const held = advert.features[feature.id ?? 0];
    return held === (feature.stringValue ?? feature.boolValue ?? feature.numericValue);
  };
  return searchAdverts(state, { query: filter.searchText, ownerId: filter.userIdStrict ?? undefined }).filter(
    (advert) =>
      advert.booster?.state === 'RUNNING' &&
      (wanted.size === 0 || wanted.has(advert.subcategoryId)) &&
      !unwanted.has(advert.subcategoryId) &&
      !excluded.has(advert.id) &&
      (!filter.imageExists || (advert.features[14] as string[] | undefined)?.length) &&
      (filter.features ?? []).every(has(advert)),
  );
}

/** `limit` chunks of `chunkSize` adverts; without a size, one chunk of `limit` adverts. */
function chunks(state: State, { limit, chunkSize, filter }: View) {
  const count = chunkSize ? (limit ?? 1) : 1;
  const size = chunkSize ?? limit ?? 6;
  const drawn = shuffled(promoted(state, filter ?? {}));
  return Array.from({ length: count }, (_, i) => drawn.slice(i * size, (i + 1) * size))
    .filter((adverts) => adverts.length > 0)
    .map((adverts) => ({
      token: handOut(state, 'booster', adverts),
      ads: adverts.map((ad) => ({ ad, clickToken: handOut(state, 'booster', [ad]) })),
    }));
}

/** Adverts of the subcategories in which somebody looked last, else of any. */
function recommended({ state, account }: Context, trackingId: string, size: number) {
  const seen = state.viewedAdverts.filter(({ viewer }) => viewer === (account?.id ?? trackingId));
  const seenIds = new Set(seen.map(({ advertId }) => advertId));
  const liked = new Set(seen.slice(0, 10).map(({ advertId }) => state.adverts[advertId]?.subcategoryId));
  const candidates = searchAdverts(state, {}).filter(
    ({ id, ownerId, features }) =>
      ownerId !== account?.id && !seenIds.has(id) && (features[14] as string[] | undefined)?.length,
  );
  const close = candidates.filter(({ subcategoryId }) => liked.has(subcategoryId));
  return shuffled(close.length >= size ? close : candidates).slice(0, size);
}

type Token = Input<{ token?: string | null }>;

/** Unknown tokens are no impression and no click. */
function impression({ state }: Context, token: string) {
  const known = state.promotion.tokens[token];
  if (known) state.promotion.impressions.push({ token, advertIds: known.advertIds, date: now() });
  return !!known;
}

function click({ state, account }: Context, token: string) {
  const known = state.promotion.tokens[token];
  const advert = state.adverts[known?.advertIds[0] ?? ''];
  if (!known || !advert) return null;
  state.promotion.clicks.push({ token, advertId: advert.id, date: now(), accountId: account?.id ?? null });
  const { booster } = advert;
  const isPaid = known.kind === 'booster' && booster && advert.ownerId !== account?.id;
  if (isPaid && !transact(state, advert.ownerId, -booster.clickPrice, 'booster', advert.id))
    booster.state = 'OUT_OF_MONEY';
  return { id: String(state.promotion.clicks.length), adId: advert.id };
}

export const promotionResolvers: Resolvers = {
  Query: {
    boostersRandomChunks: (_, { input }: Input<View>, { state }) => ({ chunks: chunks(state, input) }),
    recommendations(_, { input }: Input<{ size?: number; userTrackingId?: string }>, context) {
      const adverts = recommended(context, input.userTrackingId ?? '', input.size ?? 6);
      return {
        token: handOut(context.state, 'recommendation', adverts),
        ads: adverts.map((ad) => ({ ad, clickToken: handOut(context.state, 'recommendation', [ad]) })),
      };
    },
  },
  Mutation: {
    registerBoosterImpressions: (_, { input }: Token, context) => impression(context, input.token ?? ''),
    registerRecommendedImpressions: (_, { input }: Token, context) => impression(context, input.token ?? ''),
    registerBoosterClick: (_, { input }: Token, context) => click(context, input.token ?? ''),
    registerRecommendedClick: (_, { input }: Token, context) => click(context, input.token ?? ''),
  },
};
