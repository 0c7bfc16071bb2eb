import { useBottomSheet } from '@gorhom/bottom-sheet';
import { type ReactNode, useRef } from 'react';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import { useModalWindow } from '@/platform/modalWindow';

type Props = { isOpen: boolean; name?: string; isFilling: boolean; children: ReactNode };

/** Makes a sheet's content a window for the keyboard, the back button and screen readers. */
export function SheetWindow({ isOpen, name, isFilling, children }: Props) {
  const window = useRef<View>(null);
  const { close } = useBottomSheet();
  useModalWindow(window, isOpen, close);

  return (
    <Window
      ref={window}
      role={isOpen ? 'dialog' : undefined}
      aria-modal={isOpen}
      aria-label={name}
      tabIndex={-1}
      onAccessibilityEscape={() => close()}
      $isFilling={isFilling}
    >
      {children}
    </Window>
  );
}

const Window = styled.View<{ $isFilling: boolean }>`
  ${({ $isFilling }) => ($isFilling ? 'flex: 1;' : '')}
  outline-style: solid;
  outline-width: 0;
`;
