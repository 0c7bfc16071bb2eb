import { nextRow, type RowPlace, rowAround } from './cellOrder.web';
import { scrollerOf } from './revealElement.web';

/**
 * What can take the focus without opening a phone's keyboard. Headings take it from scripts alone, as does a spinner that
 * has come in the place of a pressed button: it says that something is on its way.
 */
const REACHABLE =
  'a[href], button:not(:disabled), [tabindex="0"]:not(input, textarea), [role="heading"], [role="progressbar"]';

export const isField = (element: HTMLElement) => element.matches('input, textarea');
const isShown = (element: HTMLElement) =>
  element.checkVisibility({ visibilityProperty: true }) && !element.closest('[inert], [aria-hidden="true"]');
const isFocusNowhere = () => !document.activeElement || document.activeElement === document.body;

/** Returns a test for whether an element's middle is visible in its scroll container. */
function showsIn(scroller: Element, axis: 'X' | 'Y') {
  const edgesOf = (element: Element) => {
    const { left, right, top, bottom } = element.getBoundingClientRect();
    return axis === 'X' ? [left, right] : [top, bottom];
  };
  const [start = 0, end = 0] = edgesOf(scroller);
  return (element: Element) => {
    const [from = 0, to = 0] = edgesOf(element);
    const middle = (from + to) / 2;
    return middle > start && middle < end;
  };
}

/** The first control of a row: a later one may belong to a row that is half hidden. */
const beginsRow = (element: HTMLElement) => rowAround(element)?.cell.querySelector(REACHABLE) === element;

/** The first visible row of the element's scroll container, or else its first visible control. */
function firstInSight(element: HTMLElement, axis: 'X' | 'Y') {
  const scroller = scrollerOf(element, axis);
  if (!scroller) return element;
  const shown = Array.from(scroller.querySelectorAll<HTMLElement>(REACHABLE)).filter(showsIn(scroller, axis));
  return shown.find(beginsRow) ?? shown[0] ?? element;
}

function inSight(element: HTMLElement, axis: 'X' | 'Y') {
  const scroller = scrollerOf(element, axis);
  return !scroller || showsIn(scroller, axis)(element) ? element : firstInSight(element, axis);
}

/** Without a scroll, and to a heading without a ring: it can't be pressed. */
export function moveFocusTo(wanted: HTMLElement) {
  // a strip may have been turned since, as by the gallery that one of its pictures has opened
  const element = inSight(wanted, 'X');
  if (!element.matches('a[href], button, input, textarea, [tabindex]')) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}

/** For a list that has come back to its place: the row that had the focus may have moved meanwhile. */
export function keepFocusVisible(list: HTMLElement) {
  const focused = document.activeElement as HTMLElement | null;
  if (focused && list.contains(focused)) moveFocusTo(inSight(focused, 'Y'));
}

/** Where something has been taken out of the page; what has come in its place follows. */
function placeOf({ target, previousSibling, nextSibling }: MutationRecord) {
  const place = document.createRange();
  if (previousSibling?.parentNode === target) place.setStartAfter(previousSibling);
  else if (previousSibling && nextSibling?.parentNode === target) place.setStartBefore(nextSibling);
  else place.setStart(target, 0);
  return place;
}

/**
 * The next control, or else the last one before, in the smallest part of the page that has any. A failure may have been
 * shown below the list that replaces it: the focus goes to the list's first row then. When a toolbar outside the list was
 * removed, it goes to the first visible row.
 */
function neighbourOf(place: Range, area: HTMLElement, wasFailure: boolean) {
  for (
    let part = place.startContainer as HTMLElement | null;
    part && area.contains(part);
    part = part.parentElement
  ) {
    const there = Array.from(part.querySelectorAll<HTMLElement>(REACHABLE)).filter(isShown);
    const neighbour =
      there.find((element) => place.comparePoint(element, 0) >= 0) ?? there.at(wasFailure ? 0 : -1);
    if (neighbour) {
      const isInList = !!scrollerOf(neighbour, 'Y')?.contains(place.startContainer);
      return isInList ? neighbour : firstInSight(neighbour, 'Y');
    }
  }
  return undefined;
}

/** The cell of a deleted row may show one from far below by now. */
function heirInList(row: RowPlace | undefined) {
  const cell = row && nextRow(row);
  return cell && Array.from(cell.querySelectorAll<HTMLElement>(REACHABLE)).find(isShown);
}

/** Tells who gets the focus back from a window: in a list, the cell of what has opened it may show another row by then. */
export function rememberOpener() {
  const opener = document.activeElement as HTMLElement | null;
  if (!opener || opener === document.body) return undefined;
  const row = rowAround(opener);
  return () => heirInList(row) ?? opener;
}

/** What the keyboard may not leave. */
const windowOf = (area: HTMLElement) => (area.role === 'dialog' ? area : undefined);

function heirOf(lost: HTMLElement, row: RowPlace | undefined, records: MutationRecord[], area: HTMLElement) {
  const holdsIt = (node: Node) => node.contains(lost);
  const removal = records.find(({ removedNodes }) => Array.from(removedNodes).some(holdsIt));
  // a screen that has closed leaves the keyboard to the one below, and a sheet to what has opened it
  const isWithScreen = !!lost.closest('[data-screen], [role="dialog"]');
  // and the title of a failure to that of what comes instead
  const wasFailureTitle = !!lost.closest('[role="alert"]');
  if (!removal || isWithScreen || wasFailureTitle) return undefined;
  const wasFailure = Array.from(removal.removedNodes).some(
    (node) => holdsIt(node) && !!(node as HTMLElement).querySelector('[role="alert"]'),
  );
  return heirInList(row) ?? neighbourOf(placeOf(removal), area, wasFailure) ?? windowOf(area);
}

/** What a key is held on. */
let pressed: EventTarget | null = null;

// a key that stays down would go on to press what has taken the focus meanwhile: the button of a question, the next row
document.addEventListener(
  'keydown',
  (event) => {
    if (!event.repeat) pressed = event.target;
    if (event.target === pressed || !['Enter', ' '].includes(event.key)) return;
    event.preventDefault();
    event.stopPropagation();
  },
  true,
);

export type FocusTracker = ReturnType<typeof trackFocus>;

/** In the order in which they came to the front: screens, and the windows over them. */
const areas: FocusTracker[] = [];

/** Frames for which a closed window may still hold the focus. */
const PATIENCE = 10;

/** Of a window that closes: to what has opened it or, where that is gone by now, to its neighbour. */
export function restoreFocus(opener?: () => HTMLElement, framesLeft = PATIENCE) {
  requestAnimationFrame(() => {
    if (opener && isFocusNowhere()) moveFocusTo(opener());
    if (!areas.at(-1)?.restore() && framesLeft) restoreFocus(opener, framesLeft - 1);
  });
}

/**
 * Remembers where the keyboard is in a part of the page. Nobody is told when the focused element goes away, as with a
 * deleted row, and browsers begin at the top of the page again: here its neighbour takes its place.
 */
export function trackFocus(area: HTMLElement) {
  let last: HTMLElement | undefined;
  let row: RowPlace | undefined;
  let isLeft = false;

  /** Tells whether the focus is in the area then. */
  const restore = () => {
    if (last && !isField(last) && !isLeft && isFocusNowhere() && isShown(last)) moveFocusTo(last);
    return area.contains(document.activeElement);
  };

  const changes = new MutationObserver((records) => {
    if (!last) return;
    if (!last.isConnected) follow(heirOf(last, row, records, area));
    restore();
  });

  function follow(element: HTMLElement | undefined) {
    last = element;
    row = element && rowAround(element);
    changes.disconnect();
    if (!element) return;
    // a button that waits for an answer can't keep the focus, and takes it again afterwards
    changes.observe(element, { attributeFilter: ['disabled'] });
    for (let parent = element.parentElement; parent && area.contains(parent); parent = parent.parentElement)
      changes.observe(parent, { childList: true });
  }

  const note = ({ target }: FocusEvent) => {
    isLeft = false;
    follow(target as HTMLElement);
  };
  /** A touch beside everything leaves the element where it is. */
  const noteLeaving = ({ relatedTarget }: FocusEvent) => {
    if (relatedTarget) return;
    queueMicrotask(() => {
      isLeft = !!last?.isConnected && !last.matches(':disabled') && isFocusNowhere();
    });
  };
  area.addEventListener('focusin', note);
  area.addEventListener('focusout', noteLeaving);

  const tracker = {
    /** What has the focus, or had it when the area was left; a page that was turned away doesn't count. */
    lastFocused: () => (last?.isConnected && !isField(last) && !last.closest('[inert]') ? last : undefined),
    restore,
    /** The one that the keyboard is in now. */
    activate() {
      tracker.deactivate();
      areas.push(tracker);
    },
    deactivate() {
      const place = areas.indexOf(tracker);
      if (place >= 0) areas.splice(place, 1);
    },
    stop() {
      tracker.deactivate();
      changes.disconnect();
      area.removeEventListener('focusin', note);
      area.removeEventListener('focusout', noteLeaving);
    },
  };
  return tracker;
}
