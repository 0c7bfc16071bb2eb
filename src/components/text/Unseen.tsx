import styled from 'styled-components/native';
import { Body2 } from './Typography';

/** For whoever hears the app what others see at a glance. */
export const Unseen = styled(Body2).attrs({ pointerEvents: 'none' })`
  position: absolute;
  width: 1px;
  height: 1px;
  overflow: hidden;
  color: transparent;
`;
