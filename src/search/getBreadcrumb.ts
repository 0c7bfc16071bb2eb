import type { TFunction } from 'i18next';
import type { FiltersLocalState } from '@/state/filters';

type Titled = { title?: { translated?: string | null } | null } | null;

/** "Transport/Automobile", or only the category if a link searches all of it. */
export const categoryPath = (category: Titled | undefined, subcategory: Titled) =>
  [category, subcategory].flatMap((node) => node?.title?.translated || []).join('/');

/** The current search as one line of text. */
export function getBreadcrumb({ category, subcategory, search: { query } }: FiltersLocalState, t: TFunction) {
  const isWithin = query && subcategory.title?.translated;
  return [query, isWithin ? t('in') : '', categoryPath(category, subcategory)].join(' ');
}
