import { createContext, type RefObject, useContext, useEffect, useState } from 'react';
import { Dimensions, type ScrollView, type View } from 'react-native';

/** What the highlighted rows stand in. */
export const ScrollContext = createContext<RefObject<ScrollView | null>>({ current: null });

/** Milliseconds until a phone measures a row at its new place. */
const SETTLING = 100;

/**
 * In a low window scrolls a row to where the rest of the window has room for its bubble. True as soon as the row can be
 * measured, which happens once.
 */
export function useBroughtIntoSight(target: RefObject<View | null> | undefined, isBubbleBelow: boolean) {
  const scroll = useContext(ScrollContext);
  const [isInSight, setIsInSight] = useState(false);

  useEffect(() => {
    const list = scroll.current;
    const rows = list?.getInnerViewRef();
    const place = Dimensions.get('window').height * (isBubbleBelow ? 0.1 : 0.65);
    if (rows) {
      target?.current?.measureLayout(rows, (_x, y) => list?.scrollTo({ y: y - place, animated: false }));
    }
    const timer = setTimeout(() => setIsInSight(true), SETTLING);
    return () => clearTimeout(timer);
  }, [scroll, target, isBubbleBelow]);

  return isInSight;
}
