import { useMemo } from 'react';
import { PanResponder, type PanResponderGestureState } from 'react-native';
import { useEffectEvent } from '@/platform/useEffectEvent';

const SHORTEST_SWIPE = 40;

const isSideways = ({ dx, dy }: PanResponderGestureState) => Math.abs(dx) > 10 && Math.abs(dx) > Math.abs(dy);

/** Touch handlers for the swiped view. A swipe to the next page passes 1, to the previous one -1. */
export function useSidewaysSwipe(onSwipe: (direction: 1 | -1) => void) {
  const swipe = useEffectEvent(onSwipe);

  return useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_event, gesture) => isSideways(gesture),
        // in the browser, `dx` is measured from the end of the previous swipe
        onPanResponderRelease: (_event, { x0, moveX }) => {
          if (Math.abs(moveX - x0) >= SHORTEST_SWIPE) swipe(moveX < x0 ? 1 : -1);
        },
      }).panHandlers,
    [],
  );
}
