import type { Map as LibraryMap } from 'maplibre-gl';
import { useEffect, useState } from 'react';
import { useMapHost } from './host.web';
import type { PicturesProps } from './types';

/** A required image in the browser: its address, and its size at normal density. */
type Picture = { uri: string; width: number };

/** The address of the image in the highest density. */
const sharpest = (uri: string) => uri.replace(/(\.\w+)$/, '@3x$1');

async function addPicture(map: LibraryMap, name: string, { uri, width }: Picture) {
  if (map.hasImage(name)) return;
  const { data } = await map.loadImage(sharpest(uri));
  map.addImage(name, data, { pixelRatio: data.width / width });
}

/**
 * Renders the shapes after their pictures: if a picture loads while the library builds a shape, presses on that shape
 * no longer work.
 */
export function Pictures({ pictures, children }: PicturesProps) {
  const { map, builtStyles } = useMapHost();
  const [readyStyle, setReadyStyle] = useState(0);

  useEffect(() => {
    if (!builtStyles) return;
    const adding = Object.entries(pictures).map(([name, picture]) =>
      addPicture(map, name, picture as unknown as Picture),
    );
    Promise.allSettled(adding).then(() => setReadyStyle(builtStyles));
  }, [map, builtStyles, pictures]);

  return readyStyle && readyStyle === builtStyles ? children : null;
}
