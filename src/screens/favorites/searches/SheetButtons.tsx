import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { keepKeyboardOpen } from '@/platform/keyboard';

/** Buttons that leave the focus in the text field, also when they are disabled. */
export const SheetButtons = ({ children }: { children: ReactNode }) => (
  <Row {...keepKeyboardOpen} onStartShouldSetResponder={() => true}>
    {children}
  </Row>
);

const Row = styled.View`
  flex-direction: row;
  height: 40px;
  margin: 0 -4px;
`;
