import styled from 'styled-components/native';
import { VisuallyHidden } from '../text/VisuallyHidden';

/** A hidden heading for screen readers, on screens without a visible one. Render it first. */
export const ScreenName = styled(VisuallyHidden).attrs({ role: 'heading' })``;
