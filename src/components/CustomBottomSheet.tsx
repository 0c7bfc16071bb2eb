import BottomSheet, {
  BottomSheetBackdrop,
  type BottomSheetBackdropProps,
  type BottomSheetProps,
  BottomSheetScrollView,
  BottomSheetView,
  useBottomSheetTimingConfigs,
} from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { Easing } from 'react-native-reanimated';
import { useTheme } from 'styled-components/native';
import { IS_IOS } from '@/config/device';

/** Milliseconds. What acts after a sheet closes it first and then waits this long. */
export const BOTTOM_SHEET_ANIMATION_DURATION = 120;

type Props = Omit<BottomSheetProps, 'children' | 'ref'> & {
  /** For content that may be higher than the screen. */
  isScrollable?: boolean;
  children: ReactNode;
  ref?: Ref<BottomSheet>;
};

function StyledBottomSheetBackdrop(props: BottomSheetBackdropProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <BottomSheetBackdrop
      {...props}
      opacity={1}
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      enableTouchThrough
      pressBehavior="close"
      accessibilityLabel={t('close')}
      // without one the sheet speaks English
      accessibilityHint={t('close')}
      style={[props.style, { backgroundColor: IS_IOS ? colors.modalOverlay : colors.modalOverlayAndroid }]}
    />
  );
}

export default function CustomBottomSheet({ isScrollable, children, ref, ...props }: Props) {
  const { colors } = useTheme();
  const Body = isScrollable ? BottomSheetScrollView : BottomSheetView;
  const animationConfigs = useBottomSheetTimingConfigs({
    duration: BOTTOM_SHEET_ANIMATION_DURATION,
    easing: Easing.out(Easing.ease),
  });

  return (
    <BottomSheet
      ref={ref}
      enablePanDownToClose
      enableDynamicSizing
      // as one accessible element the sheet would hide its content from screen readers
      accessible={false}
      backgroundStyle={{ backgroundColor: colors.background2 }}
      handleComponent={null}
      backdropComponent={StyledBottomSheetBackdrop}
      animationConfigs={animationConfigs}
      {...props}
    >
      <Body>{children}</Body>
    </BottomSheet>
  );
}
