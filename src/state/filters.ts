import { SortTypeEnum } from '@/config/adverts';
import { type Ads_FiltersValue, Ads_Sort, type Category } from '@/config/schemaTypes';
import { change, patch } from './change';
import { sessionVar } from './scopedVars';

export type FiltersLocalState = {
  /** An empty object if none is chosen. */
  category: Partial<Category>;
  subcategory: Partial<Category>;
  /** One entry for each filter, in the order in which they were last edited. */
  filters: Ads_FiltersValue[];
  sort: Ads_Sort;
  search: { query: string };
  /** Identifies the search. Editing the search doesn't change it. */
  id?: number;
};

/** The search of the screen on top. Each list, map and filters of results keep their own (`useShownSearch`). */
export const filtersLocalState = sessionVar<FiltersLocalState>({
  category: {},
  subcategory: {},
  filters: [],
  sort: Ads_Sort.SortAdsDateDesc,
  search: { query: '' },
});

let count = 0;

/** Starts a new search. Open screens keep theirs. Members that aren't given are copied from the previous search. */
export const beginSearch = (members: Partial<FiltersLocalState>) =>
  patch(filtersLocalState, { ...members, id: ++count });

const without = (filters: Ads_FiltersValue[], filterId: number) =>
  filters.filter((filter) => filter.filterId !== filterId);

/** Moves the filter to the end with its new choice, or removes it: a filter without a choice could be saved as a search. */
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

/** The selection of the older search, stored as parts of the site's addresses. */
export const setCategoriesFilters = sessionVar(clearedCategoriesFilters);

/** Whether the older search overlay is open. */
export const autocompleteVisibility = sessionVar(false);
