import { BottomSheetModal, type BottomSheetModalProps, BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { ContentBehindSheets, SheetAreaProvider } from './SheetArea';
import type { SheetFocusProps } from './SheetFocus';
import { SheetWindow } from './SheetWindow';
import { useSheetProps } from './useSheetProps';

type Props = Omit<BottomSheetModalProps, 'children' | 'ref' | 'name' | 'accessibilityLabel'> & {
  /** What a screen reader calls it. */
  name: string;
  /** Gets a phone's screen reader back when the sheet closes. */
  opener?: SheetFocusProps['opener'];
  /** When false, the screen behind stays in use. */
  isBlocking?: boolean;
  /** Exists while the sheet is open. Lists in it have to be the sheet library's own, to be told from its drags. */
  children: ReactNode;
  /** Opens it by `present()` and closes it by `dismiss()`. */
  ref: Ref<BottomSheetModal>;
};

/** Goes round a screen's content; its sheets lie over all of it, wherever they stand in it. */
export const ModalSheetHost = ({ children }: { children: ReactNode }) => (
  <SheetAreaProvider>
    <BottomSheetModalProvider>
      <ContentBehindSheets>{children}</ContentBehindSheets>
    </BottomSheetModalProvider>
  </SheetAreaProvider>
);

/** A sheet over the whole screen, as high as its `snapPoints` say. */
export function ModalSheet({ name, opener, isBlocking = true, children, ref, ...props }: Props) {
  const sheetProps = useSheetProps();

  return (
    <BottomSheetModal
      ref={ref}
      enableDynamicSizing={false}
      {...sheetProps}
      backdropComponent={isBlocking ? sheetProps.backdropComponent : undefined}
      {...props}
    >
      <SheetWindow isOpen isBlocking={isBlocking} name={name} opener={opener} isFilling>
        {children}
      </SheetWindow>
    </BottomSheetModal>
  );
}
