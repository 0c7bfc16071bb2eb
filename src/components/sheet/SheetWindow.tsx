import { useBottomSheet } from '@gorhom/bottom-sheet';
import { useIsFocused } from '@react-navigation/native';
import { type ReactNode, useRef } from 'react';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import { useModalWindow } from '@/platform/modalWindow';
import { useShieldOnClose } from '@/platform/useShieldOnClose';
import { useHideContentBehind } from './SheetArea';
import { SheetFocus, type SheetFocusProps } from './SheetFocus';

type Props = {
  isOpen: boolean;
  /** The content behind the sheet can't be used. */
  isBlocking?: boolean;
  name?: string;
  opener?: SheetFocusProps['opener'];
  isFilling: boolean;
  children: ReactNode;
};

/** Makes the keyboard, the back button and screen readers treat a sheet as a window. */
export function SheetWindow({ isOpen, isBlocking = true, name, opener, isFilling, children }: Props) {
  const window = useRef<View>(null);
  const { close } = useBottomSheet();
  // a screen that was opened from the sheet handles the back button itself
  const isWindow = useIsFocused() && isOpen;
  useShieldOnClose(isOpen);
  useModalWindow({ window, isOpen: isWindow, isBlocking, close });
  const isInScreen = useHideContentBehind(isWindow && isBlocking);

  return (
    <Window
      ref={window}
      role={isWindow ? 'dialog' : undefined}
      aria-modal={isWindow && isBlocking}
      aria-label={name}
      tabIndex={-1}
      onAccessibilityEscape={() => close()}
      $isFilling={isFilling}
    >
      {isInScreen && <SheetFocus isOpen={isWindow} name={name} opener={opener} />}
      {children}
    </Window>
  );
}

const Window = styled.View<{ $isFilling: boolean }>`
  ${({ $isFilling }) => ($isFilling ? 'flex: 1;' : '')}
  outline-style: solid;
  outline-width: 0;
`;
