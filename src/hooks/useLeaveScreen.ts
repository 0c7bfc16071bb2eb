import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useIsMounted } from './useIsMounted';

/**
 * Closes this screen after an answer, then runs `next`. `screens` is the number of screens to close, this one included.
 * If another screen covers it, it closes when the user returns to it. If the user has left it, nothing happens and `next`
 * never runs. Returns whether the screen still exists: if not, the caller may have to tell the outcome in another way.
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
      // a closed screen never gets the focus again
      const stopWaiting = navigation.addListener('focus', () => {
        stopWaiting();
        leaveScreen(next, screens);
      });
      return isMounted.current;
    },
    [navigation, isMounted],
  );
}
