import type { GestureResponderEvent } from 'react-native';
import styled from 'styled-components/native';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { notePress } from '@/platform/pressHistory';
import { LateNote } from './actionQueue/LateNote';

/**
 * Remembers where the user presses while prices load, so that a repeated press doesn't hit a button that has just
 * appeared.
 */
export const PaidLoading = ({ isLate = false }: { isLate?: boolean }) => (
  <Waiting onStartShouldSetResponder={noteTouch}>
    <LoadingIndicator size="large" />
    {isLate && <LateNote />}
  </Waiting>
);

const noteTouch = (event: GestureResponderEvent) => {
  notePress(event);
  return false;
};

const Waiting = styled.View`
  flex: 1;
`;
