import { nextRow, type RowPlace, rowAround } from './cellOrder.web';
import { scrollerOf } from './revealElement.web';

// Browsers drop the keyboard's focus when the focused element is removed, and the Tab key then starts at the top of the
// page. Here the focus moves to the element's neighbour, and returns to the opener of a closed window.

/**
 * Elements that can get the focus without opening a phone's keyboard. Headings and spinners can only get it from
 * scripts. A spinner gets it when it replaces a pressed button, so that screen readers say that something is loading.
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

/** Doesn't scroll. Headings get no focus ring, since they can't be pressed. */
export function moveFocusTo(wanted: HTMLElement) {
  // a horizontal list may have been scrolled meanwhile, such as by the gallery that one of its pictures has opened
  const element = inSight(wanted, 'X');
  if (!element.matches('a[href], button, input, textarea, [tabindex]')) {
    element.tabIndex = -1;
    element.style.outline = 'none';
  }
  element.focus({ preventScroll: true });
}

/** For a list whose scroll position was restored: the focused row may have moved out of view. */
export function keepFocusVisible(list: HTMLElement) {
  const focused = document.activeElement as HTMLElement | null;
  if (focused && list.contains(focused)) moveFocusTo(inSight(focused, 'Y'));
}

/** The position of the removed nodes. Nodes that replace them come after it. */
function placeOf({ target, previousSibling, nextSibling }: MutationRecord) {
  const place = document.createRange();
  if (previousSibling?.parentNode === target) place.setStartAfter(previousSibling);
  else if (previousSibling && nextSibling?.parentNode === target) place.setStartBefore(nextSibling);
  else place.setStart(target, 0);
  return place;
}

/**
 * The next control after the position, or else the last one before it, in the smallest surrounding element that has
 * any. If a failure was removed, the list that replaces it may be above: the focus goes to its first row. If something
 * outside of a list was removed, such as a toolbar, the focus goes to the list's first visible row.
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

/** The first control of the row that follows a deleted one. Its own cell may already show a row from far below. */
function controlOfNextRow(row: RowPlace | undefined) {
  const cell = row && nextRow(row);
  return cell && Array.from(cell.querySelectorAll<HTMLElement>(REACHABLE)).find(isShown);
}

/**
 * Call it when a window opens. Returns a function that finds the element to focus when it has closed: in a list the
 * opener's cell may show another row by then.
 */
export function rememberOpener() {
  const opener = document.activeElement as HTMLElement | null;
  if (!opener || opener === document.body) return undefined;
  const row = rowAround(opener);
  return () => controlOfNextRow(row) ?? opener;
}

/** The area itself, if it is a window: the focus must stay in it. */
const windowOf = (area: HTMLElement) => (area.role === 'dialog' ? area : undefined);

/** The element that gets the focus of a removed one. */
function successorOf(
  lost: HTMLElement,
  row: RowPlace | undefined,
  records: MutationRecord[],
  area: HTMLElement,
) {
  const holdsIt = (node: Node) => node.contains(lost);
  const removal = records.find(({ removedNodes }) => Array.from(removedNodes).some(holdsIt));
  // after a closed screen the screen below restores its own focus, and after a closed sheet the opener gets it
  const isWithScreen = !!lost.closest('[data-screen], [role="dialog"]');
  // after a failure's title the focus goes to the heading of the content that replaces it
  const wasFailureTitle = !!lost.closest('[role="alert"]');
  if (!removal || isWithScreen || wasFailureTitle) return undefined;
  const wasFailure = Array.from(removal.removedNodes).some(
    (node) => holdsIt(node) && !!(node as HTMLElement).querySelector('[role="alert"]'),
  );
  return controlOfNextRow(row) ?? neighbourOf(placeOf(removal), area, wasFailure) ?? windowOf(area);
}

/** The element on which a key was pressed. */
let pressed: EventTarget | null = null;

// a held key must not press the element that gets the focus meanwhile, such as a confirmation's button or the next row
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

/** The open screens and windows. The last one is in front. */
const areas: FocusTracker[] = [];

/** A closed window may keep the focus for so many frames. */
const MAX_FRAMES = 10;

/** Call it when a window closes. The focus returns to its opener, or to the opener's neighbour if that is gone. */
export function restoreFocus(opener?: () => HTMLElement, framesLeft = MAX_FRAMES) {
  requestAnimationFrame(() => {
    if (opener && isFocusNowhere()) moveFocusTo(opener());
    if (!areas.at(-1)?.restore() && framesLeft) restoreFocus(opener, framesLeft - 1);
  });
}

/**
 * Remembers the focused element of a screen or window. If it is removed, as with a deleted row, its neighbour gets the
 * focus.
 */
export function trackFocus(area: HTMLElement) {
  let last: HTMLElement | undefined;
  let row: RowPlace | undefined;
  let isLeft = false;

  /** Returns whether the focus is in the area afterwards. */
  const restore = () => {
    if (last && !isField(last) && !isLeft && isFocusNowhere() && isShown(last)) moveFocusTo(last);
    return area.contains(document.activeElement);
  };

  const changes = new MutationObserver((records) => {
    if (!last) return;
    if (!last.isConnected) follow(successorOf(last, row, records, area));
    restore();
  });

  function follow(element: HTMLElement | undefined) {
    last = element;
    row = element && rowAround(element);
    changes.disconnect();
    if (!element) return;
    // a button is disabled while its request is pending, and loses the focus: it gets it back afterwards
    changes.observe(element, { attributeFilter: ['disabled'] });
    for (let parent = element.parentElement; parent && area.contains(parent); parent = parent.parentElement)
      changes.observe(parent, { childList: true });
  }

  const note = ({ target }: FocusEvent) => {
    isLeft = false;
    follow(target as HTMLElement);
  };
  /** After a touch beside all controls the focus isn't restored. */
  const noteLeaving = ({ relatedTarget }: FocusEvent) => {
    if (relatedTarget) return;
    queueMicrotask(() => {
      isLeft = !!last?.isConnected && !last.matches(':disabled') && isFocusNowhere();
    });
  };
  area.addEventListener('focusin', note);
  area.addEventListener('focusout', noteLeaving);

  const tracker = {
    /** The focused element, or the one that was focused last. Not in an off-screen page of tabs. */
    lastFocused: () => (last?.isConnected && !isField(last) && !last.closest('[inert]') ? last : undefined),
    restore,
    /** The area has come to the front. */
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
