/*
 * Lists the map's examples for the component gallery: its controls in two states, price markers,
 * and the whole map in four of its uses. Positions derive from the centre of Chișinău, and
 * handlers do nothing, so the examples show looks and not behaviour.
 */
import { useTranslation } from 'react-i18next';
import { useSharedValue } from 'react-native-reanimated';
import styled from 'styled-components/native';
import { Case } from '@/components/gallery/Case';
import { CHISINAU_CENTER_COORDINATE } from '@/config/map';
import type { Position } from '@/platform/map/types';
import { MapMarkers } from './cluster/MapMarkers';
import { makeShape } from './cluster/makeShape';
import { CompassTool } from './controls/CompassTool';
import { LocationControl } from './controls/LocationControl';
import { MapLogo } from './controls/MapLogo';
import { ViewSwitchControl } from './controls/ViewSwitchControl';
import { ZoomControl } from './controls/ZoomControl';
import { DrawDotsTool } from './drawing/DrawDotsTool';
import { DrawTool } from './drawing/DrawTool';
import { Map as AnyMap } from './Map';
import { MapCamera } from './MapCamera';
import { MapView } from './MapView';

const [lon, lat] = CHISINAU_CENTER_COORDINATE;
/**
 * The first corner isn't repeated at the end: closing the outline is left to the map.
 */
const area: Position[] = [
  [lon - 0.001, lat],
  [lon + 0.001, lat],
  [lon, lat + 0.001],
];
const press = () => {};

/**
 * The offsets are in degrees from the centre, so north -0.05 lies below it. The centroid is an
 * object with lng and lat, unlike the [lon, lat] pairs used elsewhere here.
 */
const clusterAt = (
  id: number,
  east: number,
  north: number,
  adCount: number,
  value: number,
  currency = 'eur',
) => ({
  id,
  adCount,
  buildingCount: 1,
  centroid: { lng: lon + east, lat: lat + north },
  minPrices: [{ currency, value }],
});
/**
 * Two clusters share this id, and makeShape gets it as markerId, so one shape can show both a
 * group and a single advert as pressed.
 */
const PRESSED = 1;
/**
 * Counts of 1 and more, prices from 540 to 25 million and two currencies cover short and long
 * labels.
 */
const clusters = [
  clusterAt(2, -0.1, 0.03, 25, 540),
  clusterAt(3, 0.08, 0.03, 1, 1_250_000),
  clusterAt(4, 0, -0.01, 1, 25_000_000, 'mdl'),
  clusterAt(PRESSED, -0.1, -0.05, 3, 540),
  clusterAt(PRESSED, 0.08, -0.05, 1, 74_900),
];

function Markers() {
  const { t } = useTranslation();
  const shape = makeShape(clusters, { markerId: PRESSED, visible: true, type: 'Cluster' }, t);

  return (
    <MapView mapViewType="map">
      <MapCamera initial={{ center: CHISINAU_CENTER_COORDINATE, zoom: 10 }} />
      <MapMarkers shape={shape} onMarkerPress={press} />
    </MapView>
  );
}

function Controls({ isOn }: { isOn: boolean }) {
  // The argument is only the starting value: a later change of isOn wouldn't turn the compass.
  // Here each instance keeps its isOn.
  const heading = useSharedValue(isOn ? 90 : 0);

  return (
    <Edge>
      <MapLogo />
      <LocationControl toggleLocation={press} locationRunning={isOn} />
      <ZoomControl />
      {isOn ? (
        <DrawTool isDrawMode handleDrawMode={press} />
      ) : (
        <DrawDotsTool isDrawDots={false} handleDrawDotsMode={press} />
      )}
      <CompassTool rotateAnim={heading} />
      <ViewSwitchControl mapViewType={isOn ? 'satelite' : 'map'} setMapViewType={press} />
    </Edge>
  );
}

/**
 * The whole map fills its parent with flex: 1, so each of these cases states a height.
 */
const Cases = () => (
  <>
    <Case name="controls, off and on" height={480}>
      <Row>
        <Controls isOn={false} />
        <Controls isOn />
      </Row>
    </Case>
    <Case name="markers, with the pressed ones below" height={300} isWide>
      <Markers />
    </Case>
    <Case name="ad-view" height={480} isWide>
      <AnyMap type="ad-view" tooltipText="str. Mihai Eminescu 12" />
    </Case>
    <Case name="ad-view with an area" height={480} isWide>
      <AnyMap type="ad-view" polygonCoordinates={area} />
    </Case>
    <Case name="add" height={480} isWide>
      <AnyMap type="add" mapCentroid={CHISINAU_CENTER_COORDINATE} zoom={15} />
    </Case>
    <Case name="add-cluster" height={480} isWide>
      <AnyMap
        type="add-cluster"
        currentFeature={{ center_lon: lon, center_lat: lat, zoom: 17, coordinates: area }}
      />
    </Case>
  </>
);

export const entry = { title: 'Map', Cases };

/**
 * Declared after the components that use it, which works because they read it when they render,
 * after the module has loaded.
 */
const Row = styled.View`
  flex: 1;
  flex-direction: row;
  gap: 16px;
`;

const Edge = styled.View`
  width: 110px;
  background-color: ${({ theme }) => theme.colors.mapContainer};
`;
