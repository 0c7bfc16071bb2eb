/*
 * Calls the hooks of the filters screen in one place and hands their results to the view. The
 * route's `location` goes to both the recommended adverts and the counter.
 */
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { FiltersView } from './FiltersView';
import { useFilters } from './useFilters';
import { useFiltersRecommended } from './useFiltersRecommended';
import { useGetAdsCounter } from './useGetAdsCounter';
import { useGetCategory } from './useGetCategory';

/** The filters of one subcategory. All blocks send their requests at once. */
export function Filters() {
  const { location } = useScreenParams(ScreenNamesEnum.FILTERS);

  // These props call hooks, so they must stay unconditional and keep their order between renders.
  return (
    <FiltersView
      {...useFilters()}
      category={useGetCategory()}
      recommended={useFiltersRecommended(location)}
      counter={useGetAdsCounter(location)}
    />
  );
}
