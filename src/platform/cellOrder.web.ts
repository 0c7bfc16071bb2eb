type Row = { index: number; key: string };
type Sight = { startIndex: number; endIndex: number };
type Cell = Row & { element: HTMLElement };

const rows = new WeakMap<Element, Row>();

type Changes = {
  inSight: () => Sight;
  /** The row that had the focus, if its cell shows another one now. */
  lost?: Row;
};

/** Lists whose cells may stand in another order than their rows. */
const changed = new Map<Element, Changes>();

/** A list is at rest when no cell has taken another row for so long. */
const REST_MS = 100;
let rest: ReturnType<typeof setTimeout> | undefined;

const NOWHERE: Sight = { startIndex: -1, endIndex: -2 };

const controls = 'input:not([tabindex="-1"]), textarea, button:not(:disabled), a[href], [tabindex="0"]';

/** Tells which row a cell shows. */
export function setCellRow(cell: Element, row: Row, inSight: () => Sight) {
  const former = rows.get(cell);
  rows.set(cell, row);
  if (former?.key === row.key && former.index === row.index) return;

  const list = cell.parentElement!;
  const changes = changed.get(list) ?? begin(list, inSight);
  if (former && former.key !== row.key && cell.contains(document.activeElement) && !changes.lost) {
    changes.lost = former;
    queueMicrotask(putAllInOrder);
  }
  clearTimeout(rest);
  rest = setTimeout(putAllInOrder, REST_MS);
}

/** Each of its cells may come into sight while the list moves, and be pressed. */
function begin(list: Element, inSight: () => Sight) {
  const changes: Changes = { inSight };
  changed.set(list, changes);
  for (const cell of Array.from(list.children as HTMLCollectionOf<HTMLElement>))
    if (cell.inert) cell.inert = false;
  return changes;
}

/** Nobody has chosen the row that the focus went to by itself, and it takes a moment to see it there. */
const SEEN_MS = 200;
let heir: { control: Element; since: number } | undefined;

const isUnseen = (control: Element | null) =>
  !!heir && heir.control === control && performance.now() - heir.since < SEEN_MS;

// a fling would stutter if its rows were sorted on the way; whoever goes on by the keyboard needs them at once
function mindKey(event: KeyboardEvent) {
  putAllInOrder();
  if (!['Enter', ' '].includes(event.key) || !isUnseen(document.activeElement)) return;
  event.preventDefault();
  event.stopImmediatePropagation();
}
document.addEventListener('keydown', mindKey, true);
// by which browsers press a button, and which may come after another scroll
document.addEventListener('keypress', mindKey, true);

function putAllInOrder() {
  clearTimeout(rest);
  const lists = [...changed];
  changed.clear();
  for (const [list, { inSight, lost }] of lists) {
    const sight = measured(inSight);
    if (sight) putInOrder(list, sight, lost);
    // the measures of new rows come with the next drawing
    else requestAnimationFrame(() => putInOrder(list, measured(inSight) ?? NOWHERE, lost));
  }
}

/** The library refuses to tell while its measures are behind its rows. */
function measured(inSight: () => Sight) {
  try {
    return inSight();
  } catch {
    return undefined;
  }
}

function putInOrder(list: Element, { startIndex, endIndex }: Sight, lost?: Row) {
  const cells = Array.from(list.children as HTMLCollectionOf<HTMLElement>)
    .map((element) => ({ element, ...rows.get(element)! }))
    .sort((one, other) => one.index - other.index);
  const inSight = cells.filter(({ index }) => index >= startIndex && index <= endIndex);
  const first = inSight[0] ?? cells[0];
  const last = inSight.at(-1) ?? first;
  if (!first || !last) return;

  // what waits far away to be used again would be the next stop after a gap; the rows of a list below the screen may
  // come into sight without another word
  const reachable = inSight.length ? withoutGaps(cells, first) : cells;
  for (const cell of cells) {
    const isInert = !reachable.includes(cell);
    // browsers style a whole cell anew for each word of it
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

/** The row of a list that an element stands in. */
export function rowAround(element: Element): RowPlace | undefined {
  for (let cell: Element | null = element; cell; cell = cell.parentElement) {
    const row = rows.get(cell);
    if (row) return { ...row, cell };
  }
  return undefined;
}

/** Of a list whose cell shows another row by now: where the former one is, or the row that follows it, or else the last. */
export function nextRow({ cell, key, index }: RowPlace): HTMLElement | undefined {
  const list = cell.parentElement;
  if (!list || rows.get(cell)?.key === key) return undefined;
  const distance = (other: Element) =>
    rows.get(other)!.key === key ? -1 : Math.abs(rows.get(other)!.index - index);
  const others = Array.from(list.children as HTMLCollectionOf<HTMLElement>);
  return others.sort((one, other) => distance(one) - distance(other))[0];
}

const isNext = (one?: Cell, other?: Cell) => !!one && !!other && other.index - one.index <= 1;

function withoutGaps(cells: Cell[], seen: Cell) {
  let first = cells.indexOf(seen);
  while (isNext(cells[first - 1], cells[first])) first -= 1;
  let last = first;
  while (isNext(cells[last], cells[last + 1])) last += 1;
  return cells.slice(first, last + 1);
}

const controlIn = ({ element }: Cell) => element.querySelector<HTMLElement>(controls);

/** The focus goes with its row to another cell, or to the nearest row that has something to press. */
function focusRow(cells: Cell[], { key }: Row, nearest: number) {
  const distance = (cell: Cell) => (cell.key === key ? -1 : Math.abs(cell.index - nearest));
  const [cell] = cells.filter(controlIn).sort((one, other) => distance(one) - distance(other));
  const control = cell && controlIn(cell);
  if (control) {
    control.focus({ preventScroll: true });
    heir = { control, since: performance.now() };
  } else (document.activeElement as HTMLElement).blur();
  return cell;
}

/** A moved element would lose the focus, so the others move around it. */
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
