/*
 * Shows the slider with mixed media, with locked pictures and without pictures.
 */
import { Case } from '@/components/gallery/Case';
import { Slider } from './Slider';

/**
 * Twelve is two more than the ten pictures that stay open under the limit, so the second case ends
 * with two locked ones.
 */
const photos = Array.from({ length: 12 }, (_, index) => `car-${100 + index}-1.jpg`);
const video = { thumbnail_url: '', video_url: 'https://example.com/video' };

const Cases = () => (
  <>
    <Case name="pictures and a video" isWide>
      <Slider images={photos.slice(0, 3)} videos={[video]} />
    </Case>
    <Case name="over the limit, for its owner" isWide>
      <Slider images={photos} isImagesLimited />
    </Case>
    <Case name="video only" isWide>
      <Slider videos={[video]} />
    </Case>
  </>
);

export const entry = { title: 'Slider', Cases };
