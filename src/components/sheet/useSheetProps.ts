import { useBottomSheetTimingConfigs } from '@gorhom/bottom-sheet';
import { Easing } from 'react-native-reanimated';
import { useTheme } from 'styled-components/native';
import { SheetBackdrop } from './SheetBackdrop';
import { SheetBackground } from './SheetBackground';

/** Milliseconds. What acts after a sheet closes it first and then waits this long. */
export const BOTTOM_SHEET_ANIMATION_DURATION = 120;

/** Android draws what casts a shadow, as headers do, above all that lies lower, whatever its order. */
const aboveHeader = { zIndex: 1, elevation: 4 };

/** What all sheets of the app share. */
export function useSheetProps() {
  const { colors } = useTheme();
  const animationConfigs = useBottomSheetTimingConfigs({
    duration: BOTTOM_SHEET_ANIMATION_DURATION,
    easing: Easing.out(Easing.ease),
  });

  return {
    enablePanDownToClose: true,
    // as one accessible element the sheet would hide its content from screen readers
    accessible: false,
    // the window in it has a name; the sheet's own would be English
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
