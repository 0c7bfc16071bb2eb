type Axis = 'X' | 'Y';

const sizes = {
  X: { whole: 'scrollWidth', seen: 'clientWidth' },
  Y: { whole: 'scrollHeight', seen: 'clientHeight' },
} as const;

/** The element's nearest scroll container in this direction. */
export const scrollerOf = (element: Element, axis: Axis) => {
  const { whole, seen } = sizes[axis];
  const scrolls = (parent: Element) =>
    parent[whole] > parent[seen] && /auto|scroll/.test(getComputedStyle(parent)[`overflow${axis}`]);
  let parent = element.parentElement;
  while (parent && !scrolls(parent)) parent = parent.parentElement;
  return parent;
};

/** Browsers don't scroll to a focused element that is partly visible, such as the last card of a horizontal list. */
function revealSideways(element: Element) {
  const strip = scrollerOf(element, 'X');
  if (!strip) return;
  const { left, right } = element.getBoundingClientRect();
  const edges = strip.getBoundingClientRect();
  if (left < edges.left) strip.scrollBy({ left: left - edges.left });
  else if (right > edges.right) strip.scrollBy({ left: Math.min(right - edges.right, left - edges.left) });
}

/** Whether the element is part of a sticky bar, which covers the content under it. */
const isPinned = (element: Element, list: Element) => {
  for (let part: Element | null = element; part && part !== list; part = part.parentElement)
    if (getComputedStyle(part).position === 'sticky') return true;
  return false;
};

/**
 * Scrolls to an element that bars or other content cover. Browsers ignore these when they scroll to a focused element.
 */
export function revealElement(element: Element) {
  revealSideways(element);

  const { left, top, bottom, width } = element.getBoundingClientRect();
  const list = scrollerOf(element, 'Y');
  const isCoveredAt = (y: number) => {
    const onTop = document.elementFromPoint(left + width / 2, y);
    if (!onTop || !(list ?? element).contains(onTop)) return true;
    return !!list && isPinned(onTop, list) && !isPinned(element, list);
  };
  const middle = (top + bottom) / 2;
  const isHigh = bottom - top > window.innerHeight / 2;
  if (isCoveredAt(middle) || (!isHigh && (isCoveredAt(top + 1) || isCoveredAt(bottom - 1))))
    list?.scrollBy({ top: middle - window.innerHeight / 2 });
}
