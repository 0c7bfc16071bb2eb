import { BottomSheetModal, type BottomSheetModalProps, BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { ContentBehindSheets, SheetAreaProvider } from './SheetArea';
import type { SheetFocusProps } from './SheetFocus';
import { SheetWindow } from './SheetWindow';
import { useSheetProps } from './useSheetProps';

type Props = Omit<BottomSheetModalProps, 'children' | 'ref' | 'name' | 'accessibilityLabel'> & {
  /** For screen readers. */
  name: string;
  /** The element that gets the screen reader's focus when the sheet has closed. */
  opener?: SheetFocusProps['opener'];
  /** With `false` the screen behind the sheet can still be used. */
  isBlocking?: boolean;
  /** Mounted while the sheet is open. Take lists from the sheet library: drags on others would move the sheet. */
  children: ReactNode;
  /** Opens it by `present()` and closes it by `dismiss()`. */
  ref: Ref<BottomSheetModal>;
};

/** Wrap it around a screen's content: its `ModalSheet`s then cover all of it, wherever they are rendered. */
export const ModalSheetHost = ({ children }: { children: ReactNode }) => (
  <SheetAreaProvider>
    <BottomSheetModalProvider>
      <ContentBehindSheets>{children}</ContentBehindSheets>
    </BottomSheetModalProvider>
  </SheetAreaProvider>
);

/**
 * Take it for a sheet over the whole screen that can be dragged to several heights (`snapPoints`). It needs a
 * `ModalSheetHost`. Other windows: `CustomModal`, `CustomBottomSheet`.
 */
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
