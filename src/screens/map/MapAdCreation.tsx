/*
 * Fills the screen with a map of one advert's place, taken entirely from the route's parameters.
 */
import { useTranslation } from 'react-i18next';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenNamesEnum } from '@/config/screenNames';
import { Map as PlaceMap } from '@/map/Map';
import { useScreenParams } from '@/routes/useScreenParams';

/** An advert's place on a full-screen map. */
export function MapAdCreation() {
  const { t } = useTranslation();
  // Only centerCoordinates is renamed for the map. The other parameters are passed on as they are,
  // after the fixed props, so one with the same name would win.
  const { centerCoordinates, ...place } = useScreenParams(ScreenNamesEnum.MAP_AD_VIEW);

  return (
    <SafeAreaViewContainer>
      <Header transparent name={t('map')} />
      <PlaceMap type="ad-view" mapCentroid={centerCoordinates} {...place} />
    </SafeAreaViewContainer>
  );
}
