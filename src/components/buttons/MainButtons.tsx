import styled from 'styled-components/native';
import Button from './Button';

/** What a screen is for, at its end: as wide as what stands above. */
export const MainButton = styled(Button)`
  margin: 16px 0;
`;

/** The same place for a `SimpleButton`, or for several. */
export const ButtonRow = styled.View`
  flex-direction: row;
  align-self: stretch;
  min-height: 48px;
  margin: 16px -4px;
`;
