/*
 * Shows one photo by file name, cropped to fill its parent, which must therefore have a size.
 */
import { RemoteImage } from '@/components/pictures/RemoteImage';
import { IMAGE_URI_PATH } from '@/config/pictures';

const fill = { width: '100%', height: '100%' } as const;

export const CardPhoto = ({ name, folder = IMAGE_URI_PATH }: { name: string; folder?: string }) => (
  <RemoteImage source={`${folder}${name}`} cachePolicy="memory-disk" contentFit="cover" style={fill} />
);
