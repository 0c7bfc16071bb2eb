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

  // promoted adverts that arrive after the results would move the row that the user is about to press; if they take long,
  // skeletons keep their place
  const whole = useLastComplete({ found, boosters }, found.isLoading !== boostersLoading);
  const rows = useMemo(() => resultRows(whole.found.rows), [whole.found.rows]);
  const count = whole.found.pages.at(-1)?.count;

  return {
    sort: {
      count,
      isPreviousData: whole.found.isPreviousData,
      isHorizontalViewType,
      setListViewType,
      categoryId: category.id,
      subcategoryId: subcategory.id,
      hasRelevanceSort: !!search.query,
    },
    list: {
      adsList: { ...whole.found, rows },
      boosters: whole.found.isLoading ? (whole.boosters ?? []) : whole.boosters,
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
      hasAdverts: !whole.found.isLoading && rows.length > 0,
    },
    // without rows, the list itself shows the failure
    failure: found.rows.length ? found.failure : undefined,
  };
}
