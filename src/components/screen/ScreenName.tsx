import styled from 'styled-components/native';
import { Unseen } from '../text/Unseen';

/** The heading of a screen that shows none; it stands before all else there. */
export const ScreenName = styled(Unseen).attrs({ role: 'heading' })``;
