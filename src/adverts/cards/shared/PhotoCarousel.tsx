import { useIsFocused } from '@react-navigation/native';
import { startTransition, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { Carousel, type CarouselPanGesture } from 'react-native-reanimated-carousel';
import { CardPhoto } from './CardPhoto';

const PHOTO_TIME = 3000;
const REST_TIME = 700;

const overStillPhoto = { ...StyleSheet.absoluteFill, width: '100%' } as const;

/** Only sideways swipes turn the photos: the list around the card keeps scrolling. */
const leaveScrollingToList = (gesture: CarouselPanGesture) => {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  gesture.config.touchAction = 'pan-y';
};

/**
 * The photos of an advert with the paid animation, turning by themselves. It is a heavy piece and the first photo
 * stands still for a while anyway, so cards that only fly past or have just opened go without.
 */
export function PhotoCarousel({ images }: { images: string[] }) {
  const [isAtRest, setIsAtRest] = useState(false);
  const isInSight = useIsFocused();
  const isMotionReduced = useReducedMotion();

  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setIsAtRest(true)), REST_TIME);
    return () => clearTimeout(timer);
  }, []);

  if (!isAtRest) return null;

  return (
    <Carousel
      data={images}
      renderItem={({ item }) => <CardPhoto name={item} />}
      loop
      autoplay={isInSight && !isMotionReduced}
      autoplayInterval={PHOTO_TIME}
      renderWindowSize={3}
      onConfigurePanGesture={leaveScrollingToList}
      style={overStillPhoto}
    />
  );
}
