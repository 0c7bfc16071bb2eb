import type { Map as LibraryMap, StyleSpecification } from 'maplibre-gl';
import { useEffect, useRef, useState } from 'react';
import { appFetch } from '@/platform/fetch';
import { useEffectEvent } from '../useEffectEvent';

/** Milliseconds after which a style that didn't arrive is asked for again. */
const PATIENCE = 5000;

async function fetchStyle(url: string): Promise<StyleSpecification> {
  const response = await appFetch(url);
  if (!response.ok) throw new Error(`The map's style answers ${response.status}`);
  return response.json();
}

/** The next style with the shapes that are drawn on the one in sight. */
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

/** Puts the style on the map, under the shapes that are there. Counts the styles that were built from nothing. */
export function useStyle(map: LibraryMap | undefined, url: string, onDrawn?: () => void) {
  const [builtStyles, setBuiltStyles] = useState(0);
  const [style, setStyle] = useState<StyleSpecification>();
  const former = useRef<StyleSpecification>(undefined);
  const announce = useEffectEvent(() => onDrawn?.());

  useEffect(() => {
    map?.on('style.load', () => setBuiltStyles((count) => count + 1));
  }, [map]);

  // on its way together with the library
  useEffect(() => {
    let isWanted = true;
    let timer: ReturnType<typeof setTimeout>;

    const load = () =>
      fetchStyle(url).then(
        (loaded) => isWanted && setStyle(loaded),
        () => {
          if (isWanted) timer = setTimeout(load, PATIENCE);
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
    const isShape = (source: string) => !former.current?.sources[source];
    map.setStyle(style, { transformStyle: (shown, next) => withShapes(shown, next, isShape) });
    former.current = style;
    map.once('idle', announce);
    return () => {
      map.off('idle', announce);
    };
  }, [map, style]);

  return builtStyles;
}
