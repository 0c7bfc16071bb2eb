import { memo, type Ref } from 'react';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import { UniqTestIdEnum } from '@/components/testIds';
import { type Filter, FilterType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { useShownSearch } from '@/state/shownSearch';
import { featureTitles, optionTitles } from './chosenTitles';
import { FilterRange } from './range/FilterRange';

const { FILTERS_MODAL_OPTIONS, FILTERS_MODAL_AND, FILTERS_MODAL_OR } = ScreenNamesEnum;

/**
 * For each type of filter, the screen that edits it and how to read the titles of the chosen values. Ranges are edited in
 * a sheet instead. Colours have no editor yet.
 */
const editors = {
  [FilterType.FilterTypeOptions]: { route: FILTERS_MODAL_OPTIONS, titlesOf: optionTitles },
  [FilterType.FilterTypeFeaturesAnd]: { route: FILTERS_MODAL_AND, titlesOf: featureTitles },
  [FilterType.FilterTypeFeaturesOr]: { route: FILTERS_MODAL_OR, titlesOf: featureTitles },
} as const;

type Editor = (typeof editors)[keyof typeof editors];

type Props = { item: Filter; ref?: Ref<View> };

/** The row of one filter, which shows what is chosen and opens its editor. */
export const FiltersSelector = memo(function FiltersSelector({ item, ref }: Props) {
  const row = () => {
    if (item.type === FilterType.FilterTypeRange) return <FilterRange item={item} />;
    const editor = editors[item.type as keyof typeof editors];
    return editor && <EditorRow item={item} editor={editor} />;
  };

  return (
    <Place ref={ref} testID={UniqTestIdEnum.FILTERS.FILTER + item.id}>
      {row()}
    </Place>
  );
});

function EditorRow({ item, editor }: { item: Filter; editor: Editor }) {
  const { filters } = useShownSearch();
  const chosen = filters.find(({ filterId }) => filterId === item.id)?.features ?? [];
  const selected = editor.titlesOf(item, chosen).join(', ');

  return (
    <FilterItemButton
      title={item.title?.translated ?? ''}
      expandable
      selectedItems={selected}
      isSelected={!!selected}
      action={() => openRoute(editor.route, { filter: item })}
    />
  );
}

const Place = styled.View`
  margin-bottom: 8px;
`;
