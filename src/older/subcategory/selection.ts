/*
 * Computes the filters that follow from opening a group or choosing a subcategory. The functions
 * are pure: they take the current filters and return new ones, so the caller must store the
 * result. `openedGroup` decides which group applies, and its result is passed on to
 * `selectFilterSubcategoryGroup`; `selectFilterSubcategory` handles the user's own choice later.
 */
import type { GroupSubcategory, SubcategoryGroup } from '@/api/rest/categories';
import {
  deafaultExpandedFilters,
  excludedFiltersForCounter,
  OptionIdsEnum,
  REAL_ESTATE_URL,
} from '@/config/catalogue';
import type { CategoriesFilters } from '@/state/filters';

const present = (text?: string | null) => (text ? [text] : []);

/**
 * A real estate group matches by its own address, any other only through one of its children.
 */
const findSelectedGroup = (groups: readonly SubcategoryGroup[], address: string) =>
  groups.find(
    ({ url, subcategories }) =>
      (url.includes(REAL_ESTATE_URL) && url === address) ||
      subcategories?.some((child) => child.url === address),
  );

/** The group that is opened first: that of the selected subcategory, or else the first one. */
export function openedGroup(groups: readonly SubcategoryGroup[], current: CategoriesFilters) {
  const selected = findSelectedGroup(groups, current.subcategories.subcategoryUrl);
  // With an empty list `group` is undefined, which callers have to check.
  return { group: selected ?? groups[0], isSelected: !!selected };
}

export function selectFilterSubcategoryGroup(
  current: CategoriesFilters,
  { group, isSelected }: { group: SubcategoryGroup; isSelected: boolean },
): CategoriesFilters {
  const previousUrl = current.subcategories.subcategoryUrl;
  // A selected subcategory stays. Otherwise the group's address is used, or that of its first
  // child, or an empty string.
  const subcategoryUrl = isSelected ? previousUrl : group.url || (group.subcategories?.[0]?.url ?? '');
  // A group that is itself a subcategory keeps the typed query, even when it is only the fallback.
  const keepsQuery = isSelected || group.type === 'subcategory';
  return {
    ...current,
    groupSubcategories: { groupSubcategoryIsSelected: true, selectedSubcategoryGroupId: group.id },
    subcategories: { ...current.subcategories, subcategoryUrl },
    search: {
      query: keepsQuery ? current.search.query : '',
      categoryUrl: current.search.categoryUrl || previousUrl || subcategoryUrl,
    },
    filters: isSelected ? current.filters : [...current.filters, ...present(group.additionalPath)],
    expandFilter: isSelected ? current.expandFilter : [...deafaultExpandedFilters],
    hideDuplicates: true,
  };
}

/** The filters in the query of an address. */
const filtersIn = (url: string) =>
  url.split(/[\s?&]/).filter((pair) => {
    // A part without "=", such as the path "transport/cars", has no value and is dropped.
    const [name = '', value] = pair.split('=');
    return (
      value !== undefined &&
      !excludedFiltersForCounter.includes(name) &&
      value !== OptionIdsEnum.MARKETPLACE_OFFER
    );
  });

/**
 * The whole address is stored as `subcategoryUrl`, since `openedGroup` later compares it with the
 * child's address exactly; the search gets only the part before "?". Of the old filters, those
 * containing "negotiable" survive.
 */
export const selectFilterSubcategory = (
  current: CategoriesFilters,
  { id, url, additionalPath }: Pick<GroupSubcategory, 'id' | 'url' | 'additionalPath'>,
): CategoriesFilters => ({
  ...current,
  subcategories: { ...current.subcategories, subcategoryUrl: url },
  search: { query: '', categoryUrl: url.split('?')[0] ?? '' },
  filters: [
    ...current.filters.filter((filter) => filter.includes('negotiable')),
    ...filtersIn(url),
    ...present(additionalPath),
  ],
  expandFilter: [...deafaultExpandedFilters],
  hideDuplicates: true,
  analyticsData: { ...current.analyticsData, subcategoryId: id },
});
