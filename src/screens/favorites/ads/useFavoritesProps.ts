/*
 * Gathers the data and the handlers of the favourites list. The text and the subcategory are
 * variables of the query, so changing either asks for other results, and the answers feed the
 * paged list. Selection and deletion meet here: removed ids are dropped from the selection before
 * the list is renewed.
 */
import { useState } from 'react';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import { animationEasyInOut } from '@/components/animations';
import { useOpenRow } from '@/components/rows/SwipedRow';
import { useSelection } from '@/components/selection/useSelection';
import { IS_IOS } from '@/config/device';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { api } from '@/graphql/api';
import type { FavoriteAdFragmentFragment } from '@/graphql/generated';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';
import { lightImpact } from '@/platform/haptics';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { setMultiActionFavorites } from '@/state/favorites';
import { useFavoritesDeletion } from './useFavoritesDeletion';

/**
 * The query starts at the first row; whether more rows follow is decided below by comparing the
 * loaded number with the count.
 */
const pagination = { skip: 0, limit: DEFAULT_PAGE_SIZE };

export function useFavoritesProps() {
  usePageViewAnalytics(AnalyticsLocationsEnum.FAVORITES);
  const [text, setText] = useState('');
  const [subcategoryId, setSubcategoryId] = useState<number>();
  const [isChoosingCategory, setIsChoosingCategory] = useState(false);

  const query = api.favorites.Favorites({
    variables: { input: { query: text, subCategoryId: subcategoryId, pagination } },
  });
  const answer = query.data?.favorites;
  // While an answer to new variables is loading, the former one still supplies the categories and
  // the total.
  const former = query.previousData?.favorites;
  const list = useCachedPages(query, {
    rowsOf: ({ favorites }) => favorites?.favorites,
    idOf: ({ ad }: FavoriteAdFragmentFragment) => ad?.id,
    // With 40 rows loaded of 45 there is another page. A missing count is taken as 0, which ends
    // the list.
    hasNext: (loaded, { favorites }) => loaded < (favorites?.count ?? 0),
    totalOf: ({ favorites }) => favorites?.count,
  });

  const openRow = useOpenRow();
  // `startOrEnd` is taken out of the returned selection, because callers reach it through
  // `handleLongPress`, which adds the haptics.
  const { startOrEnd, ...selection } = useSelection<string>(setMultiActionFavorites);
  const deletion = useFavoritesDeletion((ids) => {
    selection.drop(ids);
    // the numbers of the categories have changed
    list.renew();
  });
  const handleLongPress = useEffectEvent((id: string) => {
    if (IS_IOS) animationEasyInOut();
    startOrEnd(id);
    lightImpact();
  });

  // Called without an id it removes the subcategory from the query; the chooser closes in both
  // cases.
  const chooseSubcategory = (id?: number) => {
    setSubcategoryId(id);
    setIsChoosingCategory(false);
  };

  return {
    text,
    setText,
    subcategoryId,
    chooseSubcategory,
    isChoosingCategory,
    setIsChoosingCategory,
    categories: answer?.categories ?? former?.categories ?? [],
    counter: `${selection.ids.length}/${answer?.count || former?.count || 0}`,
    list,
    /** Nothing has been loaded since the tab was opened. */
    isFirstLoad: list.isLoading && !list.isPreviousData && !former,
    openRow,
    selection,
    handleLongPress,
    deletion,
  };
}
