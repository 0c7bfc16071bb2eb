import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { SMALL_SCREEN } from '@/config/device';

const WIDE_SCREEN = 768;
const LOW_SCREEN = 480;

export function useDimensionScreen() {
  const { width, height } = useWindowDimensions();

  return useMemo(
    () => ({
      width,
      height,
      isLandscape: width > height,
      isSmall: Math.min(width, height) <= SMALL_SCREEN,
      /** For phones in landscape, where illustrations would push the content off the screen. */
      isLow: height < LOW_SCREEN,
      isWide: width >= WIDE_SCREEN,
    }),
    [width, height],
  );
}
