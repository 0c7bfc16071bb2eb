type Axis = 'X' | 'Y';

const sizes = {
  X: { whole: 'scrollWidth', seen: 'clientWidth' },
  Y: { whole: 'scrollHeight', seen: 'clientHeight' },
} as const;

/** What an element is scrolled in, sideways or up and down. */
export const scrollerOf = (element: Element, axis: Axis) => {
  const { whole, seen } = sizes[axis];
  const scrolls = (parent: Element) =>
    parent[whole] > parent[seen] && /auto|scroll/.test(getComputedStyle(parent)[`overflow${axis}`]);
  let parent = element.parentElement;
  while (parent && !scrolls(parent)) parent = parent.parentElement;
  return parent;
};

/** A strip's card of which only an edge shows counts as seen for browsers. */
function uncoverSideways(element: Element) {
  const strip = scrollerOf(element, 'X');
  if (!strip) return;
  const { left, right } = element.getBoundingClientRect();
  const edges = strip.getBoundingClientRect();
  if (left < edges.left) strip.scrollBy({ left: left - edges.left });
  else if (right > edges.right) strip.scrollBy({ left: Math.min(right - edges.right, left - edges.left) });
}

/** Whether the element is part of a sticky bar, which covers what scrolls under it. */
const isPinned = (element: Element, list: Element) => {
  for (let part: Element | null = element; part && part !== list; part = part.parentElement)
    if (getComputedStyle(part).position === 'sticky') return true;
  return false;
};

/** Browsers scroll the focused element into its list, and know nothing of the bars that lie over that. */
export function revealElement(element: Element) {
  uncoverSideways(element);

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
