/*
 * Offers the districts of one city on the first page, so that they can be chosen without opening
 * two levels. The presses are built as on the third page, but against a tree from a separate hook,
 * and end in the editor's own `handleSelect`.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import type { Editor } from './editorTypes';
import { FilterItem } from './FilterItem';
import { pressOnSubchild, pressOnWholeChild } from './optionPresses';
import { useRegionPopular } from './useRegionPopular';

/** A shortcut to the capital's districts, above the options of the first level. */
export function RegionPopular({ editor }: { editor: Editor }) {
  const { t } = useTranslation();
  const { feature, customOptions, chisinauFeature } = useRegionPopular();
  if (!chisinauFeature || !customOptions.length) return null;

  // The press builders look for parents and siblings in `feature`, so it must be the tree that
  // holds these districts. The filter and the chosen values remain the editor's.
  const selection = { ...editor, feature };
  // The city is an option of the second level, so it also counts as selected when the option above
  // it is chosen.
  const wholeCity = pressOnWholeChild(selection, chisinauFeature);
  return (
    <Block>
      <FilterItemButton
        title={t('filter_select_all_chisinau')}
        switcherValue={wholeCity.isSelected}
        switcherAction={() => editor.handleSelect(wholeCity)}
      />
      {customOptions.map((option) => (
        <FilterItem
          key={option.id}
          {...pressOnSubchild(selection, option)}
          handleSelect={editor.handleSelect}
        />
      ))}
    </Block>
  );
}

const Block = styled.View`
  gap: 8px;
  margin-bottom: 16px;
`;
