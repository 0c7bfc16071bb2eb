import styled from 'styled-components/native';
import { Body2 } from '../text/Typography';

/** The heading of a screen that shows none, for whoever hears it; it stands before all else there. */
export const ScreenName = styled(Body2).attrs({ role: 'heading', pointerEvents: 'none' })`
  position: absolute;
  width: 1px;
  height: 1px;
  overflow: hidden;
  color: transparent;
`;
