import { type ReactNode, type RefObject, useEffect, useRef, useState } from 'react';
import ReanimatedSwipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import styled from 'styled-components/native';
import { isKeyboardFocus } from '@/platform/keyboard';
import { readAfterRow } from '@/platform/readingOrder';
import { useScreenReader } from '@/platform/screenReader';
import { NoPageSwipe } from '../tabs/NoPageSwipe';
import { DragShield } from './DragShield';

type OpenRow = { close: () => void };

/** The list's open row, or the one that was open last. */
export type OpenRowRef = RefObject<OpenRow>;

/** Call it in each list, and pass the ref to all of its rows. */
export const useOpenRow = (): OpenRowRef => useRef<OpenRow>({ close: () => {} });

type Props = {
  /** Identifies the row's content. If a list reuses the cell for another row, it is closed. */
  rowId?: string | number;
  openRow: OpenRowRef;
  /** The buttons that a swipe to the left uncovers: a `SwipeableRight`. */
  actions: ReactNode;
  /** Closes the row and disables the swipe. */
  isOff?: boolean;
  children: ReactNode | ((isOpen: boolean) => ReactNode);
};

/**
 * A row with actions behind it, which a swipe uncovers. The keyboard's focus on an action uncovers them too. For
 * phones' screen readers they are always visible beside the row.
 */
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
    // `opened` is the key by which the swipeable is mounted again, already closed. That is slow, so only if it was
    // open.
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

  const openByFocus = (focus: object) => {
    clearTimeout(covering.current);
    if (isOpen || !isKeyboardFocus(focus)) return;
    isOpenByFocus.current = true;
    swipeable.current?.openRight();
  };
  const closeAfterFocus = () => {
    // later, since the focus may only move to the next action
    covering.current = setTimeout(() => {
      if (isOpenByFocus.current) swipeable.current?.close();
      isOpenByFocus.current = false;
    });
  };

  return (
    // a cancelled drag fires no event, so the next touch resets the state
    <NoPageSwipe isOff={isOff} onTouch={() => setIsDragged(false)}>
      <ReanimatedSwipeable
        key={shown.opened}
        ref={swipeable}
        enabled={!isOff}
        overshootLeft={false}
        overshootRight={false}
        renderRightActions={() =>
          !isOff && (
            <Row ref={readAfterRow} onFocus={openByFocus} onBlur={closeAfterFocus}>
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
