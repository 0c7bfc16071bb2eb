/*
 * Checks how a series of presses changes the chosen options of a filter with three levels. A table
 * of ids is turned into nested options, each name in a series becomes a press on the selection
 * left by the one before, and the result is written as a short string. The presses come from the
 * builders that the rows use, so their flags are tested together with the selection rules.
 */
import {
  afterPress,
  pressOnChild,
  pressOnParent,
  pressOnSubchild,
  pressOnWholeChild,
  pressOnWholeParent,
  type Selection,
} from './optionPresses';
import type { Chosen, OptionNode } from './selection';

// features 7, 8 and 9; option 1 holds 11, 12 and 13, option 11 holds 111 and 112
const tree: Record<number, Record<number, number[]>> = {
  1: { 11: [111, 112], 12: [], 13: [131, 132] },
  2: { 21: [211, 212], 22: [221] },
  3: { 31: [] },
};

/**
 * An option without children, such as 12 or 31, gets `null` and not an empty level. The rules find
 * the third level through the first child that has a `feature`.
 */
const level = (id: number, options: OptionNode[]) => (options.length ? { id, options } : null);
/**
 * Keys of an object are strings, hence `Number`. Integer keys are listed in ascending order, so
 * siblings come as 11, 12, 13, and the order of ids in the expected strings relies on that.
 */
const feature = level(
  7,
  Object.entries(tree).map(([parent, children]) => ({
    id: Number(parent),
    feature: level(
      8,
      Object.entries(children).map(([child, subchildren]) => ({
        id: Number(child),
        parentId: Number(parent),
        feature: level(
          9,
          subchildren.map((id) => ({ id, parentId: Number(child) })),
        ),
      })),
    ),
  })),
);

const parents = feature?.options ?? [];
const children = parents.flatMap((option) => option.feature?.options ?? []);
const subchildren = children.flatMap((option) => option.feature?.options ?? []);
/**
 * The id must be in the tree: an unknown one passes as `undefined` and throws in the press
 * builder.
 */
const find = (options: OptionNode[], id: number) => options.find((option) => option.id === id)!;

/** An option's level is its number of digits. "all" presses the row that selects everything below it. */
function press(selection: Selection, name: string) {
  // The larger bound is tested first, since 111 is also above 10. "all 11" becomes 11 with
  // `isWhole` set, which gives the press on the whole child. Sub-children have nothing below them,
  // so "all" makes no difference there.
  const isWhole = name.startsWith('all ');
  const id = Number(name.replace('all ', ''));
  if (id > 100) return pressOnSubchild(selection, find(subchildren, id));
  if (id > 10) return (isWhole ? pressOnWholeChild : pressOnChild)(selection, find(children, id));
  return (isWhole ? pressOnWholeParent : pressOnParent)(selection, find(parents, id));
}

/**
 * Each press is built from the filters so far, because its flags depend on them. In "1, 12" the
 * first press stores 1 on level 7; 12 then counts as selected through its parent, so 1 is removed
 * and its siblings 11 and 13 are stored on level 8.
 */
function choose(presses: string) {
  const filter = { features: [{ id: 7 }, { id: 8 }, { id: 9 }] };
  return presses.split(', ').reduce((filters, name) => {
    const selection = { filter, filters, feature };
    return afterPress(selection, press(selection, name));
  }, [] as Chosen);
}

/**
 * Levels are written in stored order, and a level that gains or loses an option moves to the end,
 * so "9: 111; 7: 1" differs from "7: 1; 9: 111". A level stored without ids gives "8: ", a removed
 * one gives nothing.
 */
const written = (chosen: Chosen) =>
  chosen.map(({ featureId, optionIds }) => `${featureId}: ${optionIds?.join(' ')}`).join('; ');

// An empty level matters to the next press. A lone "31" finds no level 8 and is stored as itself.
// After "3, 31" level 8 exists but is empty, so pressing 31 again completes it (0 + 1 = 1) and its
// parent 3 is chosen instead.
it.each([
  ['options of one level', '1, 3', '7: 1 3'],
  ['nothing after a second press', '1, 1', ''],
  ['a parent instead of its children', '11, 1', '7: 1'],
  ['a parent next to sub-children that were chosen before', '111, 131, all 1', '9: 111 131; 7: 1'],
  ['nothing below a deselected parent', '111, 211, 12, 1, 1', '9: 211'],
  ['a parent once all its children are chosen', '11, 13, 12', '7: 1'],
  ['an only child, if nothing else is chosen on its level', '31', '8: 31'],
  ['the parent of an only child, if others are chosen on its level', '11, 31', '7: 3; 8: 11'],
  ['a child once all its sub-children are chosen', '111, 112', '8: 11'],
  ['a child instead of its only sub-child', '221', '8: 22'],
  ['a parent once everything below it is chosen', '12, 13, 111, 112', '7: 1'],
  ['a child instead of its sub-children', '111, all 11', '8: 11'],
  ['the siblings of a child that was deselected below a chosen parent', '1, 12', '8: 11 13'],
  [
    'the siblings on both levels of a sub-child that was deselected below a chosen parent',
    '1, 111',
    '8: 12 13; 9: 112',
  ],
  ['the siblings of a sub-child that was deselected below a chosen child', '11, 111', '9: 112'],
  ['the siblings of a whole child that was deselected below a chosen parent', '1, all 11', '8: 12 13'],
  ['a parent as before, if other options are chosen on the next level', '21, 1, 12', '7: 1; 8: 21'],
  ['a parent as before, also when a sub-child is deselected', '21, 1, 111', '8: 21; 7: 1'],
  ['an empty level after an only child was deselected', '3, 31', '8: '],
  ['the parent again after its only child was pressed twice', '3, 31, 31', '7: 3'],
  ['a sub-child once, even if it was still stored below its parent', '111, all 1, 12, 112', '8: 13; 9: 111'],
])('chooses %s', (_, presses, expected) => {
  expect(written(choose(presses))).toBe(expected);
});

// The selection has no `feature`, so parent 5 can't be found. With 1 already chosen, a press on 2
// completes the two siblings, which would normally choose their parent; without one, 2 itself is
// added.
it('chooses the pressed option while the tree is loading', () => {
  const selection = {
    filter: { features: [{ id: 7 }, { id: 8 }] },
    filters: [{ featureId: 8, optionIds: [1] }],
  };
  const option = { id: 2, parentId: 5 };
  const allOptions = [{ id: 1 }, option];
  expect(afterPress(selection, pressOnChild(selection, option, allOptions))).toEqual([
    { featureId: 8, optionIds: [1, 2] },
  ]);
});
