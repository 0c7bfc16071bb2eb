import styled from 'styled-components/native';

/** Holds a button that takes the page's whole width. */
export const ButtonBox = styled.View`
  height: 45px;
  margin-bottom: 16px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  box-shadow: ${({ theme }) => theme.shadow.shadow4px};
`;
