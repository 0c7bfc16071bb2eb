/*
 * Loads the adverts of one marker for the current search and shows them in a sheet over the map.
 * The request is skipped while the sheet is hidden; its last visible state stays in a ref, so
 * content and height don't jump during closing. That kept state gives BuildingAds its adverts and
 * getBottomSheetHeight the count and type, from which the snap points follow.
 */
import { useContext, useMemo, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { useTheme } from 'styled-components/native';
import { ModalSheet } from '@/components/sheet/ModalSheet';
import { IS_IOS } from '@/config/device';
import { api } from '@/graphql/api';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { UserPreferenciesContext } from '@/state/contexts';
import { useShownSearch } from '@/state/shownSearch';
import { BottomSheetHandle } from './BottomSheetHandle';
import { BuildingAds } from './BuildingAds';
import { getBottomSheetHeight } from './getBottomSheetHeight';
import type { MarkerSelection } from './makeShape';
import { useSheetVisibility } from './useSheetVisibility';

type Props = {
  visible: boolean;
  /** The marker's id. */
  id: number;
  type: MarkerSelection['type'];
  /** The user has closed it. */
  onBottomSheetClose: () => void;
};

/** The adverts of the pressed marker. The map above stays usable. */
export function MapBottomSheet({ visible, id, type, onBottomSheetClose }: Props) {
  const { t } = useTranslation();
  const { colors, cardHeight } = useTheme();
  const { height: windowHeight, isLandscape } = useDimensionScreen();
  const { isHorizontalViewType } = useContext(UserPreferenciesContext);
  const { category, subcategory, filters, search } = useShownSearch();
  const sheet = useSheetVisibility(visible, onBottomSheetClose);

  const input = {
    id,
    filters,
    categoryId: category.id,
    subcategoryId: subcategory.id,
    query: search.query,
  };
  // Id 0 means that no marker is selected. Cached adverts appear at once and are still refreshed
  // from the network, and notifyOnNetworkStatusChange makes a retry show as loading.
  const request = api.category_map.GetBuildingAds({
    variables: { input },
    skip: !visible || !id,
    fetchPolicy: 'cache-and-network',
    context: { needs: 'buildingAds' },
    notifyOnNetworkStatusChange: true,
  });
  // keeps showing the previous content while the sheet closes
  const current = { ...request, type };
  // The type is kept along with the request, because clearing the selection resets it to '', which
  // would change the height.
  const shown = useRef(current);
  if (visible) shown.current = current;
  const { data, loading, error, refetch, type: shownType } = shown.current;
  const ads = data?.buildingAds?.ads ?? [];

  // With no adverts yet, the height is that for one. At a cardHeight of 116, two adverts of a
  // Cluster in a list give 2 * 116 + 100 = 332.
  const height = getBottomSheetHeight({
    count: ads.length,
    cardHeight,
    type: shownType,
    isHorizontalViewType,
  });
  // Portrait has two stops, the fitting height and a nearly full one: a window of 800 gives 600 on
  // iOS and 670 elsewhere.
  const snapPoints = useMemo(
    () => (isLandscape ? [windowHeight - 150] : [height, windowHeight - (IS_IOS ? 200 : 130)]),
    [isLandscape, windowHeight, height],
  );

  return (
    <ModalSheet
      {...sheet}
      name={t('ads')}
      snapPoints={snapPoints}
      enableOverDrag={false}
      isBlocking={false}
      handleComponent={BottomSheetHandle}
      backgroundStyle={{ backgroundColor: colors.pageBackground }}
    >
      <BuildingAds {...{ ads, loading, error, refetch }} />
    </ModalSheet>
  );
}
