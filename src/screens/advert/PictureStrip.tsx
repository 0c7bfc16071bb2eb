/*
 * Shows pictures and then video thumbnails as equal squares in a horizontal strip that moves a
 * page at a time.
 */
import { Image } from 'expo-image';
import { ScrollView } from 'react-native';
import { GALLERY_URI_PATH, IMAGE_URI_PATH } from '@/config/pictures';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import type { Video } from './data/readAdvert';

/** The advert's pictures side by side. */
export function PictureStrip({ images, videos }: { images: string[]; videos: Video[] }) {
  const { width, isLandscape } = useDimensionScreen();
  // A landscape width of 800 gives squares of 800 / 2 - 58 = 342; in portrait a square takes the
  // full width.
  const side = isLandscape ? width / 2 - 58 : width;
  // Pictures are names that need a path, and `IMAGE_URI_PATH` gives their placeholder. Thumbnails
  // are used as they come, without one.
  const pictures = [
    ...images.map((name) => ({ source: GALLERY_URI_PATH + name, placeholder: IMAGE_URI_PATH + name })),
    ...videos.map((video) => ({ source: video.thumbnail_url, placeholder: undefined })),
  ];

  // Keys are positions, so a name that occurs twice doesn't clash.
  return (
    <ScrollView horizontal pagingEnabled showsHorizontalScrollIndicator={false} style={{ height: side }}>
      {pictures.map(({ source, placeholder }, position) => (
        <Image
          key={position}
          source={source}
          placeholder={placeholder}
          contentFit="cover"
          placeholderContentFit="cover"
          style={{ width: side, height: side }}
        />
      ))}
    </ScrollView>
  );
}
