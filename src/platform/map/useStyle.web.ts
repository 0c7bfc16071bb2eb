import type { Map as LibraryMap, StyleSpecification } from 'maplibre-gl';
import { useEffect, useRef, useState } from 'react';
import { appFetch } from '@/platform/fetch';
import { useEffectEvent } from '../useEffectEvent';

/** Milliseconds until a failed request for the style is sent again. */
const RETRY_DELAY = 5000;

async function fetchStyle(url: string): Promise<StyleSpecification> {
  const response = await appFetch(url);
  if (!response.ok) throw new Error(`The map's style answers ${response.status}`);
  return response.json();
}

/** Adds the app's shapes on the present style to the next one. */
function withShapes(
  shown: StyleSpecification | undefined,
  next: StyleSpecification,
  isShape: (source: string) => boolean,
): StyleSpecification {
  const shapes = Object.entries(shown?.sources ?? {}).filter(([source]) => isShape(source));
  const layers = (shown?.layers ?? []).filter(
    (layer) => 'source' in layer && isShape(layer.source as string),
  );
  return {
    ...next,
    sources: { ...next.sources, ...Object.fromEntries(shapes) },
    layers: [...next.layers, ...layers],
  };
}

/** Sets the map's style and keeps the shapes on it. Returns the number of full loads, which remove all shapes. */
export function useStyle(map: LibraryMap | undefined, url: string, onDrawn?: () => void) {
  const [builtStyles, setBuiltStyles] = useState(0);
  const [style, setStyle] = useState<StyleSpecification>();
  const previous = useRef<StyleSpecification>(undefined);
  const announce = useEffectEvent(() => onDrawn?.());

  useEffect(() => {
    map?.on('style.load', () => setBuiltStyles((count) => count + 1));
  }, [map]);

  // doesn't wait for the library, so that both load at the same time
  useEffect(() => {
    let isWanted = true;
    let timer: ReturnType<typeof setTimeout>;

    const load = () =>
      fetchStyle(url).then(
        (loaded) => isWanted && setStyle(loaded),
        () => {
          if (isWanted) timer = setTimeout(load, RETRY_DELAY);
        },
      );
    load();

    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [url]);

  useEffect(() => {
    if (!map || !style) return;
    const isShape = (source: string) => !previous.current?.sources[source];
    map.setStyle(style, { transformStyle: (shown, next) => withShapes(shown, next, isShape) });
    previous.current = style;
    map.once('idle', announce);
    return () => {
      map.off('idle', announce);
    };
  }, [map, style]);

  return builtStyles;
}
