import { useContext, useMemo } from 'react';
import { IS_IOS } from '@/config/device';
import { useLastComplete } from '@/hooks/useLastComplete';
import { useSearchedCategory } from '@/search/useSearchedCategory';
import { UserPreferenciesContext } from '@/state/contexts';
import { useShownSearch } from '@/state/shownSearch';
import { resultRows } from './resultRows';
import { useBoostersForHeader } from './useBoostersForHeader';
import { useFoundAdverts } from './useFoundAdverts';

export function useSearchResults() {
  const { category, subcategory, search } = useShownSearch();
  const { isHorizontalViewType, setListViewType } = useContext(UserPreferenciesContext);
  const banners = useSearchedCategory()?.admixer?.[IS_IOS ? 'ios' : 'android'];
  const found = useFoundAdverts();
  const { boosters, boostersLoading, refetchBoosters } = useBoostersForHeader();

  // Results and promoted adverts appear together: a late one would move the row that the user is about to press. If one
  // takes too long, the other is shown, with skeletons in the free place.
  const hasOnlyOneLoaded = found.isLoading !== boostersLoading;
  const shown = useLastComplete({ found, boosters }, hasOnlyOneLoaded);
  const rows = useMemo(() => resultRows(shown.found.rows), [shown.found.rows]);
  const count = shown.found.pages.at(-1)?.count;

  return {
    sort: {
      count,
      isPreviousData: shown.found.isPreviousData,
      isHorizontalViewType,
      setListViewType,
      categoryId: category.id,
      subcategoryId: subcategory.id,
      hasRelevanceSort: !!search.query,
    },
    list: {
      adsList: { ...shown.found, rows },
      boosters: shown.found.isLoading ? (shown.boosters ?? []) : shown.boosters,
      isHorizontalViewType,
      admixerId: banners?.categoryZoneId ?? '',
      adsListRefetch: () => {
        found.refresh();
        refetchBoosters().catch(() => {});
      },
    },
    onMap: {
      categoryId: category.id,
      subcategoryId: subcategory.id,
      adsCounter: count ?? 0,
      hasAdverts: !shown.found.isLoading && rows.length > 0,
    },
    // without rows, the list itself shows the failure
    failure: found.rows.length ? found.failure : undefined,
  };
}
