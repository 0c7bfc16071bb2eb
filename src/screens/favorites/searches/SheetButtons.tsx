import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { keepKeyboardOpen } from '@/platform/keyboard';

/** A press on them, also on one that is off, leaves the focus in the field. */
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
