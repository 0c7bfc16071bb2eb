import type { FieldFunctionOptions, FieldMergeFunction, Reference, StoreObject } from '@apollo/client';
import { BOOSTER_CACHEABLE_INDEX, DEFAULT_PAGE_SIZE, NOTIFICATIONS_PAGE_SIZE } from '@/config/limits';

// How a new page is added to the stored list. Stored objects have the servers' own field names, and must not be changed
// in place. A `refetch` runs these functions with nothing stored, so it replaces the list.

type Row = StoreObject | Reference;
type Rows = readonly Row[] | null;
type ListName =
  | 'ads'
  | 'blacklist'
  | 'chunks'
  | 'contacts'
  | 'events'
  | 'favorites'
  | 'messages'
  | 'notifications'
  | 'searchQueries'
  | 'subscriptions'
  | 'viewedAds';
type Stored = { [name in ListName]?: Rows } & {
  __typename?: string;
  company?: { ads?: { ads?: Rows } };
  endReached?: boolean;
  page?: number;
  reseted?: string | number;
  response?: { transactions?: Rows };
};
type Merge = FieldMergeFunction<Stored>;

const skipOf = (args: FieldFunctionOptions['args']): number => args?.input?.pagination?.skip ?? 0;

const fieldOf = (row: Row | undefined, field: string) => (row as StoreObject | undefined)?.[field];

const join = (stored?: Rows, incoming?: Rows) => [...(stored ?? []), ...(incoming ?? [])];

/** Without the rows that the server could not read: the screen shows the others. */
const readable = (rows?: readonly (Row | null)[] | null) => (rows ?? []).filter((row) => row !== null);

/**
 * For lists that screens update in the cache: a page is added only if no stored row is part of it, so a repeated or
 * late answer changes nothing. Rows whose own cache entry was evicted don't count.
 */
export const appendNextPage =
  (list: ListName, sizeOf: (row: Row) => number = () => 1): Merge =>
  (stored, incoming, { args, canRead }) => {
    const rows = (stored?.[list] ?? []).filter(canRead);
    if (!stored || rows.length === 0) return incoming;
    const held = rows.reduce((sum, row) => sum + sizeOf(row), 0);
    return held <= skipOf(args) ? { ...stored, [list]: join(rows, incoming[list]) } : stored;
  };

/**
 * Adds a page without duplicates. If the list was refreshed or got a newer row after the request, the page no longer
 * fits to its end, and is dropped.
 */
const joinNext = (held?: Rows, incoming?: Rows, skip = 0, idField = 'id'): Rows => {
  const page = readable(incoming);
  if (!skip || !held) return page;
  if (skip !== held.length) return held;
  const heldIds = new Set(held.map((row) => fieldOf(row, idField)));
  return join(
    held,
    page.filter((row) => !heldIds.has(fieldOf(row, idField))),
  );
};

/**
 * Whether a page was the last one: answers don't tell, but what screens write back does. A refresh asks for all loaded
 * rows at once, so `limit` may be more than the service ever returns.
 */
const isLast = ({ endReached }: Stored, page: Rows | undefined, limit: number, pageSize: number) =>
  endReached ?? (page?.length ?? 0) < Math.min(limit, pageSize);

export const mergeChatContacts: Merge = (stored, incoming, { args }) => {
  if (!incoming) return stored ?? incoming;
  const contacts = joinNext(stored?.contacts, incoming.contacts, args?.skip, 'contact_user_id');
  if (stored && contacts === stored.contacts) return stored;
  return {
    ...incoming,
    __typename: 'UserMessageList',
    contacts,
    endReached: isLast(incoming, incoming.contacts, args?.limit, DEFAULT_PAGE_SIZE),
  };
};

const messageId = (row?: Row) => fieldOf(row, 'msg_id') as number;

/**
 * A page is added only if the list still begins or ends with the message that the request named. Messages that the user
 * sent while the newest page was loading are not in that page, and stay.
 */
export const mergeChatMessages: Merge = (stored, incoming, { args }) => {
  if (!incoming) return stored ?? incoming;
  const held = stored?.messages ?? [];
  const page = readable(incoming.messages);
  const { before_msg_id: before, after_msg_id: after, around_msg_id: around } = args ?? {};
  const joined = (messages: Rows) => ({ ...incoming, __typename: 'UserMessage', messages });

  if (before) {
    const older = page.filter((row) => messageId(row) < before);
    return !stored || messageId(held[0]) === before ? joined(join(older, held)) : stored;
  }

  const last = page.length ? messageId(page.at(-1)) : after;
  const sentSince = last && !around ? held.filter((row) => messageId(row) > last) : [];
  if (!after) return joined(join(page, sentSince));

  const known = held.filter((row) => messageId(row) <= after);
  const newer = page.filter((row) => messageId(row) > after);
  return !stored || messageId(known.at(-1)) === after ? joined([...known, ...newer, ...sentSince]) : stored;
};

export const mergeNotifications: Merge = (stored, incoming, { args }) => {
  const notifications = readable(incoming.notifications);
  return {
    ...incoming,
    notifications: args?.skip ? join(stored?.notifications, notifications) : notifications,
    endReached: isLast(incoming, incoming.notifications, args?.limit, NOTIFICATIONS_PAGE_SIZE),
  };
};

export const mergeWalletTransactions: Merge = (stored, incoming, { args }) => ({
  ...incoming,
  __typename: 'WalletTransaction',
  ...(args?.skip && {
    response: {
      ...incoming.response,
      transactions: joinNext(stored?.response?.transactions, incoming.response?.transactions, args.skip),
    },
  }),
});

export const mergeRestFavorites: Merge = (stored, incoming) => ({
  ...incoming,
  __typename: 'FavoritesAds',
  ...(stored && stored.page !== incoming.page && { favorites: join(stored.favorites, incoming.favorites) }),
});

export const mergeRestOwnAds: Merge = (stored, incoming) => {
  const typed = { ...incoming, __typename: 'OwnAd' };
  if (!stored?.page || (incoming.page ?? 0) > stored.page)
    return { ...typed, ads: join(stored?.ads, incoming.ads) };
  return stored.page === incoming.page && stored.ads?.length !== incoming.ads?.length ? typed : stored;
};

export const mergeBlockedUsers: Merge = (stored, incoming, { args }) =>
  args?.skip
    ? { ...incoming, blacklist: joinNext(stored?.blacklist, incoming.blacklist, args.skip, 'user_id') }
    : incoming;

export const mergeBoosterChunks: Merge = (stored, incoming, { args }) =>
  String(args?.index).includes(BOOSTER_CACHEABLE_INDEX)
    ? { ...incoming, chunks: join(stored?.chunks, incoming.chunks) }
    : incoming;

/**
 * By position: a page overwrites the rows at its place. A page that begins after the list's end was requested before
 * the list was refreshed, and is dropped.
 */
export const mergeByOffset: FieldMergeFunction<Row[]> = (stored, incoming, { args }) => {
  const merged = stored ? [...stored] : [];
  if (stored && args?.skip > stored.length) return stored;
  incoming?.forEach((row, index) => {
    merged[(args?.skip ?? 0) + index] = row;
  });
  return merged;
};

export const replaceAs =
  (typename: string): Merge =>
  (_, incoming) => ({ ...incoming, __typename: typename });
