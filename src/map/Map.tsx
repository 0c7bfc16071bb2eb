import { type ReactElement, useCallback, useMemo, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import { ModalSheetHost } from '@/components/sheet/ModalSheet';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import type { CameraHandle, MapViewHandle, Position, Region } from '@/platform/map/types';
import { MapContext } from '@/state/contexts';
import { Cluster } from './cluster/Cluster';
import { CompassTool } from './controls/CompassTool';
import { BUTTONS_WIDTH } from './controls/MapButton';
import { MapLogo } from './controls/MapLogo';
import { ViewSwitchControl } from './controls/ViewSwitchControl';
import { ZoomControl } from './controls/ZoomControl';
import { type DotsFeature, DotsMap } from './drawing/DotsMap';
import type { MapViewType } from './MapView';
import { AdViewMap } from './place/AdViewMap';
import { LocationPickerMap, type MapClick } from './place/LocationPickerMap';
import { useLocationPermission } from './useLocationPermission';

type Props = {
  /** "add" picks a place, "ad-view" shows one, "cluster" searches, "add-cluster" marks an area dot by dot. */
  type: 'add' | 'ad-view' | (string & {});
  /** The place that is marked. */
  mapCentroid?: Position;
  handleMapClick?: (click: MapClick) => void;
  zoom?: number;
  tooltipText?: string;
  /** An area that is outlined instead of the tooltip. */
  polygonCoordinates?: Position[];
  setDots?: (area: DotsFeature) => void;
  currentFeature?: Partial<DotsFeature>;
  /** Over everything else. */
  NavigationButton?: ReactElement;
};

/** Too low for one column of buttons, as a phone that lies on its side. */
const LOW_WINDOW = 564;

/** A map with its buttons, in all uses that the app has for one. */
// biome-ignore lint/suspicious/noShadowRestrictedNames: no file that draws a map needs the language's own
export function Map({ type, setDots, currentFeature, NavigationButton, ...place }: Props) {
  const [mapViewType, setMapViewType] = useState<MapViewType>('map');
  const rotateAnim = useSharedValue(0);
  const mapViewRef = useRef<MapViewHandle>(null);
  const cameraRef = useRef<CameraHandle>(null);
  // each map has its own, also while another lies above it
  const references = useMemo(() => ({ mapViewRef, cameraRef }), []);
  const { height } = useDimensionScreen();
  const { top, bottom } = useSafeAreaInsets();
  useLocationPermission();

  const handleMapMove = useCallback(({ heading }: Region) => {
    rotateAnim.value = heading;
  }, []);
  const shared = { mapViewType, handleMapMove };

  return (
    <MapContext value={references}>
      <ModalSheetHost>
        <Frame>
          {type === 'add' && <LocationPickerMap {...shared} {...place} />}
          {type === 'ad-view' && <AdViewMap {...shared} {...place} />}
          {type === 'cluster' && <Cluster {...shared} />}
          {type === 'add-cluster' && (
            <DotsMap {...shared} setDots={setDots} currentFeature={currentFeature} />
          )}
          <MapLogo />
          <ZoomControl />
          <LowerControls style={{ right: height - top - bottom < LOW_WINDOW ? BUTTONS_WIDTH : 0 }}>
            <CompassTool rotateAnim={rotateAnim} />
            <ViewSwitchControl mapViewType={mapViewType} setMapViewType={setMapViewType} />
          </LowerControls>
          {NavigationButton}
        </Frame>
      </ModalSheetHost>
    </MapContext>
  );
}

const Frame = styled.View`
  flex: 1;
  overflow: hidden;
  background-color: ${({ theme }) => theme.colors.mapContainer};
`;

const LowerControls = styled.View`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 0;
  pointer-events: box-none;
`;
