import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { View } from 'react-native';

const rounded = { borderRadius: 15 };

/** Only a colour: the sheet library's own one introduces itself to screen readers, in English. */
export const SheetBackground = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[rounded, style]} />
);
