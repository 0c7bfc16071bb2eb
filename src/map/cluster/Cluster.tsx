/*
 * Shows the clusters of the current search and opens the adverts of a pressed one. A settled move
 * or a drawn ring goes to ask of useClusters; makeShape combines the resulting points with the
 * selection into the shape that MapMarkers draws. Pressing a marker sets the selection, which
 * highlights it and opens the sheet, and moves the camera. What decides about the next request is
 * kept in refs, as changing it needs no render.
 */
import { useContext, useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import type { Position, Region } from '@/platform/map/types';
import { MapContext } from '@/state/contexts';
import { BUTTONS_WIDTH } from '../controls/MapButton';
import { DrawTool } from '../drawing/DrawTool';
import { MapPolygon } from '../drawing/MapPolygon';
import { useDrawPolygonMapUtils } from '../drawing/useDrawPolygonMapUtils';
import { MapCamera } from '../MapCamera';
import { MapView, type MapViewType } from '../MapView';
import { MapBottomSheet } from './MapBottomSheet';
import { MapMarkers } from './MapMarkers';
import { type MarkerProperties, type MarkerSelection, makeShape } from './makeShape';
import { type AreaPoint, useClusters } from './useClusters';

type Props = { mapViewType: MapViewType; handleMapMove: (region: Region) => void };

/**
 * One shared object, because unselect compares selections by identity.
 */
const noSelection: MarkerSelection = { markerId: 0, visible: false, type: '' };

/** Animations end slightly below their target zoom. */
const wholeZoom = (zoom: number) => Math.floor(zoom + 0.001);

/**
 * Clockwise from the north-west and not closed: ne [29, 48] with sw [27, 46] gives (27, 48), (29,
 * 48), (29, 46), (27, 46).
 */
const cornersOf = ({ ne: [east, north], sw: [west, south] }: Region['bounds']): AreaPoint[] => [
  { lng: west, lat: north },
  { lng: east, lat: north },
  { lng: east, lat: south },
  { lng: west, lat: south },
];

/** The current search's adverts on the map, in the visible part of it or in an area that the user has drawn. */
export function Cluster({ mapViewType, handleMapMove }: Props) {
  const { t } = useTranslation();
  const { mapViewRef, cameraRef } = useContext(MapContext);
  const [selection, setSelection] = useState(noSelection);
  const { points, isLoading, ask, askForStyle } = useClusters(mapViewType);
  // Stays true once set, so later markers don't bring back the temporary bubbles.
  const [areMarkersDrawn, setAreMarkersDrawn] = useState(false);
  // While this is set, moves load this area instead of the visible part.
  const drawnArea = useRef<AreaPoint[]>(undefined);
  // differs from the initial zoom, so that the first view is loaded
  const askedZoom = useRef(8);
  // Set by the locate button until the next settled move, which then loads even at an unchanged
  // zoom.
  const isLocating = useRef(false);

  /** Keeps a marker that was pressed while the request was pending. */
  const unselect = () => setSelection((current) => (current === selection ? noSelection : current));

  const settle = (region: Region) => {
    const { zoom, bounds, isByUser } = region;
    // in browsers the map snaps to north by itself after a drag
    handleMapMove(region);
    const nextZoom = wholeZoom(zoom);
    // A move by the map itself matters only when it reaches another whole zoom: after a request at
    // 15, settling at 15.4 sends nothing. A move by the user loads at any zoom, since the visible
    // part may have changed.
    if (!isByUser && !isLocating.current && nextZoom === askedZoom.current) return;
    isLocating.current = false;
    askedZoom.current = nextZoom;
    ask({ zoom: nextZoom, polygon: { points: drawnArea.current ?? cornersOf(bounds) } }, unselect);
  };

  const onPolygonDraw = (ring: Position[]) => {
    const area = ring.map(([lng, lat]) => ({ lng, lat }));
    // An empty ring removes the area, so the next settled move that loads uses the visible bounds
    // again.
    drawnArea.current = area.length ? area : undefined;
    // No zoom is passed, so ask keeps the one of the last view.
    ask({ polygon: { points: area } }, area.length ? unselect : undefined);
  };
  const { isDrawMode, handleDrawMode, polygonCoords, touchHandlers } = useDrawPolygonMapUtils(onPolygonDraw);

  const pressMarker = async ({ id, lon, lat, type, origin }: MarkerProperties) => {
    const isReal = origin === 'real';
    // A group has no adverts to open, so pressing it closes an open sheet at once.
    if (!isReal) setSelection(noSelection);
    const zoom = await mapViewRef.current?.getZoom();
    if (zoom === undefined) return;
    const center: Position = [lon, lat];
    if (isReal) {
      setSelection({ markerId: id, visible: true, type });
      // Keeps the zoom: another whole zoom would make settle load again, and that answer would
      // close the sheet that has just opened.
      cameraRef.current?.move({ center, zoom, bottomInset: 100, duration: 800 });
    } else {
      // keeps the group's markers from ending up under the buttons
      const rightInset = BUTTONS_WIDTH;
      // Two levels closer is another whole zoom, so settle loads the clusters for it when the
      // flight ends.
      cameraRef.current?.move({ center, zoom: zoom + 2, rightInset, duration: 1000, mode: 'flyTo' });
    }
  };

  const shape = useMemo(() => makeShape(points, selection, t), [points, selection, t]);
  const hasMarkers = !!shape.features.length;

  return (
    <>
      <MapView
        mapViewType={mapViewType}
        isLoading={isLoading || (hasMarkers && !areMarkersDrawn)}
        scrollEnabled={!isDrawMode}
        zoomEnabled={!isDrawMode}
        onPress={() => setSelection(noSelection)}
        onRegionDidChange={settle}
        onRegionIsChanging={(region) => region.isByUser && handleMapMove(region)}
        onStyleDrawn={askForStyle}
        onDrawn={() => hasMarkers && setAreMarkersDrawn(true)}
        onLocate={() => {
          isLocating.current = true;
        }}
      >
        <MapCamera />
        {!isDrawMode && (
          <MapMarkers shape={shape} isTextAwaited={!areMarkersDrawn} onMarkerPress={pressMarker} />
        )}
        <MapPolygon polygonCoords={polygonCoords} showFillLayer={!isDrawMode} />
      </MapView>
      {isDrawMode && <View testID="map-drawing" style={StyleSheet.absoluteFill} {...touchHandlers} />}
      <DrawTool isDrawMode={isDrawMode} handleDrawMode={handleDrawMode} />
      <MapBottomSheet
        visible={selection.visible}
        id={selection.markerId}
        type={selection.type}
        onBottomSheetClose={() => setSelection((current) => ({ ...current, visible: false }))}
      />
    </>
  );
}
