import { useWindowDimensions } from 'react-native';
import { device } from '@/platform/device';

export function useDimensionScreen() {
  const { width, height } = useWindowDimensions();

  return { width, height, isLandscape: width > height, isTablet: device.isTablet };
}
