import type { Ads_FilterValue } from '@/config/schemaTypes';

export type OptionNode = {
  id: number;
  title?: { translated?: string | null } | null;
  /** The option one level up. */
  parentId?: number | null;
  hasChildren?: boolean | null;
  /** The next level, with the options below this one. */
  feature?: FeatureNode | null;
};

export type FeatureNode = { id: number; options?: OptionNode[] | null };

/**
 * The chosen options of one filter, by level. A chosen option includes everything below it. Choosing it removes the
 * options below from the list. Deselecting one of those removes the chosen option and adds the siblings instead.
 */
export type Chosen = Ads_FilterValue[];

type Flags = {
  /** Chosen itself, or below a chosen option. */
  isSelected: boolean;
  parentIsSelected?: boolean;
  childrenIsSelected?: boolean;
  subChildrenIsSelected?: boolean;
};

export type SelectionPress = Flags & {
  currentFilters: Chosen;
  currentOption: OptionNode;
  currentFilter: { features?: { id: number }[] | null };
  /** The first level, with all levels below it. */
  currentFeature?: FeatureNode | null;
  /** The pressed option with its siblings. */
  allOptions?: OptionNode[];
};

const levelsOf = ({ currentFilter }: Pick<SelectionPress, 'currentFilter'>) => {
  const [first = 0, second = 0, third = 0] = (currentFilter.features ?? []).map(({ id }) => id);
  return { first, second, third };
};

const levelIn = (chosen: Chosen, featureId: number) => chosen.find((value) => value.featureId === featureId);
const without = (chosen: Chosen, featureId: number) =>
  chosen.filter((value) => value.featureId !== featureId);

export const idsOf = (chosen: Chosen, featureId: number) => levelIn(chosen, featureId)?.optionIds ?? [];

export const childrenOf = (option?: OptionNode) => option?.feature?.options ?? [];

const select = (chosen: Chosen, featureId: number, optionId: number): Chosen => [
  ...without(chosen, featureId),
  { featureId, optionIds: [...idsOf(chosen, featureId), optionId] },
];

function deselect(chosen: Chosen, featureId: number, options: { id: number }[]): Chosen {
  if (!levelIn(chosen, featureId)) return chosen;
  const left = idsOf(chosen, featureId).filter((id) => !options.some((option) => option.id === id));
  const others = without(chosen, featureId);
  return left.length ? [...others, { featureId, optionIds: left }] : others;
}

const deselectChildrenOptions = (chosen: Chosen, option: OptionNode) =>
  option.feature ? deselect(chosen, option.feature.id, childrenOf(option)) : chosen;

function deselectSubchildrenOptions(chosen: Chosen, option: OptionNode) {
  const feature = childrenOf(option).find((child) => child.feature)?.feature;
  return feature ? deselect(chosen, feature.id, childrenOf(option).flatMap(childrenOf)) : chosen;
}

/** Keeps a level that becomes empty: the next press on it depends on whether the level exists. */
const selectAllOptionsExeptCurrent = (
  chosen: Chosen,
  featureId: number,
  current: OptionNode,
  allOptions: OptionNode[],
): Chosen => {
  const ids = new Set([...allOptions.map(({ id }) => id), ...idsOf(chosen, featureId)]);
  ids.delete(current.id);
  return [...without(chosen, featureId), { featureId, optionIds: [...ids] }];
};

const checkIfIsLastOptionForParentSelect = (chosen: Chosen, featureId: number, allOptions: OptionNode[]) => {
  const ids = idsOf(chosen, featureId);
  return allOptions.filter(({ id }) => ids.includes(id)).length + 1 === allOptions.length;
};

/** A press on an option of the first level. */
export function handleParentSelect(press: SelectionPress): Chosen {
  const { currentFilters, currentOption, isSelected, childrenIsSelected, subChildrenIsSelected } = press;
  const { first } = levelsOf(press);

  if (isSelected) {
    return deselectSubchildrenOptions(deselect(currentFilters, first, [currentOption]), currentOption);
  }
  const selected = select(currentFilters, first, currentOption.id);
  if (childrenIsSelected) return deselectChildrenOptions(selected, currentOption);
  return subChildrenIsSelected ? deselectSubchildrenOptions(selected, currentOption) : selected;
}

/** A press on an option of the second level. If that completes its siblings, their parent is chosen instead. */
export function handleChildrenSelect(press: SelectionPress): Chosen {
  const { currentFilters, currentOption, allOptions = [], currentFeature } = press;
  const { first, second } = levelsOf(press);
  const hasSecondLevel = !!levelIn(currentFilters, second);

  if (press.isSelected) {
    if (hasSecondLevel) return deselect(currentFilters, second, [currentOption]);
    if (!press.parentIsSelected) return currentFilters;
    const withoutParent = deselect(currentFilters, first, [{ id: currentOption.parentId ?? 0 }]);
    return selectAllOptionsExeptCurrent(withoutParent, second, currentOption, allOptions);
  }

  const withOption = select(currentFilters, second, currentOption.id);
  const selected = press.subChildrenIsSelected
    ? deselectChildrenOptions(withOption, currentOption)
    : withOption;
  const isLast = hasSecondLevel && checkIfIsLastOptionForParentSelect(currentFilters, second, allOptions);
  const parentOption = currentFeature?.options?.find(({ id }) => id === currentOption.parentId);
  if (!isLast || !parentOption) return selected;
  return handleParentSelect({
    ...press,
    currentFilters: selected,
    currentOption: parentOption,
    childrenIsSelected: true,
  });
}

const findChildrenOption = (feature: SelectionPress['currentFeature'], subchild: OptionNode) => {
  for (const parent of feature?.options ?? []) {
    const allOptions = childrenOf(parent);
    const childrenOption = allOptions.find(({ id }) => id === subchild.parentId);
    if (childrenOption) return { childrenOption, allOptions };
  }
  return undefined;
};

/** A press on an option of the third level. If that completes its siblings, their parent is chosen instead. */
export function handleSubchildrenSelect(press: SelectionPress): Chosen {
  const { currentFilters, currentOption, isSelected, parentIsSelected, childrenIsSelected } = press;
  const { second, third } = levelsOf(press);
  const found = findChildrenOption(press.currentFeature, currentOption);
  const siblings = childrenOf(found?.childrenOption);

  const pressParent = () =>
    found
      ? handleChildrenSelect({
          ...press,
          currentOption: found.childrenOption,
          allOptions: found.allOptions,
          subChildrenIsSelected: true,
        })
      : currentFilters;

  if (!isSelected) {
    const isLast = checkIfIsLastOptionForParentSelect(currentFilters, third, siblings);
    return isLast ? pressParent() : select(currentFilters, third, currentOption.id);
  }

  // a parent of the first level is replaced by its children only if nothing is chosen on the levels below
  const opensFirstLevel =
    parentIsSelected && !levelIn(currentFilters, second) && !levelIn(currentFilters, third);
  return childrenIsSelected || opensFirstLevel
    ? selectAllOptionsExeptCurrent(pressParent(), third, currentOption, siblings)
    : deselect(currentFilters, third, [currentOption]);
}
