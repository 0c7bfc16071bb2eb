import { BottomSheetModal, type BottomSheetModalProps, BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import type { ReactNode, Ref } from 'react';
import { BehindSheets, SheetAreaProvider } from './SheetArea';
import type { SheetNameProps } from './SheetName';
import { SheetWindow } from './SheetWindow';
import { useSheetLook } from './useSheetLook';

type Props = Omit<BottomSheetModalProps, 'children' | 'ref' | 'name' | 'accessibilityLabel'> & {
  /** What a screen reader calls it. */
  name: string;
  /** Gets a phone's screen reader back when the sheet closes. */
  opener?: SheetNameProps['opener'];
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
      <BehindSheets>{children}</BehindSheets>
    </BottomSheetModalProvider>
  </SheetAreaProvider>
);

/** A sheet over the whole screen, as high as its `snapPoints` say. */
export function ModalSheet({ name, opener, isBlocking = true, children, ref, ...props }: Props) {
  const look = useSheetLook();

  return (
    <BottomSheetModal
      ref={ref}
      enableDynamicSizing={false}
      {...look}
      backdropComponent={isBlocking ? look.backdropComponent : undefined}
      {...props}
    >
      <SheetWindow isOpen isBlocking={isBlocking} name={name} opener={opener} isFilling>
        {children}
      </SheetWindow>
    </BottomSheetModal>
  );
}
