import { RemoteImage } from '@/components/pictures/RemoteImage';
import { IMAGE_URI_PATH } from '@/config/pictures';

const fill = { width: '100%', height: '100%' } as const;

/** A row that is reused for another advert must not show the former one's picture while it waits for its own. */
export const CardPhoto = ({ name, folder = IMAGE_URI_PATH }: { name: string; folder?: string }) => (
  <RemoteImage
    source={`${folder}${name}`}
    recyclingKey={name}
    cachePolicy="memory-disk"
    contentFit="cover"
    style={fill}
  />
);
