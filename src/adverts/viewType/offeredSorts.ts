/*
 * Picks from all sort types those that suit the search, keeping their order: relevance only on
 * request, and no price order for vacancies.
 */
import { allSortTypes } from '@/config/adverts';
import { WORK_CATEGORY_ID } from '@/config/catalogue';
import { Ads_Sort } from '@/config/schemaTypes';

/**
 * Ids may come as strings, hence the `Number` below; undefined becomes NaN, which equals no id.
 */
type CategoryId = number | string | null | undefined;

/** Vacancies have a single layout, and can't be sorted by price. */
export const isWorkCategory = (id: CategoryId) => Number(id) === WORK_CATEGORY_ID;

const priceSorts = [Ads_Sort.SortAdsPriceAsc, Ads_Sort.SortAdsPriceDesc];

export const offeredSorts = ({
  categoryId,
  hasRelevanceSort,
}: {
  categoryId: CategoryId;
  hasRelevanceSort: boolean;
}) =>
  allSortTypes.filter(
    (sort) =>
      (sort !== Ads_Sort.SortAdsRelevance || hasRelevanceSort) &&
      !(isWorkCategory(categoryId) && priceSorts.includes(sort)),
  );
