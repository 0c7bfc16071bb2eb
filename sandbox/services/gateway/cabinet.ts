/*
 * Runs the user's cabinet: lists of own adverts by tab, statistics, and hiding, showing or
 * deleting adverts. The list starts from all adverts of the signed-in user, while the detailed
 * statistics and the mutations resolve ids through ownAdvert or ownAdverts. Both statistics
 * queries split the requested period into buckets, compute figures per bucket and then add them
 * up. The two counters for lists of ids read the state directly.
 */
import {
  type CabinetTab,
  hideAdvert,
  ownAdverts as listOwn,
  removeAdvert,
  showAdvert,
  tabOf,
} from '../../store/adverts.ts';
import { now } from '../../store/clock.ts';
import { page, sortAdverts } from '../../store/search.ts';
import {
  advertViews,
  boosterResults,
  type Interval,
  intervals,
  startOfDay,
  viewsBetween,
} from '../../store/statistics.ts';
import type { Advert } from '../../store/types.ts';
import { type Input, type Pagination, type Resolvers, signedIn } from './context.ts';
import { ownAdvert, ownAdverts } from './ownAdvert.ts';

type Ids = { input?: { ids?: string[] } };
type Cabinet = { tab?: string | null; pagination?: Pagination; sort?: string | null };
type Stats = Input<{ adId?: string; interval?: string; period?: { from?: string; to?: string } }>;

/**
 * Also decides which tab names are accepted and which counters are returned, so a new tab must be
 * added here.
 */
const tabs: CabinetTab[] = ['active', 'not_active', 'draft', 'blocked', 'hidden'];

/**
 * A period without an end covers just its first date, and an interval other than HOUR is treated
 * as DAY.
 */
const buckets = ({ interval, period }: Stats['input']) => {
  const { from = '', to = from } = period ?? {};
  return intervals(from, to, (interval === 'HOUR' ? 'HOUR' : 'DAY') satisfies Interval);
};

/**
 * Multiplying by 10,000 and dividing by 100 after rounding leaves two decimals: 3 clicks in 70
 * impressions give 429 / 100 = 4.29. No impressions give 0 instead of a division by zero.
 */
const percentage = (clicks: number, impressions: number) =>
  impressions > 0 ? Math.round((clicks / impressions) * 10_000) / 100 : 0;

/**
 * Compared with the start of a bucket, so buckets that begin before the purchase show an empty
 * alias.
 */
const packageAt = ({ package: bought }: Advert, date: number) =>
  bought && bought.startedAt <= date ? bought.alias : '';

export const cabinetResolvers: Resolvers = {
  Query: {
    cabinetAds(_, { input = {} }: { input?: Cabinet }, context) {
      const own = listOwn(context.state, signedIn(context).id);
      // Turns CABINET_TAB_NOT_ACTIVE into not_active. A missing or unknown tab lists all adverts.
      const tab = input.tab?.replace('CABINET_TAB_', '').toLowerCase();
      const ads = tabs.includes(tab as CabinetTab) ? own.filter((advert) => tabOf(advert) === tab) : own;
      // Counted from all own adverts and not from the chosen tab, so the numbers stay the same
      // while the user switches tabs.
      const counters = Object.fromEntries(
        tabs.map((name) => [name, own.filter((advert) => tabOf(advert) === name).length]),
      );
      return {
        ads: page(sortAdverts(ads, input.sort), input.pagination),
        counters: { all: own.length, ...counters },
      };
    },
    // Unknown ids are dropped, so callers can't match the answers to their ids by position.
    adsViews: (_, { input }: Input<{ adIds?: string[] }>, { state }) => ({
      views: (input.adIds ?? [])
        .flatMap((id) => state.adverts[id] ?? [])
        .map((advert) => advertViews(state, advert)),
    }),
    adsViewsStats(_, { input }: Stats, context) {
      const { state } = context;
      const advert = ownAdvert(context, input.adId);
      const views = buckets(input).map(({ date, from, to }) => ({
        date,
        count: viewsBetween(state, advert, from, to),
      }));
      // Today's count is computed separately, since the requested period need not include today,
      // whereas the total covers the buckets alone.
      return {
        views,
        countToday: viewsBetween(state, advert, startOfDay(now()), now() + 1),
        totalCount: views.reduce((sum, { count }) => sum + count, 0),
      };
    },
    boosterAdStats(_, { input }: Stats, context) {
      const advert = ownAdvert(context, input.adId);
      const list = buckets(input).map(({ date, from, to }) => ({
        date,
        package: packageAt(advert, from),
        ...boosterResults(context.state, advert, from, to),
      }));
      const total = (member: 'impressions' | 'clicks' | 'price') =>
        list.reduce((sum, bucket) => sum + bucket[member], 0);
      // The overall rate comes from the sums, not from averaging buckets: 1 click in 10 and 1 in
      // 90 make 2 in 100, so 2 percent.
      const totals = { impressions: total('impressions'), clicks: total('clicks'), price: total('price') };
      return {
        buckets: list.map((bucket) => ({ ...bucket, ctr: percentage(bucket.clicks, bucket.impressions) })),
        totals: { ...totals, ctr: percentage(totals.clicks, totals.impressions) },
      };
    },
    // Gives one entry per requested id, in the same order and with 0 for unknown ones. The entries
    // carry no id, so the position is what links them.
    favoritesCounter: (_, { input }: Input<{ adIds?: string[] }>, { state }) => ({
      ads: (input.adIds ?? []).map((id) => ({
        count: state.favourites.filter(({ advertId }) => advertId === id).length,
      })),
    }),
  },
  Mutation: {
    deleteAds(_, { input }: Ids, context) {
      for (const advert of ownAdverts(context, input?.ids)) removeAdvert(context.state, advert);
      return true;
    },
    hideAds(_, { input }: Ids, context) {
      const ads = ownAdverts(context, input?.ids);
      for (const advert of ads) hideAdvert(context.state, advert);
      return { ads };
    },
    showAds(_, { input }: Ids, context) {
      const ads = ownAdverts(context, input?.ids);
      for (const advert of ads) showAdvert(context.state, advert);
      return { ads };
    },
  },
};
