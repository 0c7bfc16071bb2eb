import { createContext, type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { isIdleDragPress, whileMouseIsDown } from '@/platform/mouse';

/** Called by components with their own horizontal drag while a finger is on them: the page must not turn then. */
export const PageSwipeLock = createContext<(isLocked: boolean) => void>(() => {});

type Props = { children: ReactNode; isOff?: boolean; onTouch?: () => void };

/** For swiped rows and horizontal lists on a page of `TabScreens`: a horizontal drag moves them, not the page. */
export function NoPageSwipe({ children, isOff = false, onTouch }: Props) {
  const lockSwipe = useContext(PageSwipeLock);

  const begin = () => {
    onTouch?.();
    // in browsers the pager turns the page even after a drag that has returned to its start
    if (!isOff || !isIdleDragPress) lockSwipe(true);
  };
  const end = () => lockSwipe(false);

  return (
    <View onTouchStart={begin} onTouchEnd={end} onTouchCancel={end} {...whileMouseIsDown(begin, end)}>
      {children}
    </View>
  );
}
