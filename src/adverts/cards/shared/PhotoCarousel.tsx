import { useIsFocused } from '@react-navigation/native';
import { startTransition, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useReducedMotion } from 'react-native-reanimated';
import { Carousel, type CarouselPanGesture } from 'react-native-reanimated-carousel';
import { CardPhoto } from './CardPhoto';

const PHOTO_TIME = 3000;
const MOUNT_DELAY = 700;

const overStillPhoto = { ...StyleSheet.absoluteFill, width: '100%' } as const;

/** Takes only horizontal swipes, so that the list around the card can scroll. */
const leaveScrollingToList = (gesture: CarouselPanGesture) => {
  gesture.activeOffsetX([-10, 10]).failOffsetY([-10, 10]);
  gesture.config.touchAction = 'pan-y';
};

/**
 * Cycles through the photos of an advert with the paid animation. The carousel is expensive to mount, so it waits
 * until the card has been on the screen for a moment.
 */
export function PhotoCarousel({ images }: { images: string[] }) {
  const [isMounted, setIsMounted] = useState(false);
  const isFocused = useIsFocused();
  const isMotionReduced = useReducedMotion();

  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setIsMounted(true)), MOUNT_DELAY);
    return () => clearTimeout(timer);
  }, []);

  if (!isMounted) return null;

  return (
    <Carousel
      data={images}
      renderItem={({ item }) => <CardPhoto name={item} />}
      loop
      autoplay={isFocused && !isMotionReduced}
      autoplayInterval={PHOTO_TIME}
      renderWindowSize={3}
      onConfigurePanGesture={leaveScrollingToList}
      style={overStillPhoto}
    />
  );
}
