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
  /**
   * "add" picks a place, "ad-view" shows one, "cluster" searches, "add-cluster" marks an area by tapping its corners.
   */
  type: 'add' | 'ad-view' | (string & {});
  /** The place that is marked. */
  mapCentroid?: Position;
  handleMapClick?: (click: MapClick) => void;
  zoom?: number;
  tooltipText?: string;
  /** An area to outline instead of showing the tooltip. */
  polygonCoordinates?: Position[];
  setDots?: (area: DotsFeature) => void;
  currentFeature?: Partial<DotsFeature>;
  /** Drawn above the map and its buttons. */
  NavigationButton?: ReactElement;
};

/** In lower windows, such as a phone in landscape, the buttons don't fit into one column. */
const LOW_WINDOW = 564;

/** A map with its buttons, for all screens that show one. */
// biome-ignore lint/suspicious/noShadowRestrictedNames: files that draw a map don't use the built-in Map
export function Map({ type, setDots, currentFeature, NavigationButton, ...place }: Props) {
  const [mapViewType, setMapViewType] = useState<MapViewType>('map');
  const rotateAnim = useSharedValue(0);
  const mapViewRef = useRef<MapViewHandle>(null);
  const cameraRef = useRef<CameraHandle>(null);
  // each map needs its own references, since several can be mounted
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
