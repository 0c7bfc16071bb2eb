import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { setWindowBehaviour, type WindowBehaviour } from '@/platform/keyboardWindow';

const requested: { behaviour: WindowBehaviour }[] = [];

const follow = () => setWindowBehaviour(requested.at(-1)?.behaviour ?? 'move');

/** Sets the behaviour while the screen is in front. A list, because a new screen requests its own before the covered one withdraws. */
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
