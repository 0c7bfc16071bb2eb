import type { TFunction } from 'i18next';
import type { FiltersLocalState } from '@/state/filters';

/** The search in one line. */
export function getBreadcrumb({ category, subcategory, search: { query } }: FiltersLocalState, t: TFunction) {
  const subcategoryTitle = subcategory.title?.translated ?? '';
  const place = (category.title?.translated ?? '') + (subcategoryTitle && `/${subcategoryTitle}`);
  return [query, query && subcategoryTitle ? t('in') : '', place].join(' ');
}
