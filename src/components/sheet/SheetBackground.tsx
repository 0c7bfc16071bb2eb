import type { BottomSheetBackgroundProps } from '@gorhom/bottom-sheet';
import { View } from 'react-native';

const rounded = { borderRadius: 15 };

/** Replaces the sheet library's background, which has an English label for screen readers. */
export const SheetBackground = ({ pointerEvents, style }: BottomSheetBackgroundProps) => (
  <View pointerEvents={pointerEvents} style={[rounded, style]} />
);
