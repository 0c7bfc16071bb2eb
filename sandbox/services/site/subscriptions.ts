/*
 * Lists, creates, changes and removes what a user follows: searches, sellers and companies.
 * Searches and sellers live in state.subscriptions, companies in state.companySubscriptions, and
 * viewsOf merges both into one format for the app. New entries of both kinds take their ids from
 * the same counter, so the routes for one subscription look its id up in both lists. Every lookup
 * also compares the account, as the lists hold the entries of all users.
 */
import { categoryById, topCategoryOf } from '../../catalogue/catalogue.ts';
import { now } from '../../store/clock.ts';
import { isLimitReached, limitMessage } from '../../store/subscriptions.ts';
import type { Subscription, Text } from '../../store/types.ts';
import { categoryByPath } from './categoryPaths.ts';
import { companyById } from './companies.ts';
import { notFound, type Routes, type UserRouteContext, userRoute } from './route.ts';

type View = { _id: string; title: string; type: string; topbar_enabled: boolean; status: string } & Record<
  string,
  unknown
>;

/**
 * Works for searches and sellers alike. A seller's subscription has no search, so its search
 * fields come out undefined. The status loses its prefix: "STATUS_ACTIVE" becomes "active".
 */
const savedView = (subscription: Subscription, lang: keyof Text): View => {
  const { id, type, title, noNotifications, status, search, created, updated } = subscription;
  const subcategory = categoryById(search?.subcategoryId);
  const category = subcategory && topCategoryOf(subcategory);
  return {
    _id: String(id),
    type: type === 'TYPE_SEARCH' ? 'search_query' : 'user_ads',
    title,
    topbar_enabled: !noNotifications,
    status: status.replace('STATUS_', '').toLowerCase(),
    created,
    updated,
    search_query: search?.searchQuery,
    subcategory_id: subcategory && String(subcategory.id),
    subcategory_url: subcategory?.url,
    category_id: category && String(category.id),
    category_title: category?.title[lang],
    filters: search?.filters,
  };
};

/**
 * Saved subscriptions come first, then companies. Removed ones are hidden, and a company that
 * can't be found leaves an empty title.
 */
const viewsOf = ({ state, account, lang }: UserRouteContext): View[] => [
  ...state.subscriptions
    .filter((entry) => entry.accountId === account.id && entry.status !== 'STATUS_REMOVED')
    .map((entry) => savedView(entry, lang)),
  ...state.companySubscriptions
    .filter((entry) => entry.accountId === account.id)
    .map(({ id, companyId, notifications }) => ({
      _id: id,
      type: 'company_ads',
      title: companyById(state, companyId)?.business.name ?? '',
      topbar_enabled: notifications,
      status: 'active',
      company_id: companyId,
    })),
];

/** The existing subscription to this seller or company, so that a second press on "follow" adds no other. */
const existingId = ({ state, account, query }: UserRouteContext) => {
  const isOwn = ({ accountId }: { accountId: string }) => accountId === account.id;
  switch (query.get('subscription_type')) {
    case 'company_ads':
      return state.companySubscriptions
        .filter(isOwn)
        .find(({ companyId }) => companyId === query.get('company_id'))?.id;
    case 'user_ads':
      // The request names the seller by login but the entry keeps the account's id, so the login
      // is looked up through the accounts. Searches have no sellerId and are passed over.
      return state.subscriptions
        .filter(isOwn)
        .filter(({ status }) => status !== 'STATUS_REMOVED')
        .find(({ sellerId }) => sellerId && state.accounts[sellerId]?.login === query.get('login'))?.id;
    // Searches end up here, so saving the same search twice makes two subscriptions.
    default:
      return undefined;
  }
};

const create = ({ state, account, query }: UserRouteContext) => {
  // The counter moves before the seller or company is looked up. A failed request therefore skips
  // a number, but no number is given out twice.
  state.lastId += 1;
  const id = state.lastId;
  // On unless the query says "false", so a missing parameter means on.
  const notifications = query.get('are_notifications_on') !== 'false';
  const common = {
    id,
    accountId: account.id,
    noNotifications: !notifications,
    status: 'STATUS_ACTIVE' as const,
    created: now(),
    updated: now(),
  };

  switch (query.get('subscription_type')) {
    case 'company_ads': {
      const companyId = query.get('company_id') ?? '';
      if (!companyById(state, companyId)) return undefined;
      // The id is stored as a string here and as a number in the other list, which is why the
      // routes compare ids through String.
      state.companySubscriptions.push({ id: String(id), accountId: account.id, companyId, notifications });
      return id;
    }
    case 'user_ads': {
      const seller = Object.values(state.accounts).find(({ login }) => login === query.get('login'));
      if (!seller) return undefined;
      state.subscriptions.unshift({
        ...common,
        type: 'TYPE_USER_ADS',
        title: seller.login,
        search: null,
        sellerId: seller.id,
      });
      return id;
    }
    case 'search_query': {
      const subcategory = categoryByPath(query.get('subcategory_url'));
      const searchQuery = query.get('query') ?? '';
      // An empty title falls through to the next choice: the given title, the searched words, the
      // subcategory's Romanian title.
      state.subscriptions.unshift({
        ...common,
        type: 'TYPE_SEARCH',
        title: query.get('title') || searchQuery || subcategory?.title.ro || '',
        sellerId: null,
        search: {
          searchQuery,
          categoryId: subcategory ? topCategoryOf(subcategory).id : null,
          subcategoryId: subcategory?.id ?? null,
          filters: [],
          adImageRequired: false,
          oneAdFromEachUserRequired: query.get('hide_duplicates') === 'yes',
          searchExactMatch: false,
          searchTitleOnly: false,
        },
      });
      return id;
    }
    default:
      return undefined;
  }
};

export const subscriptionRoutes: Routes = {
  'GET /user/subscriptions': userRoute((context) => ({ json: { subscriptions: viewsOf(context) } })),

  'GET /user/subscriptions/:id': userRoute((context) => {
    const subscription = viewsOf(context).find(({ _id }) => _id === context.params.id);
    return subscription ? { json: { form: { subscription } } } : notFound;
  }),

  'POST /user/subscriptions': userRoute((context) => {
    // Looked up before the limit is checked, so a user at the limit who follows the same seller
    // again gets the existing id, not an error.
    const known = existingId(context);
    if (!known && isLimitReached(context.state, context.account))
      return { status: 400, json: { error_message: limitMessage } };
    const id = known ?? create(context);
    // No id means that create found no such seller or company, or didn't know the type.
    return id
      ? { json: { subscription_id: String(id), status_code: 200, message: 'ok', success: true } }
      : notFound;
  }),

  'PUT /user/subscriptions/:id': userRoute((context) => {
    const { state, account, params, body } = context;
    // Any value but the text "true" turns notifications off, a missing field too, so a request
    // that only changes the title has to repeat the current setting.
    const notifications = body.topbar_enabled === 'true';
    const isIt = (entry: { id: string | number; accountId: string }) =>
      String(entry.id) === params.id && entry.accountId === account.id;
    const saved = state.subscriptions.find(isIt);
    const company = state.companySubscriptions.find(isIt);
    if (!saved && !company) return notFound;
    // Company entries store notifications directly, saved ones store the opposite in
    // noNotifications. A title can be changed only for saved ones, as a company's is read from its
    // business.
    if (company) company.notifications = notifications;
    if (saved) {
      saved.noNotifications = !notifications;
      saved.updated = now();
      if (body.title) saved.title = String(body.title);
    }
    return { json: { subscriptions: viewsOf(context) } };
  }),

  'DELETE /user/subscriptions/:id': userRoute((context) => {
    const { state, account, params } = context;
    // Success is judged by the number of visible entries: with 3 before and 3 after, the id was
    // unknown or belongs to another user, and the reply is 404.
    const before = viewsOf(context).length;
    const stays = (entry: { id: string | number; accountId: string }) =>
      String(entry.id) !== params.id || entry.accountId !== account.id;
    state.subscriptions = state.subscriptions.filter(stays);
    state.companySubscriptions = state.companySubscriptions.filter(stays);
    const left = viewsOf(context);
    return left.length < before ? { json: { id: params.id, subscriptions: left } } : notFound;
  }),
};
