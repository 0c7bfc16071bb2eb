/*
 * Checks that `keepFocusVisible` moves the focus only from a row that is out of sight. Places and
 * sizes are set by hand.
 */
import { keepFocusVisible } from './restoreFocus.web';

/** Rows of 100 pixels in a list that shows two of them. */
function listOf(tops: number[]) {
  const list = document.createElement('div');
  list.style.overflowY = 'auto';
  const standsAt = (element: Element, top: number, bottom: number) => {
    element.getBoundingClientRect = () => ({ top, bottom }) as DOMRect;
  };
  // `scrollerOf` accepts a container only if its content is larger than its visible part, here 900
  // over 200.
  Object.defineProperties(list, { scrollHeight: { value: 900 }, clientHeight: { value: 200 } });
  standsAt(list, 0, 200);
  for (const top of tops) {
    const row = document.createElement('button');
    standsAt(row, top, top + 100);
    list.append(row);
  }
  document.body.replaceChildren(list);
  return { list, rows: Array.from(list.children) as HTMLElement[] };
}

// The rows' middles are at -250, 50 and 150. Only the first is outside the list's 0 to 200, so its
// focus goes to row 1.
it.each([
  ['moves from a hidden row to the first visible one', [-300, 0, 100], 0, 1],
  ['stays on a visible row', [-300, 0, 100], 2, 2],
])('the focus %s', (_, tops, focused, expected) => {
  const { list, rows } = listOf(tops);
  rows[focused]?.focus();
  keepFocusVisible(list);
  expect(document.activeElement).toBe(rows[expected]);
});
