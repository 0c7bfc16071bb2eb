import { useReactiveVar } from '@apollo/client';
import { memo } from 'react';
import styled from 'styled-components/native';
import { AdPromote } from '@/adverts/cards/shared/AdPromote';
import type { AnalyticsLocationsEnum } from '@/analytics/events';
import { SwipedDelete } from '@/components/rows/SwipedDelete';
import { type OpenRowRef, SwipedRow } from '@/components/rows/SwipedRow';
import { SelectableRow } from '@/components/selection/SelectableRow';
import { TestIdsEnum } from '@/components/testIds';
import { Ad_State } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { readTexts } from '@/graphql/featureValues';
import { advertsBeingDeleted } from '@/ownAdverts/useAdvertStates';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import {
  addAdMultiActionId,
  adsMultiActionIds,
  multiactionState,
  removeAdMultiActionId,
  selectAdverts,
} from '@/state/paidServices';
import { CabinetAdListItem } from './CabinetAdListItem';
import type { CabinetAdvert } from './cabinetAdvert';

type Props = {
  item: CabinetAdvert;
  index: number;
  /** The advert is selected. */
  isPressed: boolean;
  openMultiActions: boolean;
  previousRef: OpenRowRef;
  handleRemove: (id: string) => void;
  onPressItemSettings: (id: string) => void;
  analyticsLocation: AnalyticsLocationsEnum;
};

/** A row of an own advert, which can be selected, swiped and opened. */
export const MyAdItem = memo(function MyAdItem({
  item,
  index,
  isPressed,
  openMultiActions,
  previousRef,
  handleRemove,
  onPressItemSettings,
  analyticsLocation,
}: Props) {
  const { currentUser } = useAuth();
  const { id, title, state, isExpired, owner } = item;
  const isOwn = !!owner && owner.id === currentUser?.id;
  const isBeingDeleted = useReactiveVar(advertsBeingDeleted).includes(id);
  const isPromoteVisible = isOwn && state === Ad_State.AdStatePublic && !isExpired;

  // read the current selection: a second quick press comes before the next render, and paid services charge for each
  // id
  const onSelectAsMultiAction = () =>
    adsMultiActionIds().includes(id) ? removeAdMultiActionId(id) : addAdMultiActionId(id);

  const onItemLongPress = () => {
    multiactionState(!multiactionState());
    selectAdverts([id]);
  };

  const openAdvert = () => {
    const images = readTexts(item.images?.value);
    openRoute(ScreenNamesEnum.SUBCATEGORY_AD, { id, analyticsLocation, images, index });
  };

  return (
    <SelectableRow
      isSelecting={openMultiActions}
      isSelected={isPressed}
      onToggle={onSelectAsMultiAction}
      label={title ?? undefined}
      testID={TestIdsEnum.SELECT_ITEM_BUTTON}
    >
      <SwipedRow
        rowId={id}
        openRow={previousRef}
        isOff={openMultiActions}
        actions={
          <Actions>
            <SwipedDelete
              name={title}
              onPress={() => handleRemove(id)}
              height="90px"
              width="100px"
              testID={TestIdsEnum.ITEM_DELETE_BUTTON}
            />
          </Actions>
        }
      >
        <Card $isLeaving={isBeingDeleted}>
          <CabinetAdListItem
            ad={item}
            handlePress={openAdvert}
            handleLongPress={onItemLongPress}
            handleRightIconPress={() => onPressItemSettings(id)}
          />
          {isPromoteVisible && (
            <Promotion>
              <AdPromote title={title} onPress={() => onPressItemSettings(id)} />
            </Promotion>
          )}
        </Card>
      </SwipedRow>
    </SelectableRow>
  );
});

const Card = styled.View<{ $isLeaving: boolean }>`
  opacity: ${({ $isLeaving }) => ($isLeaving ? 0.5 : 1)};
`;

// aligned with the card, which has a 2px border even without a paid frame
const Promotion = styled.View`
  margin: 0 2px;
`;

const Actions = styled.View`
  padding: 13px 0;
`;
