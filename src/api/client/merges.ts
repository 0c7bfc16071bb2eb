import type { FieldFunctionOptions, FieldMergeFunction, Reference, StoreObject } from '@apollo/client';
import { BOOSTER_CACHEABLE_INDEX, DEFAULT_PAGE_SIZE, NOTIFICATIONS_PAGE_SIZE } from '@/config/limits';

// How a newly arrived page joins the stored list. Stored objects carry the servers' own field names and must not be
// changed in place. A `refetch` comes here with nothing stored, so it always replaces.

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

/** One row that a server could not read must not take the others off the screen. */
const readable = (rows?: readonly (Row | null)[] | null) => (rows ?? []).filter((row) => row !== null);

/**
 * For lists that screens patch: a page joins only when the stored rows don't reach into it yet, so a repeated or late
 * answer changes nothing. Rows whose own entry was evicted don't count.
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
 * The rows with a page that was asked for by their number: none twice. Asked for before the list was refreshed, or
 * joined by a newer row, a page would leave a hole.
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
 * Whether a page was the last one. Answers don't say it, and what the screens write back knows it already; a refresh asks
 * for all that are held at once, which may be more than the service gives.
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
 * A page joins only where the message that it was asked for by still stands. Messages sent while a page of the newest
 * was on its way are not in it, and stay.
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
 * By position: a later page overwrites what stood there. One that begins beyond what is held was asked for before the
 * list was refreshed, and would leave a hole.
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
