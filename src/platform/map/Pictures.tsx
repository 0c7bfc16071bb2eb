import { Images } from '@maplibre/maplibre-react-native';
import type { PicturesProps } from './types';

/** Images for the layers of shapes. */
export const Pictures = ({ pictures, children }: PicturesProps) => (
  <>
    <Images images={pictures} />
    {children}
  </>
);
