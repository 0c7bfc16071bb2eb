import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import { useTheme } from 'styled-components/native';
import { IS_IOS } from '@/config/device';

/** Headers lie above what scrolls under them, and below what comes after them on the same height. */
const aboveHeader = { zIndex: 1 };

export function SheetBackdrop(props: BottomSheetBackdropProps) {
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
      style={[
        props.style,
        aboveHeader,
        { backgroundColor: IS_IOS ? colors.modalOverlay : colors.modalOverlayAndroid },
      ]}
    />
  );
}
