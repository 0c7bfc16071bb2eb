/*
 * Draws a map in the browser and passes its events to the props. One effect loads the library,
 * creates the map and stores it in `host`. Only then do the other effects apply the label and the
 * switches, the handle gets its methods and the children are rendered, with the host as their
 * context.
 */
import type { Map as LibraryMap, MapLibreEvent, MapMouseEvent } from 'maplibre-gl';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { useEffectEvent } from '../useEffectEvent';
import { loadLibrary, type MapHost, MapHostContext, pressShape } from './host.web';
import type { MapCanvasProps, Region } from './types';
import { useStyle } from './useStyle.web';

// the needed rules of the library's style sheet, which is mostly for its buttons
const rules = `
  .maplibregl-map { overflow: hidden; }
  .maplibregl-canvas { position: absolute; top: 0; left: 0; outline: none; touch-action: none; }
  .maplibregl-interactive { cursor: grab; user-select: none; -webkit-user-select: none; }
  .maplibregl-interactive:active { cursor: grabbing; }
  .maplibregl-marker { position: absolute; top: 0; left: 0; will-change: transform; }
`;

type MoveEvent = MapLibreEvent & { originalEvent?: unknown; isResize?: boolean };

/**
 * A bearing of -90 becomes a heading of 270, while 90 stays 90, since 450 % 360 is 90. A move
 * counts as the user's if it carries a browser event.
 */
const regionOf = ({ target: map, originalEvent }: MoveEvent): Region => {
  const bounds = map.getBounds();
  return {
    zoom: map.getZoom(),
    heading: (map.getBearing() + 360) % 360,
    bounds: { ne: bounds.getNorthEast().toArray(), sw: bounds.getSouthWest().toArray() },
    isByUser: !!originalEvent,
  };
};

const toggle = (handler: { enable(): void; disable(): void }, isOn: boolean) =>
  isOn ? handler.enable() : handler.disable();

export function MapCanvas({
  label,
  styleUrl,
  scrollEnabled = true,
  zoomEnabled = true,
  pitchEnabled = true,
  rotateEnabled = true,
  onPress,
  onRegionIsChanging,
  onRegionDidChange,
  onStyleDrawn,
  onDrawn,
  onFailure,
  ref,
  children,
}: MapCanvasProps) {
  const frame = useRef<HTMLDivElement>(null);
  const [host, setHost] = useState<MapHost>();
  const map = host?.map;
  const builtStyles = useStyle(map, styleUrl, onStyleDrawn);

  const fail = useEffectEvent((failure: Parameters<NonNullable<typeof onFailure>>[0]) =>
    onFailure?.(failure),
  );
  const report = useEffectEvent((event: MoveEvent) => {
    // A resize fires move events too. The observer below passes `isResize` to the library, which
    // copies it to these events, so that they aren't reported as a changed region.
    if (event.isResize) return;
    if (event.type === 'move') onRegionIsChanging?.(regionOf(event));
    else onRegionDidChange?.(regionOf(event));
  });
  const announceDrawn = useEffectEvent(() => onDrawn?.());
  const press = useEffectEvent(({ point, lngLat }: Pick<MapMouseEvent, 'point' | 'lngLat'>) => {
    if (host && !pressShape(host, point)) onPress?.(lngLat.toArray());
  });

  /** For keyboard users, who move the map by the arrow keys until their target is in the middle. */
  const pressMiddle = useEffectEvent(({ key, repeat }: KeyboardEvent) => {
    if (!map || key !== 'Enter' || repeat) return;
    const lngLat = map.getCenter();
    // Takes the same way as a click, so a shape in the middle gets the press before `onPress`
    // does.
    press({ point: map.project(lngLat), lngLat });
  });

  useEffect(() => {
    let created: LibraryMap | undefined;
    // The library may arrive after the component has unmounted. The clean-up has then already run,
    // and nothing would remove a map created now.
    let isWanted = true;
    const observer = new ResizeObserver(([entry]) => {
      // a covered screen has no size in the browser: the map keeps its last one
      if (entry?.contentRect.width) created?.resize({ isResize: true });
    });

    const open = async () => {
      const library = await loadLibrary().catch(() => fail('offline'));
      if (!library || !isWanted) return;
      try {
        // The library's own `trackResize` is off because the observer does that work: it skips a
        // width of 0 and marks the events.
        created = new library.Map({
          container: frame.current!,
          attributionControl: false,
          maplibreLogo: false,
          trackResize: false,
        });
      } catch {
        fail('unsupported');
        return;
      }
      created.on('move', report);
      created.on('moveend', report);
      // The library is idle again after each change has been drawn, so `onDrawn` can be called
      // many times.
      created.on('idle', announceDrawn);
      created.on('click', press);
      created.getCanvas().addEventListener('keydown', pressMiddle);
      observer.observe(frame.current!);
      // The context below gets copies of this object with the current `builtStyles`, but they
      // share this one set of shapes.
      setHost({ library, map: created, builtStyles: 0, pressableShapes: new Set() });
    };
    open();

    return () => {
      isWanted = false;
      observer.disconnect();
      // after the shapes and pins, which remove themselves when they unmount
      queueMicrotask(() => created?.remove());
    };
  }, []);

  useEffect(() => {
    if (map) map.getCanvas().ariaLabel = label;
  }, [map, label]);

  useEffect(() => {
    if (!map) return;
    toggle(map.dragPan, scrollEnabled);
    toggle(map.scrollZoom, zoomEnabled);
    toggle(map.doubleClickZoom, zoomEnabled);
    toggle(map.boxZoom, zoomEnabled);
    toggle(map.touchZoomRotate, zoomEnabled);
    // Rotation by two fingers is a part of the zoom handler: with `zoomEnabled` off it doesn't
    // work, even if `rotateEnabled` is on.
    if (rotateEnabled) map.touchZoomRotate.enableRotation();
    else map.touchZoomRotate.disableRotation();
    toggle(map.dragRotate, rotateEnabled);
    toggle(map.touchPitch, pitchEnabled);
    // One handler both moves and zooms the map by keys, so it may run only if both are allowed.
    toggle(map.keyboard, scrollEnabled && zoomEnabled);
  }, [map, scrollEnabled, zoomEnabled, pitchEnabled, rotateEnabled]);

  // Until the map exists the handle is undefined, which the `!` hides from the type check. Callers
  // have to expect an empty ref.
  useImperativeHandle(
    ref,
    () =>
      (map && {
        getZoom: async () => map.getZoom(),
        getPosition: async ({ x, y }) => map.unproject([x, y]).toArray(),
      })!,
    [map],
  );

  return (
    <>
      <style href="map" precedence="default">
        {rules}
      </style>
      <div ref={frame} style={{ position: 'absolute', inset: 0 }} />
      {host && <MapHostContext value={{ ...host, builtStyles }}>{children}</MapHostContext>}
    </>
  );
}
