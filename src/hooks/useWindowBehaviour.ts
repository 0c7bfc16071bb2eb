import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { setWindowBehaviour, type WindowBehaviour } from '@/platform/keyboardWindow';

const wishes: { behaviour: WindowBehaviour }[] = [];

const follow = () => setWindowBehaviour(wishes.at(-1)?.behaviour ?? 'move');

/** While the screen is in front. A screen that opens says so before the one below it takes its own wish back. */
export const useWindowBehaviour = (behaviour: WindowBehaviour) =>
  useFocusEffect(
    useCallback(() => {
      const wish = { behaviour };
      wishes.push(wish);
      follow();
      return () => {
        wishes.splice(wishes.indexOf(wish), 1);
        follow();
      };
    }, [behaviour]),
  );
