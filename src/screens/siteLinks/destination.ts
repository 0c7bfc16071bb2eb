/*
 * Turns the category found for a site link into a change of the search and the screen to open.
 * Filters in the link lead straight to the results. Without them the category goes through
 * `resolveRedirect`, and the type of the target decides whether the user still has to choose a
 * subcategory.
 */
import { CategoryType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { ParamsOf } from '@/config/screenParams';
import type { GetCategoryQuery } from '@/graphql/generated';
import { categoryOf } from '@/search/categoryOf';
import { resolveRedirect } from '@/search/resolveRedirect';
import type { FiltersLocalState } from '@/state/filters';

const { FILTERS, FILTERS_SELECT_SUBCATEGORY, SEARCH_RESULTS } = ScreenNamesEnum;

export type Destination = typeof FILTERS | typeof FILTERS_SELECT_SUBCATEGORY | typeof SEARCH_RESULTS;
type FoundCategory = NonNullable<GetCategoryQuery['category']>;

/** The search for a linked category, and the screen that shows it. */
export function destinationOf(
  found: FoundCategory,
  { filters = [], searchQuery = '' }: ParamsOf<ScreenNamesEnum.DEEPLINK_NAVIGATION>,
): { change: Partial<FiltersLocalState>; screen: Destination } {
  const search = { query: searchQuery };
  // Without a result the field becomes `{}` and is still part of the change.
  const category = categoryOf(found) ?? {};
  // The link's own filters win, and `found` is then taken as it stands, without following a
  // redirect. An empty or absent list goes on below.
  if (filters.length) {
    return { change: { category, subcategory: found, filters, search }, screen: SEARCH_RESULTS };
  }

  const target = resolveRedirect(found);
  switch (target.subcategory.type) {
    case CategoryType.Category:
      return {
        change: { category: target.subcategory, subcategory: {}, search },
        screen: FILTERS_SELECT_SUBCATEGORY,
      };
    case CategoryType.Group:
      return { change: { category, subcategory: {}, search }, screen: FILTERS_SELECT_SUBCATEGORY };
    default:
      // The target brings its subcategory and filters: a redirect from 664 to 659 opens 659 with
      // the filters of the redirect.
      return { change: { category, ...target, search }, screen: FILTERS };
  }
}
