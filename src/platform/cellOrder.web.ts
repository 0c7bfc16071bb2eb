// A `FlashList` reuses its cells for other rows. Here the cells are sorted in the document like their rows, and the
// keyboard's focus is kept on its row, or moved to the nearest one.

type Row = { index: number; key: string };
type VisibleRange = { startIndex: number; endIndex: number };
type Cell = Row & { element: HTMLElement };

const rows = new WeakMap<Element, Row>();

type Changes = {
  visibleRange: () => VisibleRange;
  /** The row that had the focus, if its cell shows another row now. */
  lost?: Row;
};

/** Lists whose cells may be out of order. */
const changed = new Map<Element, Changes>();

/** Milliseconds without a reused cell after which a list's scrolling has ended. */
const IDLE_MS = 100;
let idleTimer: ReturnType<typeof setTimeout> | undefined;

const NOTHING_VISIBLE: VisibleRange = { startIndex: -1, endIndex: -2 };

const controls = 'input:not([tabindex="-1"]), textarea, button:not(:disabled), a[href], [tabindex="0"]';

/** Records the row that a cell shows. Call it after each render of the cell. */
export function setCellRow(cell: Element, row: Row, visibleRange: () => VisibleRange) {
  const previous = rows.get(cell);
  rows.set(cell, row);
  if (previous?.key === row.key && previous.index === row.index) return;

  const list = cell.parentElement!;
  const changes = changed.get(list) ?? beginChanges(list, visibleRange);
  if (previous && previous.key !== row.key && cell.contains(document.activeElement) && !changes.lost) {
    changes.lost = previous;
    queueMicrotask(sortAllLists);
  }
  clearTimeout(idleTimer);
  idleTimer = setTimeout(sortAllLists, IDLE_MS);
}

/** Makes all cells pressable: while the list scrolls, any of them may become visible. */
function beginChanges(list: Element, visibleRange: () => VisibleRange) {
  const changes: Changes = { visibleRange };
  changed.set(list, changes);
  for (const cell of Array.from(list.children as HTMLCollectionOf<HTMLElement>))
    if (cell.inert) cell.inert = false;
  return changes;
}

/** Milliseconds that the user needs to see that the focus has moved to another row. */
const NOTICE_MS = 200;
let movedFocus: { control: Element; since: number } | undefined;

const hasJustGotFocus = (control: Element | null) =>
  !!movedFocus && movedFocus.control === control && performance.now() - movedFocus.since < NOTICE_MS;

/**
 * Sorts the cells before the key takes effect, since sorting them during a scroll would make it stutter. Ignores Enter
 * and Space on a control that has just got the focus: the user meant the previous row.
 */
function handleKey(event: KeyboardEvent) {
  sortAllLists();
  if (!['Enter', ' '].includes(event.key) || !hasJustGotFocus(document.activeElement)) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}
document.addEventListener('keydown', handleKey, true);
// browsers press a button on this event, which may come after another scroll
document.addEventListener('keypress', handleKey, true);

function sortAllLists() {
  clearTimeout(idleTimer);
  const lists = [...changed];
  changed.clear();
  for (const [list, { visibleRange, lost }] of lists) {
    const visible = tryMeasure(visibleRange);
    if (visible) sortList(list, visible, lost);
    // new rows are measured with the next render
    else requestAnimationFrame(() => sortList(list, tryMeasure(visibleRange) ?? NOTHING_VISIBLE, lost));
  }
}

/** The library throws while it hasn't measured all rows. */
function tryMeasure(visibleRange: () => VisibleRange) {
  try {
    return visibleRange();
  } catch {
    return undefined;
  }
}

function sortList(list: Element, { startIndex, endIndex }: VisibleRange, lost?: Row) {
  const cells = Array.from(list.children as HTMLCollectionOf<HTMLElement>)
    .map((element) => ({ element, ...rows.get(element)! }))
    .sort((one, other) => one.index - other.index);
  const visible = cells.filter(({ index }) => index >= startIndex && index <= endIndex);
  const first = visible[0] ?? cells[0];
  const last = visible.at(-1) ?? first;
  if (!first || !last) return;

  // Unused cells keep a row from far away, which the Tab key must not reach. A list without a visible row may be below
  // the fold, and can scroll into view without a change of its cells: there all stay reachable.
  const reachable = visible.length ? withoutGaps(cells, first) : cells;
  for (const cell of cells) {
    const isInert = !reachable.includes(cell);
    // each write makes the browser style the whole cell again
    if (cell.element.inert !== isInert) cell.element.inert = isInert;
  }

  const focused = cells.find(({ element }) => element.contains(document.activeElement));
  const left = lost ?? (focused && !reachable.includes(focused) ? focused : undefined);
  const holder = left
    ? focusRow(reachable, left, Math.min(Math.max(left.index, first.index), last.index))
    : focused;
  sortAround(cells, holder ?? first);
}

export type RowPlace = Row & { cell: Element };

/** The list row that contains the element. */
export function rowAround(element: Element): RowPlace | undefined {
  for (let cell: Element | null = element; cell; cell = cell.parentElement) {
    const row = rows.get(cell);
    if (row) return { ...row, cell };
  }
  return undefined;
}

/** If the cell shows another row by now: the cell that shows this row, or else the nearest one. */
export function nextRow({ cell, key, index }: RowPlace): HTMLElement | undefined {
  const list = cell.parentElement;
  if (!list || rows.get(cell)?.key === key) return undefined;
  const distance = (other: Element) =>
    rows.get(other)!.key === key ? -1 : Math.abs(rows.get(other)!.index - index);
  const others = Array.from(list.children as HTMLCollectionOf<HTMLElement>);
  return others.sort((one, other) => distance(one) - distance(other))[0];
}

const isNext = (one?: Cell, other?: Cell) => !!one && !!other && other.index - one.index <= 1;

/** The cells around `visible` whose rows follow each other. */
function withoutGaps(cells: Cell[], visible: Cell) {
  let first = cells.indexOf(visible);
  while (isNext(cells[first - 1], cells[first])) first -= 1;
  let last = first;
  while (isNext(cells[last], cells[last + 1])) last += 1;
  return cells.slice(first, last + 1);
}

const controlIn = ({ element }: Cell) => element.querySelector<HTMLElement>(controls);

/** Moves the focus to the cell that shows its row now, or to the nearest row with a control. */
function focusRow(cells: Cell[], { key }: Row, nearest: number) {
  const distance = (cell: Cell) => (cell.key === key ? -1 : Math.abs(cell.index - nearest));
  const [cell] = cells.filter(controlIn).sort((one, other) => distance(one) - distance(other));
  const control = cell && controlIn(cell);
  if (control) {
    control.focus({ preventScroll: true });
    movedFocus = { control, since: performance.now() };
  } else (document.activeElement as HTMLElement).blur();
  return cell;
}

/** Sorts the cells without moving the fixed one: a moved element loses the focus. */
function sortAround(cells: Cell[], fixed: Cell) {
  const place = cells.indexOf(fixed);
  let neighbour = fixed.element;
  for (const { element } of cells.slice(place + 1)) {
    if (element.previousElementSibling !== neighbour) neighbour.after(element);
    neighbour = element;
  }
  neighbour = fixed.element;
  for (const { element } of cells.slice(0, place).reverse()) {
    if (element.nextElementSibling !== neighbour) neighbour.before(element);
    neighbour = element;
  }
}
