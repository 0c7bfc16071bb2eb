/*
 * Draws an option as a row whose tap either opens the next level or sends the option's press to
 * `handleSelect`.
 */
import { memo } from 'react';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import type { OptionPress } from './optionPresses';
import type { OptionNode } from './selection';

/**
 * The fields of the press are separate props so that `memo` can compare them one by one. The press
 * object itself is built anew with each render and would never compare equal.
 */
type FilterItemProps = OptionPress & {
  handleSelect: (press: OptionPress) => void;
  /** Opens the level below the option; then only a long press chooses the option itself. */
  handleNavigate?: (item: OptionNode) => void;
};

/** The row of an option. */
export const FilterItem = memo(function FilterItem({
  handleSelect,
  handleNavigate,
  ...press
}: FilterItemProps) {
  // For a sub-child `childrenIsSelected` speaks of the option above it, not below, so that type
  // never shows the mark for chosen children.
  const { type, currentOption, isSelected, childrenIsSelected, subChildrenIsSelected } = press;
  const isExpandable = !!handleNavigate && !!currentOption.hasChildren;
  const select = () => handleSelect(press);

  return (
    <FilterItemButton
      title={currentOption.title?.translated ?? ''}
      isSelected={isSelected}
      isChildrenChecked={type !== 'subchildren' && (childrenIsSelected || subChildrenIsSelected)}
      expandable={isExpandable}
      action={isExpandable ? () => handleNavigate(currentOption) : select}
      onLongPress={select}
    />
  );
});
