import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/**
 * Leaves this screen, also after a late answer, and then goes on with `next`. A user who has left it already stays
 * where they are, and `next` never runs; one who is reading what they opened over it finishes that first.
 */
export function useLeaveScreen() {
  const navigation = useNavigation();

  return useCallback(
    function leaveScreen(next?: () => void) {
      if (navigation.isFocused()) {
        if (navigation.canGoBack()) navigation.goBack();
        next?.();
        return;
      }
      // a screen that is gone never comes to the front again
      const stopWaiting = navigation.addListener('focus', () => {
        stopWaiting();
        leaveScreen(next);
      });
    },
    [navigation],
  );
}
