/*
 * Builds the request for promoted adverts from the search state, for the header or for a place
 * between the results.
 */
import { SOURCE } from '@/config/adverts';
import { Booster_Placement, type Booster_ViewRequestInput } from '@/config/schemaTypes';
import type { FiltersLocalState } from '@/state/filters';

/**
 * The order in each pair matters, as promotedInput destructures it: first the placement with a
 * subcategory, then the one without.
 */
const placements = {
  header: [Booster_Placement.AdsListHeader, Booster_Placement.SearchHeader],
  inline: [Booster_Placement.AdsListInline, Booster_Placement.SearchInline],
} as const;

/** The request for two promoted adverts that match the search. */
export function promotedInput(
  place: keyof typeof placements,
  { category, subcategory, search: { query } }: FiltersLocalState,
): Booster_ViewRequestInput {
  // For 'inline' and subcategory 1404 this gives AdsListInline with subcategoryIds [1404]. Without
  // a subcategory it gives SearchInline, and the filter covers the whole category.
  const [inSubcategory, anywhere] = placements[place];
  return {
    placement: subcategory.id ? inSubcategory : anywhere,
    source: SOURCE,
    chunkSize: 2,
    limit: 1,
    filter: {
      searchText: query,
      categoryId: category.id,
      subcategoryIds: subcategory.id ? [subcategory.id] : undefined,
      imageExists: true,
    },
  };
}
