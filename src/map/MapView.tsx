/*
 * Shows the map canvas together with the user's position, the location button and a loader, or a
 * full-page message if the map fails. The canvas and camera references come from MapContext, so
 * the button can move a camera that was passed in as a child.
 */
import { useContext, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { CHISINAU_CENTER_COORDINATE } from '@/config/map';
import { NETWORK_FAILED } from '@/platform/fetch';
import { MapCanvas } from '@/platform/map/MapCanvas';
import type { MapCanvasProps, MapFailure } from '@/platform/map/types';
import { UserPosition } from '@/platform/map/UserPosition';
import { settings } from '@/platform/settings';
import { MapContext } from '@/state/contexts';
import { LocationControl } from './controls/LocationControl';
import { MapLoader } from './controls/MapLoader';

/** The styles' names on the map's server. */
export type MapViewType = 'map' | 'satelite';

type Props = Omit<MapCanvasProps, 'label' | 'styleUrl' | 'onFailure' | 'ref'> & {
  mapViewType: MapViewType;
  /** The map's content is being loaded. */
  isLoading?: boolean;
  /** The camera begins to move to the user's position. */
  onLocate?: () => void;
};

const styleUrl = (mapViewType: MapViewType) =>
  `${settings.MAP_URL}/api/tiles/styles/${mapViewType}/style.json`;

/** Metres. */
const MIN_DISPLACEMENT = 500;

/** The map with the user's position, which is tracked from the start and shown on request. */
export function MapView({
  mapViewType,
  isLoading = false,
  onLocate,
  onStyleDrawn,
  children,
  ...canvas
}: Props) {
  const { t } = useTranslation();
  const { mapViewRef, cameraRef } = useContext(MapContext);
  const [locationRunning, setLocationRunning] = useState(false);
  // Holds the city centre until the first position arrives. As a ref it takes updates without
  // rendering again.
  const position = useRef(CHISINAU_CENTER_COORDINATE);
  const [failure, setFailure] = useState<MapFailure>();
  // Never set back to false, so a later change of style doesn't bring the loader back.
  const [hasStyle, setHasStyle] = useState(false);

  const toggleLocation = () => {
    setLocationRunning(!locationRunning);
    // locationRunning still has its old value here: true means the position was just switched off,
    // so the camera stays. Without a camera the switch still flips, but nothing moves.
    if (locationRunning || !cameraRef.current) return;
    onLocate?.();
    cameraRef.current.move({ center: position.current, zoom: 15, duration: 1000, mode: 'flyTo' });
  };

  // These returns must stay below all hooks, since React needs the same hooks on each render.
  // Retrying clears the failure, which mounts a new canvas.
  if (failure === 'unsupported') return <EmptyPage text="map_not_supported" maxWidth={240} />;
  if (failure === 'offline')
    return <ErrorPage error={{ message: NETWORK_FAILED }} refetch={async () => setFailure(undefined)} />;

  return (
    <>
      <MapCanvas
        {...canvas}
        ref={mapViewRef}
        label={t('map')}
        styleUrl={styleUrl(mapViewType)}
        onStyleDrawn={() => {
          setHasStyle(true);
          onStyleDrawn?.();
        }}
        onFailure={setFailure}
      >
        {children}
        <UserPosition
          isShown={locationRunning}
          minDisplacement={MIN_DISPLACEMENT}
          onMove={(next) => {
            // Runs even while the position is hidden, so the first press can fly to a known place.
            position.current = next;
          }}
        />
      </MapCanvas>
      {(isLoading || !hasStyle) && <MapLoader />}
      <LocationControl toggleLocation={toggleLocation} locationRunning={locationRunning} />
    </>
  );
}
