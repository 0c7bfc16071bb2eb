/*
 * Shows the favourite adverts as a paged list, with promoted adverts as its header. The selection
 * and deletion state come from useFavoritesProps through the parent, and each row gets only its
 * own share of them.
 */
import { useCallback } from 'react';
import { PagedList } from '@/components/list/PagedList';
import type { FavoriteAdFragmentFragment } from '@/graphql/generated';
import { FavoritesItem } from './FavoritesItem';
import { FavoritesRecommended } from './FavoritesRecommended';
import type { useFavoritesProps } from './useFavoritesProps';

type Props = Pick<
  ReturnType<typeof useFavoritesProps>,
  'list' | 'isFirstLoad' | 'openRow' | 'selection' | 'handleLongPress' | 'deletion'
>;

const keyOf = ({ id }: FavoriteAdFragmentFragment) => id;

export function AdsList({ list, isFirstLoad, openRow, selection, handleLongPress, deletion }: Props) {
  const { isSelecting, ids, toggle } = selection;
  const { ask } = deletion;

  // The ids are a dependency because a row's isSelected is worked out here. When ids goes from
  // ['1'] to ['1', '2'], only row 2 gets a different isSelected, so the memoised FavoritesItem can
  // skip the others.
  const renderRow = useCallback(
    (favorite: FavoriteAdFragmentFragment) => (
      <FavoritesItem
        favorite={favorite}
        isSelecting={isSelecting}
        isSelected={ids.includes(favorite.id)}
        openRow={openRow}
        toggle={toggle}
        handleLongPress={handleLongPress}
        remove={ask}
      />
    ),
    [isSelecting, ids, openRow, toggle, handleLongPress, ask],
  );

  // The promoted adverts are not mounted during the first load, so they do not appear above the
  // skeletons.
  return (
    <PagedList
      list={list}
      renderRow={renderRow}
      keyOf={keyOf}
      threshold={2}
      header={isFirstLoad ? undefined : <FavoritesRecommended />}
      skeletons={8}
      emptyText="empty_list"
      emptyTextWidth={320}
      bottomRoom={60}
    />
  );
}
