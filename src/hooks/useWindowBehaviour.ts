import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { setWindowBehaviour, type WindowBehaviour } from '@/platform/keyboardWindow';

const requested: { behaviour: WindowBehaviour }[] = [];

const follow = () => setWindowBehaviour(requested.at(-1)?.behaviour ?? 'move');

/**
 * What Android does with the window when the keyboard opens, while this screen is in front. For screens that have a field
 * at their lower edge, or move their content themselves. A screen that opens sets its behaviour before the one below
 * removes its own.
 */
export const useWindowBehaviour = (behaviour: WindowBehaviour) =>
  useFocusEffect(
    useCallback(() => {
      const request = { behaviour };
      requested.push(request);
      follow();
      return () => {
        requested.splice(requested.indexOf(request), 1);
        follow();
      };
    }, [behaviour]),
  );
