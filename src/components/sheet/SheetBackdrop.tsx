import { BottomSheetBackdrop, type BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { useTranslation } from 'react-i18next';
import { useTheme } from 'styled-components/native';
import { IS_IOS } from '@/config/device';

/** Headers have a `zIndex` of 1 too: the backdrop is rendered later, and so covers them. */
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
      // otherwise the library adds an English hint
      accessibilityHint={t('close')}
      style={[
        props.style,
        aboveHeader,
        { backgroundColor: IS_IOS ? colors.modalOverlay : colors.modalOverlayAndroid },
      ]}
    />
  );
}
