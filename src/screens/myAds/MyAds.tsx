/*
 * Shows a paged list of the user's adverts together with the selection bar, the removal prompt and
 * the settings window. `useMyAdsProps` supplies the state and handlers for the route, and this
 * component only passes them on to the rows and windows. In selection mode the rows mark the
 * adverts whose ids are in `multiActionIds`, and the bar offers actions on them.
 */
import type { ApolloError } from '@apollo/client';
import { useCallback, useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { PagedList } from '@/components/list/PagedList';
import { SELECTION_BAR_HEIGHT, SelectionAction, SelectionBar } from '@/components/selection/SelectionBar';
import { SkeletonPreloader } from '@/components/skeletons/SkeletonPreloader';
import { UniqTestIdEnum } from '@/components/testIds';
import ConfirmModal from '@/components/windows/ConfirmModal';
import { ScreenNamesEnum } from '@/config/screenNames';
import { AdSettingsModal } from '@/ownAdverts/AdSettingsModal';
import type { CabinetAdvert } from './card/cabinetAdvert';
import { MyAdItem } from './card/MyAdItem';
import { useMyAdsProps } from './useMyAdsProps';

const { CABINET } = AnalyticsLocationsEnum;

/**
 * Defined outside the component, so the list gets the same function at each render.
 */
const keyOf = ({ id }: CabinetAdvert) => id;

/** One tab of the user's own adverts, chosen by its route. */
export function MyAds({ route }: { route: { name: string } }) {
  const { t } = useTranslation();
  // The cast is not checked at run time: the route's name must be one of `ScreenNamesEnum`.
  const props = useMyAdsProps({ routeName: route.name as ScreenNamesEnum });
  const { list, count, multi, multiActionIds, ref, onRemoveItem, onPressItemSettings } = props;
  // Rebuilt only when the ids change, because a new set also creates a new `renderRow`.
  const selectedIds = useMemo(() => new Set(multiActionIds), [multiActionIds]);

  const renderRow = useCallback(
    (item: CabinetAdvert, index: number) => (
      <MyAdItem
        item={item}
        index={index}
        isPressed={selectedIds.has(item.id)}
        openMultiActions={multi}
        previousRef={ref}
        handleRemove={onRemoveItem}
        onPressItemSettings={onPressItemSettings}
        analyticsLocation={CABINET}
      />
    ),
    [selectedIds, multi, ref, onRemoveItem, onPressItemSettings],
  );

  // The bar appears as soon as selection mode is on, its button only once something is selected.
  // The list then gives up its side margin and keeps room for the bar at the bottom. The settings
  // window is mounted only while it is open, so it starts with fresh state each time, while the
  // removal prompt stays mounted.
  return (
    <Page>
      {multi && (
        <SelectionBar counter={props.multiActionCounter}>
          {multiActionIds.length > 0 && (
            <SelectionAction
              text={t('actions')}
              onPress={props.openModal}
              testID={UniqTestIdEnum.MY_ADS.MULTIACTION_BUTTON}
            />
          )}
        </SelectionBar>
      )}
      <PagedList
        list={list}
        renderRow={renderRow}
        keyOf={keyOf}
        threshold={0.9}
        gap={12}
        margin={multi ? 0 : 16}
        bottomRoom={multi ? SELECTION_BAR_HEIGHT : 0}
        topRoom={16}
        skeletons={8}
        loadingFooter={count > list.rows.length ? <NextAdvert /> : null}
        emptyText="error_no_ads"
        emptyTextWidth={300}
        // if the server sends errors together with adverts, show the adverts
        showsErrorOverRows={!!(list.failure as ApolloError | undefined)?.networkError}
      />
      <ConfirmModal
        visibility={props.confirmRemoveVisibility}
        setVisibility={props.setConfirmRemoveVisibility}
        onConfirm={props.onRemoveConfirm}
        text={t('delete_ad')}
      />
      {props.openActions && (
        <AdSettingsModal
          visibility
          onClose={props.closeActionModal}
          ads={props.selectedAds}
          canShowMultipleAds={route.name === ScreenNamesEnum.MY_ADS_HIDE}
          analyticsLocation={CABINET}
        />
      )}
    </Page>
  );
}

/**
 * A placeholder under the rows while more adverts exist than are loaded, for example with a
 * `count` of 25 and 20 rows.
 */
const NextAdvert = () => (
  <Sides>
    <SkeletonPreloader type="ad" count={1} />
  </Sides>
);

const Page = styled.View`
  flex: 1;
`;

const Sides = styled.View`
  padding: 0 16px;
`;
