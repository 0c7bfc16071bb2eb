import styled from 'styled-components/native';
import { Body2 } from './Typography';

/** Text for screen readers only: it says what others see, such as an icon's meaning. */
export const VisuallyHidden = styled(Body2).attrs({ pointerEvents: 'none' })`
  position: absolute;
  width: 1px;
  height: 1px;
  overflow: hidden;
  color: transparent;
`;
