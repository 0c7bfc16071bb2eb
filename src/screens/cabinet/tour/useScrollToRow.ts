import { createContext, type RefObject, useContext, useEffect, useState } from 'react';
import { Dimensions, type ScrollView, type View } from 'react-native';

/** The scroll view that contains the highlighted rows. */
export const ScrollContext = createContext<RefObject<ScrollView | null>>({ current: null });

/** Milliseconds until phones measure a row at its new position. */
const MEASURE_DELAY = 100;

/**
 * Scrolls to the row, so that its tooltip fits into a low window. Returns true when the row can be measured at its
 * final position.
 */
export function useScrollToRow(target: RefObject<View | null> | undefined, isBubbleBelow: boolean) {
  const scroll = useContext(ScrollContext);
  const [isMeasurable, setIsMeasurable] = useState(false);

  useEffect(() => {
    const list = scroll.current;
    const rows = list?.getInnerViewRef();
    const place = Dimensions.get('window').height * (isBubbleBelow ? 0.1 : 0.65);
    if (rows) {
      target?.current?.measureLayout(rows, (_x, y) => list?.scrollTo({ y: y - place, animated: false }));
    }
    const timer = setTimeout(() => setIsMeasurable(true), MEASURE_DELAY);
    return () => clearTimeout(timer);
  }, [scroll, target, isBubbleBelow]);

  return isMeasurable;
}
