import type { Map as LibraryMap } from 'maplibre-gl';
import { useEffect, useState } from 'react';
import { useMapHost } from './host.web';
import type { PicturesProps } from './types';

/** What the bundler makes of a required image in the browser: its address and its size at normal density. */
type Picture = { uri: string; width: number };

/** Of the densities in which each image is built, the sharpest. */
const sharpest = (uri: string) => uri.replace(/(\.\w+)$/, '@3x$1');

async function addPicture(map: LibraryMap, name: string, { uri, width }: Picture) {
  if (map.hasImage(name)) return;
  const { data } = await map.loadImage(sharpest(uri));
  map.addImage(name, data, { pixelRatio: data.width / width });
}

/**
 * Shapes wait for their pictures: when one comes while the library works on a shape, presses on that shape fail from
 * then on.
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
