/*
 * Lists, finds, creates, changes and deletes an account's subscriptions, which follow either a
 * search or a seller. Both queries and mutations reach existing subscriptions through `own`, so an
 * id of another account is treated like an unknown one. New records come from `create`, and
 * searches pass through `completed` before they are stored. The resolvers at the end derive the
 * fields that the state doesn't hold.
 */
import { now } from '../../store/clock.ts';
import { page, searchAdverts } from '../../store/search.ts';
import { isLimitReached, limitMessage } from '../../store/subscriptions.ts';
import type { FilterEntry, Subscription } from '../../store/types.ts';
import {
  type Context,
  type Input,
  type Pagination,
  RequestFailure,
  type Resolvers,
  refuse,
  signedIn,
} from './context.ts';

type Search = Partial<NonNullable<Subscription['search']>>;
type Upsert = {
  id?: number | null;
  type?: Subscription['type'];
  noNotifications?: boolean | null;
  title?: string | null;
  status?: Subscription['status'];
  search?: Search | null;
  userAds?: { subjectUserId?: string } | null;
};
type Exists = {
  type?: string;
  subjectUserId?: string;
  filters?: FilterEntry[] | null;
  searchQuery?: string | null;
  categoryId?: number | null;
  subcategoryId?: number | null;
};
type List = {
  statuses?: string[] | null;
  types?: string[] | null;
  pagination?: Pagination;
  sort?: { direction?: string | null } | null;
};

/**
 * A subscription whose status was set to `STATUS_REMOVED` stays in the state but no longer appears
 * here, so it can't be listed, changed or found as a duplicate.
 */
const own = (context: Context) => {
  const { id } = signedIn(context);
  return context.state.subscriptions.filter(
    ({ accountId, status }) => accountId === id && status !== 'STATUS_REMOVED',
  );
};

/** Equal for equal searches: ignores the order of filters, and the category if there is a subcategory. */
const searchKey = ({ searchQuery, categoryId, subcategoryId, filters }: Search | Exists) => {
  // Each feature becomes one text: filter 7, feature 3 and options [2, 1] without a range or unit
  // give "7:3:1,2:::". The options are copied before sorting, since `sort` would otherwise reorder
  // the stored subscription.
  const parts = (filters ?? []).flatMap(({ filterId, features }) =>
    (features ?? []).map(({ featureId, optionIds, range, unit }) =>
      [filterId, featureId, [...(optionIds ?? [])].sort(), range?.min, range?.max, unit].join(':'),
    ),
  );
  // Missing, null and zero categories all count as 0. Category 3 with subcategory 12 gives 12.
  // Switches such as `searchTitleOnly` don't take part in the comparison.
  return JSON.stringify([searchQuery?.trim() || '', subcategoryId || categoryId || 0, parts.sort()]);
};

/**
 * The checks come before the first change to the state, so a refused request leaves no trace.
 */
function create(context: Context, { type, title, noNotifications, search, userAds }: Upsert): Subscription {
  const { state } = context;
  const account = signedIn(context);
  // Null means that the subscription doesn't follow a seller, which is why the checks below
  // compare with null instead of testing for a truthy value.
  const sellerId = type === 'TYPE_USER_ADS' ? (userAds?.subjectUserId ?? '') : null;
  if (!type || (sellerId !== null && !state.accounts[sellerId])) throw refuse('error');
  if (sellerId !== null) {
    const known = own(context).find((subscription) => subscription.sellerId === sellerId);
    // Following the same seller again returns the existing subscription. This comes before the
    // limit check, so the repeat works even when the limit is reached.
    if (known) return known;
    if (isLimitReached(state, account)) throw new RequestFailure(limitMessage);
  }
  // The counter is raised before it is used: a `lastId` of 41 gives the new subscription id 42.
  state.lastId += 1;
  const subscription: Subscription = {
    id: state.lastId,
    accountId: account.id,
    type,
    title: title ?? '',
    noNotifications: !!noNotifications,
    status: 'STATUS_ACTIVE',
    created: now(),
    updated: now(),
    search: type === 'TYPE_SEARCH' ? completed(search ?? {}) : null,
    sellerId,
  };
  state.subscriptions.push(subscription);
  return subscription;
}

/**
 * Gives each absent or null value its default, so that a stored search has all of its fields
 * whichever ones the input had.
 */
const completed = (search: Search): NonNullable<Subscription['search']> => ({
  searchQuery: search.searchQuery ?? '',
  categoryId: search.categoryId ?? null,
  subcategoryId: search.subcategoryId ?? null,
  filters: search.filters ?? [],
  adImageRequired: !!search.adImageRequired,
  oneAdFromEachUserRequired: !!search.oneAdFromEachUserRequired,
  searchExactMatch: !!search.searchExactMatch,
  searchTitleOnly: !!search.searchTitleOnly,
});

/**
 * Takes the records out of the state instead of marking them as removed. Ids that `own` doesn't
 * return are ignored, and the result is false if nothing was deleted.
 */
const remove = (context: Context, ids: number[]) => {
  const mine = own(context).filter(({ id }) => ids.includes(id));
  context.state.subscriptions = context.state.subscriptions.filter(
    (subscription) => !mine.includes(subscription),
  );
  return mine.length > 0;
};

export const subscriptionResolvers: Resolvers = {
  Query: {
    subscriptions(_, { input }: Input<List>, context) {
      // A missing or empty list of types or statuses doesn't restrict the result.
      const fits = own(context).filter(
        ({ type, status }) =>
          (!input.types?.length || input.types.includes(type)) &&
          (!input.statuses?.length || input.statuses.includes(status)),
      );
      // Without a direction the newest come first. Ids settle equal times: of 4 and 5, created at
      // the same moment, 5 leads. Sorting in place is fine here, because `filter` has already made
      // a new array.
      const order = input.sort?.direction === 'ASCENDING' ? 1 : -1;
      fits.sort((a, b) => order * (a.created - b.created || a.id - b.id));
      return { subscriptions: page(fits, input.pagination), count: fits.length };
    },
    // Subscriptions to sellers match by the seller's id, the others by the key of their search, so
    // an equal search is found even if its filters come in another order.
    subscriptionExists: (_, { input }: Input<Exists>, context) =>
      own(context).find(({ type, sellerId, search }) =>
        type === 'TYPE_USER_ADS'
          ? input.type === type && sellerId === input.subjectUserId
          : input.type === type && !!search && searchKey(search) === searchKey(input),
      ),
  },
  Mutation: {
    upsertSubscription(_, { input }: Input<Upsert>, context) {
      const known = own(context).find(({ id }) => id === input.id);
      // Without an id, or with one that `own` doesn't return, the input becomes a new subscription
      // with an id from the counter.
      if (!known) return create(context, input);
      // Null or absent input keeps the old value, while false still counts as a new one.
      known.title = input.title ?? known.title;
      known.noNotifications = input.noNotifications ?? known.noNotifications;
      known.status = input.status ?? known.status;
      // Fields that the input lacks keep their stored values. An explicit null overrides the
      // stored value, and `completed` then turns it into the default.
      if (input.search) known.search = completed({ ...known.search, ...input.search });
      known.updated = now();
      return known;
    },
    updateSubscriptions(_, { input }: Input<{ ids?: number[]; noNotifications?: boolean }>, context) {
      const subscriptions = own(context).filter(({ id }) => input.ids?.includes(id));
      // Leaving out `noNotifications` has the same effect as false.
      for (const subscription of subscriptions) subscription.noNotifications = !!input.noNotifications;
      return { subscriptions };
    },
    deleteSubscription: (_, { input }: Input<{ id?: number }>, context) => remove(context, [input.id ?? 0]),
    deleteSubscriptions: (_, { input }: Input<{ ids?: number[] }>, context) =>
      remove(context, input.ids ?? []),
  },
  Subscriptions_Search: { searchStore: () => false },
  Subscriptions_SubscriptionTavlo: {
    // Views aren't recorded, so the last change stands in for `lastViewed`.
    dates: ({ created, updated }: Subscription) => ({ created, updated, lastViewed: updated }),
    userAds: ({ sellerId }: Subscription, _, { state }) =>
      sellerId && {
        adImageRequired: true,
        subjectUserId: sellerId,
        subjectUser: state.accounts[sellerId],
        subjectUserAds: searchAdverts(state, { ownerId: sellerId }).slice(0, 10),
      },
  },
};
