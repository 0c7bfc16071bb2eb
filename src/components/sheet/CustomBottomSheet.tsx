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
  /** What a screen reader calls it. */
  name?: string;
  /** For content that may be higher than the screen. */
  isScrollable?: boolean;
  children: ReactNode;
  ref?: Ref<BottomSheet>;
};

// the first press on a button does more than to close the keyboard
const scrolling = { keyboardShouldPersistTaps: 'handled' } as const;

/** What every content leaves free at its end. */
const FOOT = 24;

/** A sheet inside its screen, as high as its content. */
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
          {/* Android's own buttons lie over the screen's end */}
          <View style={{ height: Math.max(0, bottom - FOOT) }} />
        </SheetWindow>
      </Body>
    </BottomSheet>
  );
}
