const scrolls = (element: Element) =>
  element.scrollHeight > element.clientHeight && /auto|scroll/.test(getComputedStyle(element).overflowY);

const scrollerOf = (element: Element) => {
  let parent = element.parentElement;
  while (parent && !scrolls(parent)) parent = parent.parentElement;
  return parent;
};

/** Browsers scroll the focused element into its list, and know nothing of the bars that lie over that. */
export function uncover(element: Element) {
  const { left, top, width, height } = element.getBoundingClientRect();
  const middle = top + height / 2;
  const onTop = document.elementFromPoint(left + width / 2, middle);
  if (onTop && !element.contains(onTop) && !onTop.contains(element))
    scrollerOf(element)?.scrollBy({ top: middle - window.innerHeight / 2 });
}
