import type { TFunction } from 'i18next';
import type { FiltersLocalState } from '@/state/filters';

/** What the gateway stores of a saved search beside the search itself; a new one has no id yet. */
export type SavedSearchEntry = { id: number | null; title: string; notifications: boolean };

type Typed = {
  title: string;
  notifications: boolean;
  /** The window opened before the search was known to be saved. */
  isNew: boolean;
};

type Stored = { id: number; title?: string | null; noNotifications?: boolean | null } | null | undefined;

export function defaultTitle({ search: { query }, subcategory }: FiltersLocalState, t: TFunction) {
  const section = subcategory.title?.translated ?? '';
  const head = query && section ? `${query} ${t('in')}` : query;
  return `${head} ${section} - ${new Date().toLocaleDateString()}`;
}

/**
 * What to store. If the window opened for a new search that turned out to be saved already, what the user left unchanged
 * stays as stored; `undefined` if that is everything.
 */
export function entryToSave(
  typed: Typed,
  stored: Stored,
  offeredTitle: string,
): SavedSearchEntry | undefined {
  const { title, notifications, isNew } = typed;
  if (!stored?.id) return { id: null, title, notifications };
  if (!isNew) return { id: stored.id, title, notifications };

  const hasNewTitle = title !== offeredTitle;
  if (!hasNewTitle && !notifications) return undefined;
  return {
    id: stored.id,
    title: hasNewTitle ? title : (stored.title ?? title),
    notifications: notifications || stored.noNotifications === false,
  };
}

/** Whether the entry was stored: a new one has got an id, a changed one its new title and notifications. */
export function isStored(entry: SavedSearchEntry, stored: Stored) {
  if (!stored?.id) return false;
  const isSame = stored.title === entry.title && !!stored.noNotifications === !entry.notifications;
  return stored.id !== entry.id || isSame;
}
