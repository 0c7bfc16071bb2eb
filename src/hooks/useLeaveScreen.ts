import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useIsMounted } from './useIsMounted';

/**
 * Leaves this screen, also after a late answer, and then goes on with `next`. `screens` counts how many go with it: this
 * one and those under it. A user who has left it already stays where they are, and `next` never runs; one who is reading
 * what they opened over it finishes that first. Tells whether the screen is still there: who has left it may have to
 * learn the outcome in another way.
 */
export function useLeaveScreen() {
  const navigation = useNavigation();
  const isMounted = useIsMounted();

  return useCallback(
    function leaveScreen(next?: () => void, screens = 1): boolean {
      if (navigation.isFocused()) {
        if (screens > 1) navigation.dispatch(StackActions.pop(screens));
        else if (navigation.canGoBack()) navigation.goBack();
        next?.();
        return true;
      }
      // a screen that is gone never comes to the front again
      const stopWaiting = navigation.addListener('focus', () => {
        stopWaiting();
        leaveScreen(next, screens);
      });
      return isMounted.current;
    },
    [navigation, isMounted],
  );
}
