import { useContext, useMemo } from 'react';
import { IS_IOS } from '@/config/device';
import { useWhole } from '@/hooks/useWhole';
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

  // promoted adverts that came later would push the results away from under a finger; those that take long find their
  // place kept
  const whole = useWhole({ found, boosters }, found.isLoading !== boostersLoading);
  const rows = useMemo(() => resultRows(whole.found.rows), [whole.found.rows]);
  const count = whole.found.pages.at(-1)?.count;

  return {
    sort: {
      count,
      isFormer: whole.found.isFormer,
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
    // where nothing is left in sight, the list itself says so
    failure: found.rows.length ? found.failure : undefined,
  };
}
