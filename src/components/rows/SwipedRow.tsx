import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { OwnDrag } from '../tabs/OwnDrag';
import { DragShield } from './DragShield';

type OpenRow = { close: () => void };

/** The one row of a list that is swiped open, or the last one that was. */
export type OpenRowRef = RefObject<OpenRow>;

/** One for each list, whose rows all take it. */
export const useOpenRow = (): OpenRowRef => useRef<OpenRow>({ close: () => {} });

type Props = {
  /** What the row is about. A list that uses its cells again hands this one on to another, which begins closed. */
  rowId?: string | number;
  openRow: OpenRowRef;
  /** What a swipe to the left uncovers: `SwipeableRight`. */
  actions: ReactNode;
  /** Nothing to uncover now; an open row closes. */
  isOff?: boolean;
  children: ReactNode | ((isOpen: boolean) => ReactNode);
};

export function SwipedRow({ rowId, openRow, actions, isOff = false, children }: Props) {
  const swipeable = useRef<SwipeableMethods>(null);
  const ownRow = useRef<OpenRow>({ close: () => swipeable.current?.close() });
  const [isOpen, setIsOpen] = useState(false);
  const [isDragged, setIsDragged] = useState(false);
  const isActive = isOpen || isDragged;
  const [shown, setShown] = useState({ rowId, opened: 0 });
  if (shown.rowId !== rowId) {
    // a new start costs much: only an open row needs one
    setShown({ rowId, opened: shown.opened + (isActive ? 1 : 0) });
    setIsOpen(false);
    setIsDragged(false);
  }

  useEffect(() => {
    if (isOff && isOpen) swipeable.current?.close();
  }, [isOff, isOpen]);

  const closeOther = () => {
    if (openRow.current !== ownRow.current) openRow.current.close();
  };
  const startDragging = () => {
    setIsDragged(true);
    closeOther();
  };
  const settle = (isOpenNow: boolean) => {
    setIsOpen(isOpenNow);
    setIsDragged(false);
  };

  return (
    // a drag that is broken off is told to nobody
    <OwnDrag isOff={isOff} onTouch={() => setIsDragged(false)}>
      <ReanimatedSwipeable
        key={shown.opened}
        ref={swipeable}
        enabled={!isOff}
        overshootLeft={false}
        overshootRight={false}
        renderRightActions={() => !isOff && actions}
        onSwipeableOpenStartDrag={startDragging}
        onSwipeableWillOpen={() => {
          settle(true);
          closeOther();
          openRow.current = ownRow.current;
        }}
        onSwipeableWillClose={() => settle(false)}
      >
        <DragShield isUp={isActive}>
          {typeof children === 'function' ? children(isActive) : children}
        </DragShield>
      </ReanimatedSwipeable>
    </OwnDrag>
  );
}
