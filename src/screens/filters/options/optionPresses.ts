import {
  type Chosen,
  childrenOf,
  type FeatureNode,
  handleChildrenSelect,
  handleParentSelect,
  handleSubchildrenSelect,
  idsOf,
  type OptionNode,
  type SelectionPress,
} from './selection';

/** A filter with its options (`feature`) and the chosen ones (`filters`). */
export type Selection = {
  filter: SelectionPress['currentFilter'];
  filters: Chosen;
  feature?: FeatureNode | null;
};

/** By level: parents are options of the first one, children of the second, sub-children of the third. */
const rules = {
  parent: handleParentSelect,
  children: handleChildrenSelect,
  subchildren: handleSubchildrenSelect,
};

/** A press on an option, with the selection around it at that moment. */
export type OptionPress = Omit<SelectionPress, 'currentFilters' | 'currentFilter' | 'currentFeature'> & {
  type: keyof typeof rules;
};

export const afterPress = ({ filter, filters, feature }: Selection, { type, ...press }: OptionPress) =>
  rules[type]({ ...press, currentFilters: filters, currentFilter: filter, currentFeature: feature });

const isChosen = ({ filter, filters }: Selection, level: 0 | 1 | 2, optionId?: number | null) =>
  !!optionId && idsOf(filters, filter.features?.[level]?.id ?? 0).includes(optionId);

const checkIfChildrenIsSelected = (filters: Chosen, option: OptionNode) => {
  const ids = filters
    .filter(({ featureId }) => featureId === option.feature?.id)
    .flatMap(({ optionIds }) => optionIds);
  return childrenOf(option).some(({ id }) => ids.includes(id));
};

const parentOf = ({ feature }: Selection, child: Pick<OptionNode, 'parentId'>) =>
  feature?.options?.find(({ id }) => id === child.parentId);

const grandparentOf = ({ feature }: Selection, subchild: OptionNode) =>
  feature?.options?.find((parent) => childrenOf(parent).some(({ id }) => id === subchild.parentId));

export const pressOnParent = (selection: Selection, option: OptionNode): OptionPress => ({
  type: 'parent',
  currentOption: option,
  isSelected: isChosen(selection, 0, option.id),
  childrenIsSelected: checkIfChildrenIsSelected(selection.filters, option),
  subChildrenIsSelected: childrenOf(option).some((child) =>
    checkIfChildrenIsSelected(selection.filters, child),
  ),
});

export function pressOnChild(
  selection: Selection,
  option: OptionNode,
  allOptions = childrenOf(parentOf(selection, option)),
): OptionPress {
  const parentIsSelected = isChosen(selection, 0, option.parentId);
  return {
    type: 'children',
    currentOption: option,
    isSelected: parentIsSelected || isChosen(selection, 1, option.id),
    parentIsSelected,
    subChildrenIsSelected: checkIfChildrenIsSelected(selection.filters, option),
    allOptions,
  };
}

export function pressOnSubchild(selection: Selection, option: OptionNode): OptionPress {
  const parentIsSelected = isChosen(selection, 0, grandparentOf(selection, option)?.id);
  const childrenIsSelected = isChosen(selection, 1, option.parentId);
  return {
    type: 'subchildren',
    currentOption: option,
    isSelected: parentIsSelected || childrenIsSelected || isChosen(selection, 2, option.id),
    parentIsSelected,
    childrenIsSelected,
  };
}

/**
 * A press on the row that selects everything below an option of the first level. Options of the third level that were
 * already chosen then stay in the list.
 */
export const pressOnWholeParent = (selection: Selection, option: OptionNode): OptionPress => ({
  ...pressOnParent(selection, option),
  subChildrenIsSelected: false,
});

/** A press on the row that selects everything below an option of the second level. */
export const pressOnWholeChild = (selection: Selection, option: OptionNode): OptionPress => ({
  ...pressOnChild(selection, option),
  subChildrenIsSelected: true,
});
