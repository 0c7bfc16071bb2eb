import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { DOUBLE_PRESS_MS } from '@/platform/pressTime';
import { changeInSight, type Sight } from './rowsInSight';

type Anchor = {
  index: number;
  /** Its distance to the list's upper edge. */
  top: number;
  lastY?: number;
};

type KeyOf<Row> = (row: Row, index: number) => string;

function sightOf<Row>(list: FlashListRef<Row>, rows: readonly Row[], keyOf: KeyOf<Row>): Sight {
  const { startIndex, endIndex } = list.computeVisibleIndices();
  const first = Math.max(0, startIndex);
  const keys = rows.slice(first, endIndex + 1).map((row, i) => keyOf(row, first + i));
  return { first, keys, isAtTop: list.getAbsoluteLastScrollOffset() <= 0 };
}

/**
 * Rows that come and go above the ones in sight would push these away from under a finger: the list scrolls along.
 * `haveMoved` is true for a moment when rows in sight have moved all the same: a press would hit another row than the
 * person has aimed at.
 */
export function useSteadyRows<Row>(
  listRef: RefObject<FlashListRef<Row> | null>,
  rows: readonly Row[],
  keyOf: KeyOf<Row>,
) {
  const [haveMoved, setHaveMoved] = useState(false);
  const drawn = useRef(rows);
  const anchor = useRef<Anchor>(undefined);
  const hasMoved = useRef(false);

  // until the list is rendered it still has the layout of the former rows
  if (drawn.current !== rows) {
    const list = listRef.current;
    const sight = list && sightOf(list, drawn.current, keyOf);
    drawn.current = rows;
    if (list && sight?.keys.length) {
      const change = changeInSight(sight, rows.map(keyOf));
      const layout = change.held && list.getLayout(change.held.was);
      anchor.current = layout && {
        index: change.held!.is,
        top: layout.y - list.getAbsoluteLastScrollOffset(),
      };
      hasMoved.current ||= change.hasMoved;
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: only other rows can have moved
  useLayoutEffect(() => {
    if (hasMoved.current) setHaveMoved(true);
    hasMoved.current = false;
  }, [rows]);
  useEffect(() => {
    if (!haveMoved) return;
    const timer = setTimeout(() => setHaveMoved(false), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, [haveMoved]);

  /** Runs after each layout, before it is painted. */
  const keepPlace = () => {
    const { current } = anchor;
    const y = current && listRef.current?.getLayout(current.index)?.y;
    if (!current || y === undefined) return;
    if (y === current.lastY) {
      anchor.current = undefined;
      return;
    }
    current.lastY = y;
    listRef.current?.scrollToOffset({ offset: y - current.top, animated: false });
  };

  return { haveMoved, keepPlace };
}
