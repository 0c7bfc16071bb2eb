import { SortTypeEnum } from '@/config/adverts';
import { type Ads_FiltersValue, Ads_Sort, type Category } from '@/config/schemaTypes';
import { change, patch } from './change';
import { sessionVar } from './scopedVars';

export type FiltersLocalState = {
  /** An empty object means none chosen. */
  category: Partial<Category>;
  subcategory: Partial<Category>;
  /** One entry a filter, in the order of their last edit. */
  filters: Ads_FiltersValue[];
  sort: Ads_Sort;
  search: { query: string };
  /** Whatever edits the search keeps it. */
  id?: number;
};

/** The search of the screen in front: each list, map and filters of results keep their own (`useShownSearch`). */
export const filtersLocalState = sessionVar<FiltersLocalState>({
  category: {},
  subcategory: {},
  filters: [],
  sort: Ads_Sort.SortAdsDateDesc,
  search: { query: '' },
});

let count = 0;

/** Begins another search beside those that are open; what isn't named stays as it was in the former one. */
export const beginSearch = (members: Partial<FiltersLocalState>) =>
  patch(filtersLocalState, { ...members, id: ++count });

const without = (filters: Ads_FiltersValue[], filterId: number) =>
  filters.filter((filter) => filter.filterId !== filterId);

/** Replaces the filter's entry by a new one at the end, or by none: an entry without a choice could be saved as a search. */
export const applyFilter = (filter: Ads_FiltersValue) =>
  change(filtersLocalState, (current) => ({
    ...current,
    filters: [...without(current.filters, filter.filterId), ...(filter.features.length ? [filter] : [])],
  }));

export type CategoriesFilters = {
  search: { query: string; categoryUrl: string };
  categories: { categoryIsSelected: boolean; categoryUrl: string };
  groupSubcategories: { groupSubcategoryIsSelected: boolean; selectedSubcategoryGroupId: string };
  subcategories: { subcategoryUrl: string; delivery: boolean; marketplace: boolean };
  add: {
    query: string;
    categoryUrl: string;
    subcategoryUrl: string;
    isAdd: boolean;
    isAdEdit: boolean;
    offerType: string;
    groups: unknown[];
    formId: string;
  };
  features: unknown[];
  /** Query-string pieces, "name=value". */
  filters: string[];
  expandOption: (string | number)[];
  /** Ids of the filters that are shown expanded. */
  expandFilter: (string | number)[];
  hideDuplicates: boolean;
  buyOnline: boolean;
  sort: SortTypeEnum;
  isMarketplace: boolean;
  analyticsData: { categoryId: string; subcategoryId: string };
};

export const clearedCategoriesFilters: CategoriesFilters = {
  search: { query: '', categoryUrl: '' },
  categories: { categoryIsSelected: false, categoryUrl: '' },
  groupSubcategories: { groupSubcategoryIsSelected: false, selectedSubcategoryGroupId: '' },
  subcategories: { subcategoryUrl: '', delivery: false, marketplace: false },
  add: {
    query: '',
    categoryUrl: '',
    subcategoryUrl: '',
    isAdd: false,
    isAdEdit: false,
    offerType: '',
    groups: [],
    formId: '',
  },
  features: [],
  filters: [],
  expandOption: [],
  expandFilter: [],
  hideDuplicates: true,
  buyOnline: false,
  sort: SortTypeEnum.RELEVANCE,
  isMarketplace: false,
  analyticsData: { categoryId: '', subcategoryId: '' },
};

/** The older search selection, kept as pieces of the site's addresses. */
export const setCategoriesFilters = sessionVar(clearedCategoriesFilters);

/** The older search overlay is open. */
export const autocompleteVisibility = sessionVar(false);
