import styled from 'styled-components/native';

/** Gives a height to pages and spinners inside of a scroll view: they fill their parent, which has none there. */
export const PageArea = styled.View`
  height: 300px;
`;
