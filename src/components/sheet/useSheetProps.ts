import { useBottomSheetTimingConfigs } from '@gorhom/bottom-sheet';
import { Easing } from 'react-native-reanimated';
import { useTheme } from 'styled-components/native';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetBackground } from './SheetBackground';

/** Milliseconds. To act after a sheet has closed, close it and wait this long. */
export const BOTTOM_SHEET_ANIMATION_DURATION = 120;

/** Headers have a shadow, and Android shows views with a higher `elevation` on top, whatever their order. */
const aboveHeader = { zIndex: 1, elevation: 4 };

/** Props that all sheets of the app share. */
export function useSheetProps() {
  const { colors } = useTheme();
  const animationConfigs = useBottomSheetTimingConfigs({
    duration: BOTTOM_SHEET_ANIMATION_DURATION,
    easing: Easing.out(Easing.ease),
  });

  return {
    enablePanDownToClose: true,
    // otherwise screen readers treat the sheet as one element, and can't reach its content
    accessible: false,
    // the `SheetWindow` inside has the label; the library's own one is English
    accessibilityLabel: null,
    accessibilityRole: null,
    containerStyle: aboveHeader,
    backgroundComponent: SheetBackground,
    backgroundStyle: { backgroundColor: colors.background2 },
    handleComponent: null,
    backdropComponent: SheetBackdrop,
    animationConfigs,
  };
}
