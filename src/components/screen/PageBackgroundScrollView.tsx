import styled from 'styled-components/native';

export const PageBackgroundScrollView = styled.ScrollView`
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
