import styled from 'styled-components/native';

/** A page that scrolls as a whole. */
export const PageBackgroundScrollView = styled.ScrollView`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
