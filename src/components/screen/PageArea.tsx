import styled from 'styled-components/native';

/** For pages and spinners, which fill what they are given, on what scrolls and so gives nothing. */
export const PageArea = styled.View`
  height: 300px;
`;
