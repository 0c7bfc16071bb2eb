import { useMemo } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';
import { useEffectEvent } from '@/platform/useEffectEvent';

const SHORTEST_SWIPE = 40;

const isSideways = ({ dx, dy }: PanResponderGestureState) => Math.abs(dx) > 10 && Math.abs(dx) > Math.abs(dy);

/** For the view that is swiped: calls back with 1 for a swipe to what follows, with -1 for one to what came before. */
export function useSidewaysSwipe(onSwipe: (by: 1 | -1) => void) {
  const swipe = useEffectEvent(onSwipe);

  return useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_event, gesture) => isSideways(gesture),
        // in the browser `dx` counts the way from where the last swipe has ended
        onPanResponderRelease: (_event, { x0, moveX }) => {
          if (Math.abs(moveX - x0) >= SHORTEST_SWIPE) swipe(moveX < x0 ? 1 : -1);
        },
      }).panHandlers,
    [],
  );
}
