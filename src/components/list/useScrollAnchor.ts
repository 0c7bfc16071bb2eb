import type { FlashListRef } from '@shopify/flash-list';
import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { DOUBLE_PRESS_MS } from '@/platform/pressTime';
import { compareVisibleRows, type VisibleRows } from './visibleRows';

type Anchor = {
  index: number;
  /** The distance from the list's upper edge that the row should keep. */
  top: number;
  lastY?: number;
};

type KeyOf<Row> = (row: Row, index: number) => string;

function findVisibleRows<Row>(list: FlashListRef<Row>, rows: readonly Row[], keyOf: KeyOf<Row>): VisibleRows {
  const { startIndex, endIndex } = list.computeVisibleIndices();
  const first = Math.max(0, startIndex);
  const keys = rows.slice(first, endIndex + 1).map((row, i) => keyOf(row, first + i));
  return { first, keys, isAtTop: list.getAbsoluteLastScrollOffset() <= 0 };
}

/**
 * Keeps the visible rows in place when rows above them are added or removed, by scrolling the list along.
 * `haveMoved` is true for a moment if visible rows have moved nevertheless: a press would hit the wrong row.
 */
export function useScrollAnchor<Row>(
  listRef: RefObject<FlashListRef<Row> | null>,
  rows: readonly Row[],
  keyOf: KeyOf<Row>,
) {
  const [haveMoved, setHaveMoved] = useState(false);
  const previousRows = useRef(rows);
  const anchor = useRef<Anchor>(undefined);
  const hasMoved = useRef(false);

  // during this render the list still has the layout of the previous rows
  if (previousRows.current !== rows) {
    const list = listRef.current;
    const visible = list && findVisibleRows(list, previousRows.current, keyOf);
    previousRows.current = rows;
    if (list && visible?.keys.length) {
      const change = compareVisibleRows(visible, rows.map(keyOf));
      const layout = change.anchor && list.getLayout(change.anchor.before);
      anchor.current = layout && {
        index: change.anchor!.after,
        top: layout.y - list.getAbsoluteLastScrollOffset(),
      };
      hasMoved.current ||= change.hasMoved;
    }
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: rows only move when the list changes
  useLayoutEffect(() => {
    if (hasMoved.current) setHaveMoved(true);
    hasMoved.current = false;
  }, [rows]);
  useEffect(() => {
    if (!haveMoved) return;
    const timer = setTimeout(() => setHaveMoved(false), DOUBLE_PRESS_MS);
    return () => clearTimeout(timer);
  }, [haveMoved]);

  /** Call it after each layout, before it is painted. Scrolls until the anchor's position is final. */
  const scrollToAnchor = () => {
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

  return { haveMoved, scrollToAnchor };
}
