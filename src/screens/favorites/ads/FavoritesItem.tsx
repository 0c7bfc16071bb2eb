/*
 * Wraps an advert's card in a row that can be selected, swiped to reveal a delete button, or
 * long-pressed. Selection and swiping exclude each other: the parent's isSelecting turns swiping
 * off. The row keeps no state and reports each gesture to the parent with the favourite's id.
 */
import { memo, useCallback, useMemo } from 'react';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AnalyticsItemListNameEnum } from '@/analytics/events';
import { SwipedDelete } from '@/components/rows/SwipedDelete';
import { type OpenRowRef, SwipedRow } from '@/components/rows/SwipedRow';
import { SelectableRow } from '@/components/selection/SelectableRow';
import { TestIdsEnum } from '@/components/testIds';
import type { FavoriteAdFragmentFragment } from '@/graphql/generated';

type Props = {
  favorite: FavoriteAdFragmentFragment;
  isSelecting: boolean;
  isSelected: boolean;
  /**
   * One ref handed to all rows of the list, not a ref of this row.
   */
  openRow: OpenRowRef;
  toggle: (id: string) => void;
  handleLongPress: (id: string) => void;
  /**
   * Takes a list because a swiped row and a whole selection go through the same confirmation; a
   * swipe passes just one id.
   */
  remove: (ids: string[]) => void;
};

export const FavoritesItem = memo(function FavoritesItem({
  favorite: { id, ad, updated },
  isSelecting,
  isSelected,
  openRow,
  toggle,
  handleLongPress,
  remove,
}: Props) {
  // the card tells when the advert became a favourite
  const card = useMemo(() => ad && { ...ad, reseted: updated }, [ad, updated]);
  // While rows are being selected a press on the card toggles the row; otherwise this handler does
  // nothing.
  const handlePress = useCallback(() => {
    if (isSelecting) toggle(id);
  }, [isSelecting, toggle, id]);
  const handleLongPressOnAd = useCallback(() => handleLongPress(id), [handleLongPress, id]);

  // A favourite without its advert draws nothing. The check comes after the hooks, since they must
  // run in the same order on each render.
  if (!card) return null;
  return (
    <SelectableRow
      isSelecting={isSelecting}
      isSelected={isSelected}
      onToggle={() => toggle(id)}
      label={card.title ?? undefined}
    >
      <SwipedRow
        rowId={id}
        openRow={openRow}
        isOff={isSelecting}
        actions={
          <SwipedDelete
            name={card.title}
            onPress={() => remove([id])}
            height="90px"
            testID={TestIdsEnum.FAVORITES_TAB_ITEM_DELETE}
          />
        }
      >
        <AdListItem
          ad={card}
          cardType="horizontal"
          adType="simple"
          iconType="empty"
          analyticsLocation={AnalyticsItemListNameEnum.FAVORITES}
          handlePressOnAd={handlePress}
          handleLongPressOnAd={handleLongPressOnAd}
        />
      </SwipedRow>
    </SelectableRow>
  );
});
