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
  /** What lies behind can't be used meanwhile. */
  isBlocking?: boolean;
  name?: string;
  opener?: SheetFocusProps['opener'];
  isFilling: boolean;
  children: ReactNode;
};

/** Makes a sheet's content a window for the keyboard, the back button and screen readers. */
export function SheetWindow({ isOpen, isBlocking = true, name, opener, isFilling, children }: Props) {
  const window = useRef<View>(null);
  const { close } = useBottomSheet();
  // what was opened from the sheet covers it, and has the back button for itself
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
