/*
 * Puts the search header above the map and hands the map a button that leads to the list.
 * useMapAdsScreen decides whether there is a map and where the button goes. While hasMap is false,
 * only the header and the autocomplete are rendered, until the hook has replaced this screen with
 * the list.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import SimpleButton from '@/components/buttons/SimpleButton';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { Map as SearchMap } from '@/map/Map';
import { Autocomplete } from '@/older/overlay/Autocomplete';
import { FloatingPlace } from '../FloatingPlace';
import { SearchHeader } from '../header/SearchHeader';
import { useMapAdsScreen } from './useMapAdsScreen';

/** The results of the current search on a map. */
export function MapAdsScreen() {
  const { hasMap, handlePress } = useMapAdsScreen();

  return (
    <SafeAreaViewContainer>
      <SearchHeader analyticsLocation={AnalyticsLocationsEnum.SUBCATEGORY} />
      <Autocomplete />
      {hasMap && (
        <ScreenPressGuard isReadyOnReturn>
          <SearchMap type="cluster" NavigationButton={<ListButton onPress={handlePress} />} />
        </ScreenPressGuard>
      )}
    </SafeAreaViewContainer>
  );
}

/**
 * Passed to the map as an element, so it is rendered inside the map's tree, where FloatingPlace
 * positions it absolutely.
 */
function ListButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();

  return (
    <Place>
      <SimpleButton type="primary" icon="list" iconSize={14} text={t('show_list')} onPress={onPress} />
    </Place>
  );
}

/**
 * FloatingPlace sets a height but no padding, so each button adds its own: 5px here, 12px in
 * OnMapButton.
 */
const Place = styled(FloatingPlace)`
  padding: 0 5px;
`;
