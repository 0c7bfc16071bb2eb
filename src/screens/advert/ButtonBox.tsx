import type { PropsWithChildren } from 'react';
import styled, { useTheme } from 'styled-components/native';

/** The frame of a button on the page. */
export const ButtonBox = ({ children }: PropsWithChildren) => (
  <Box style={{ boxShadow: useTheme().shadow.shadow4px }}>{children}</Box>
);

const Box = styled.View`
  height: 45px;
  margin-bottom: 16px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
`;
