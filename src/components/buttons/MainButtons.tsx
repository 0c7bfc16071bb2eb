import styled from 'styled-components/native';
import Button from './Button';

/** The main action at the end of a screen, as wide as the content above it. */
export const MainButton = styled(Button)`
  margin: 16px 0;
`;

/** The same for one or more `SimpleButton`s. */
export const ButtonRow = styled.View`
  flex-direction: row;
  align-self: stretch;
  min-height: 48px;
  margin: 16px -4px;
`;
