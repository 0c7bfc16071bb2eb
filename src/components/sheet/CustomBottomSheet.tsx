import BottomSheet, {
  type BottomSheetProps,
  BottomSheetScrollView,
  BottomSheetView,
} from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Column } from '../screen/Column';
import { SheetWindow } from './SheetWindow';
import { useSheetProps } from './useSheetProps';

export { BOTTOM_SHEET_ANIMATION_DURATION } from './useSheetProps';

type Props = Omit<BottomSheetProps, 'children' | 'ref' | 'accessibilityLabel'> & {
  /** For screen readers. */
  name?: string;
  /** For content that may be higher than the screen. */
  isScrollable?: boolean;
  children: ReactNode;
  ref?: Ref<BottomSheet>;
};

// a press on a button works at once, also while the keyboard is open
const scrolling = { keyboardShouldPersistTaps: 'handled' } as const;

/** The space that all contents leave at their end. */
const FOOT = 24;

/**
 * Take it for a sheet that is part of its screen and as high as its content. Put the content behind it into a
 * `ContentBehindSheets`. Lists inside of it come from `@gorhom/bottom-sheet`. Other windows: `CustomModal`, `ModalSheet`.
 */
export default function CustomBottomSheet({
  name,
  isScrollable,
  index = 0,
  onChange,
  children,
  ref,
  ...props
}: Props) {
  const Body = isScrollable ? BottomSheetScrollView : BottomSheetView;
  const sheetProps = useSheetProps();
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setIsOpen] = useState(index >= 0);

  return (
    <BottomSheet
      ref={ref}
      enableDynamicSizing
      {...sheetProps}
      {...props}
      index={index}
      onChange={(...change) => {
        setIsOpen(change[0] >= 0);
        onChange?.(...change);
      }}
    >
      <Body {...(isScrollable && scrolling)}>
        <SheetWindow isOpen={isOpen} name={name} isFilling={false}>
          <Column>{children}</Column>
          {/* keeps Android's navigation buttons free */}
          <View style={{ height: Math.max(0, bottom - FOOT) }} />
        </SheetWindow>
      </Body>
    </BottomSheet>
  );
}
