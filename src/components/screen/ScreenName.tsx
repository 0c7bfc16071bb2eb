import styled from 'styled-components/native';
import { VisuallyHidden } from '../text/VisuallyHidden';

/** The heading of a screen that shows none; it stands before all else there. */
export const ScreenName = styled(VisuallyHidden).attrs({ role: 'heading' })``;
