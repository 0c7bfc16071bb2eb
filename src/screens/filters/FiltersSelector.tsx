import { memo, type Ref } from 'react';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import { UniqTestIdEnum } from '@/components/testIds';
import { type Filter, FilterType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { FilterRange } from './range/FilterRange';
import { useSelector } from './useSelector';

const { FILTERS_MODAL_OPTIONS, FILTERS_MODAL_AND, FILTERS_MODAL_OR } = ScreenNamesEnum;

/** The screen that edits each type of filter. Ranges have a sheet instead, colours have no editor yet. */
const editors = {
  [FilterType.FilterTypeOptions]: FILTERS_MODAL_OPTIONS,
  [FilterType.FilterTypeFeaturesAnd]: FILTERS_MODAL_AND,
  [FilterType.FilterTypeFeaturesOr]: FILTERS_MODAL_OR,
} as const;

type Editor = (typeof editors)[keyof typeof editors];

type Props = { item: Filter; ref?: Ref<View> };

export const FiltersSelector = memo(function FiltersSelector({ item, ref }: Props) {
  const row = () => {
    if (item.type === FilterType.FilterTypeRange) return <FilterRange item={item} />;
    const editor = editors[item.type as keyof typeof editors];
    return editor && <EditedRow item={item} editor={editor} />;
  };

  return (
    <Place ref={ref} testID={UniqTestIdEnum.FILTERS.FILTER + item.id}>
      {row()}
    </Place>
  );
});

function EditedRow({ item, editor }: { item: Filter; editor: Editor }) {
  const selected = useSelector(item);

  return (
    <FilterItemButton
      title={item.title?.translated ?? ''}
      expandable
      selectedItems={selected}
      isSelected={!!selected}
      action={() => openRoute(editor, { filter: item })}
    />
  );
}

const Place = styled.View`
  margin-bottom: 8px;
`;
