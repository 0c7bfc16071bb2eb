/*
 * Builds the filter changes of the older search, one builder for each way to start a search. A
 * builder takes what was picked and returns a function from the current filters to the next ones,
 * which the hook applies to the shared filter state. They differ in what survives: a suggestion
 * keeps nothing, a typed text or a search inside a subcategory keeps delivery and `buyOnline`, and
 * a picked subcategory keeps whatever it doesn't set itself.
 */
import type { CategoryHit } from '@/api/rest/search';
import { SortTypeEnum } from '@/config/adverts';
import { deafaultExpandedFilters, REAL_ESTATE_CATEGORY_ID } from '@/config/catalogue';
import { type CategoriesFilters, clearedCategoriesFilters } from '@/state/filters';

type Change = (current: CategoriesFilters) => CategoriesFilters;

/**
 * The hit carries its id as a string, so the constant is converted before the strict comparison.
 */
const isRealEstate = ({ categoryId }: CategoryHit) => categoryId === String(REAL_ESTATE_CATEGORY_ID);

const expandedFor = (hit: CategoryHit) => (isRealEstate(hit) ? deafaultExpandedFilters : []);

const groupOf = (selectedSubcategoryGroupId: string | null) => ({
  groupSubcategoryIsSelected: true,
  selectedSubcategoryGroupId: selectedSubcategoryGroupId ?? '',
});

export const searchSuggestion =
  (query: string): Change =>
  () => ({
    ...clearedCategoriesFilters,
    search: { query, categoryUrl: '' },
    filters: [],
    sort: SortTypeEnum.RELEVANCE,
  });

export const searchTyped =
  (query: string): Change =>
  (current) => ({
    ...clearedCategoriesFilters,
    search: { query, categoryUrl: '' },
    subcategories: { ...clearedCategoriesFilters.subcategories, delivery: current.subcategories.delivery },
    buyOnline: current.buyOnline,
    filters: [],
  });

/**
 * In real estate the hit itself is stored as the selected group; elsewhere its parent group is.
 */
export const searchSubcategory =
  (hit: CategoryHit): Change =>
  (current) => ({
    ...current,
    search: { query: '', categoryUrl: hit.url },
    categories: { categoryIsSelected: true, categoryUrl: hit.url },
    groupSubcategories: groupOf(isRealEstate(hit) ? hit.subcategoryId : hit.groupId),
    subcategories: { ...current.subcategories, subcategoryUrl: hit.url },
    expandFilter: expandedFor(hit),
    sort: SortTypeEnum.DATE_DESC,
  });

/**
 * Without a most popular query the search is empty, and only the address narrows it.
 */
export const searchInSubcategory =
  (hit: CategoryHit, mostPopular: string | null | undefined): Change =>
  (current) => ({
    ...clearedCategoriesFilters,
    search: { query: mostPopular ?? '', categoryUrl: hit.url },
    categories: { categoryIsSelected: true, categoryUrl: hit.url },
    groupSubcategories: groupOf(hit.groupId),
    subcategories: {
      ...clearedCategoriesFilters.subcategories,
      subcategoryUrl: hit.url,
      delivery: current.subcategories.delivery,
    },
    buyOnline: current.buyOnline,
    expandFilter: expandedFor(hit),
    sort: SortTypeEnum.RELEVANCE,
  });
