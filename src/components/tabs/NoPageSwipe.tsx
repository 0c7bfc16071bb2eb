import { createContext, type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { isIdleDragPress, whileMouseIsDown } from '@/platform/mouse';

/** Told by whatever has a sideways drag of its own when a finger is on it: the page must not turn meanwhile. */
export const PageSwipeLock = createContext<(isLocked: boolean) => void>(() => {});

type Props = { children: ReactNode; isOff?: boolean; onTouch?: () => void };

/** For swiped rows and strips on a page of `TabScreens`: a sideways drag moves them, and doesn't turn the page. */
export function NoPageSwipe({ children, isOff = false, onTouch }: Props) {
  const lockSwipe = useContext(PageSwipeLock);

  const begin = () => {
    onTouch?.();
    // the browser's pager turns the page, too, when a finger has come back
    if (!isOff || !isIdleDragPress) lockSwipe(true);
  };
  const end = () => lockSwipe(false);

  return (
    <View onTouchStart={begin} onTouchEnd={end} onTouchCancel={end} {...whileMouseIsDown(begin, end)}>
      {children}
    </View>
  );
}
