import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import styled from 'styled-components/native';
import { isKeyboardFocus } from '@/platform/keyboard';
import { readAfterRow } from '@/platform/readingOrder';
import { useScreenReader } from '@/platform/screenReader';
import { NoPageSwipe } from '../tabs/NoPageSwipe';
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

/** A keyboard that comes to the actions uncovers them; for a phone's screen reader they stand beside the row. */
export function SwipedRow({ rowId, openRow, actions, isOff = false, children }: Props) {
  const swipeable = useRef<SwipeableMethods>(null);
  const ownRow = useRef<OpenRow>({ close: () => swipeable.current?.close() });
  const [isOpen, setIsOpen] = useState(false);
  const [isDragged, setIsDragged] = useState(false);
  const isActive = isOpen || isDragged;
  const isOpenByFocus = useRef(false);
  const covering = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isRead = useScreenReader();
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

  const content = typeof children === 'function' ? children(isActive && !isRead) : children;

  if (isRead)
    return (
      <Row>
        <Content>{content}</Content>
        {!isOff && actions}
      </Row>
    );

  const uncover = (focus: object) => {
    clearTimeout(covering.current);
    if (isOpen || !isKeyboardFocus(focus)) return;
    isOpenByFocus.current = true;
    swipeable.current?.openRight();
  };
  const cover = () => {
    // the focus may only go on to the next action
    covering.current = setTimeout(() => {
      if (isOpenByFocus.current) swipeable.current?.close();
      isOpenByFocus.current = false;
    });
  };

  return (
    // a drag that is broken off is told to nobody
    <NoPageSwipe isOff={isOff} onTouch={() => setIsDragged(false)}>
      <ReanimatedSwipeable
        key={shown.opened}
        ref={swipeable}
        enabled={!isOff}
        overshootLeft={false}
        overshootRight={false}
        renderRightActions={() =>
          !isOff && (
            <Row ref={readAfterRow} onFocus={uncover} onBlur={cover}>
              {actions}
            </Row>
          )
        }
        childrenContainerStyle={overActions}
        onSwipeableOpenStartDrag={startDragging}
        onSwipeableWillOpen={() => {
          settle(true);
          closeOther();
          openRow.current = ownRow.current;
        }}
        onSwipeableWillClose={() => settle(false)}
      >
        <DragShield isUp={isActive}>{content}</DragShield>
      </ReanimatedSwipeable>
    </NoPageSwipe>
  );
}

const overActions = { zIndex: 1 };

const Row = styled.View`
  flex-direction: row;
`;

const Content = styled.View`
  flex: 1;
`;
