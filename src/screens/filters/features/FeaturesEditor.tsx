/*
 * Two modal screens share one list editor for the features of a filter and differ in the operator
 * they pass and the space around the list. A hook holds a draft of the chosen values: the rows
 * read their state from it and send their presses back to it. The draft reaches the search only
 * through the header's activate action, while the left button leaves without applying it.
 */
import { memo } from 'react';
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { type Feature, type Filter, FilterOp } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { EditorHeader } from '../EditorHeader';
import { useFeaturesEditor } from './useFeaturesEditor';

/** The editor of a filter that finds adverts with all chosen features. */
export const FiltersModalAnd = () => (
  <FeaturesEditor {...useScreenParams(ScreenNamesEnum.FILTERS_MODAL_AND)} />
);

/** The editor of a filter that finds adverts with at least one chosen feature. */
export const FiltersModalOr = () => (
  <Lower>
    <FeaturesEditor {...useScreenParams(ScreenNamesEnum.FILTERS_MODAL_OR)} op={FilterOp.Or} />
  </Lower>
);

/**
 * Without `op` the applied filter carries no operator key at all.
 */
function FeaturesEditor({ filter, op }: { filter: Filter; op?: FilterOp }) {
  const { chosen, handlePress, handleBack, handleApplyFilters } = useFeaturesEditor(filter, op);
  // A set of ids, so that a row finds its state without a search through the chosen values.
  const chosenIds = new Set(chosen.map(({ featureId }) => featureId));

  // `filter.features` stays the same array while the choice changes, so the list needs `extraData`
  // to notice a press and draw its rows again.
  return (
    <SafeAreaViewContainer bottomInsetsRemove>
      <Page>
        <EditorHeader
          title={filter.title?.translated}
          leftText="cancel"
          onLeftPress={handleBack}
          onActivate={handleApplyFilters}
        />
        <FlatList
          testID="filters-list-flatlist"
          data={filter.features}
          extraData={chosen}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <FilterItem feature={item} isSelected={chosenIds.has(item.id)} handlePress={handlePress} />
          )}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ padding: 16, gap: 8 }}
        />
      </Page>
    </SafeAreaViewContainer>
  );
}

type FilterItemProps = {
  feature: Feature;
  isSelected: boolean;
  handlePress: (feature: Feature) => void;
};

/**
 * `memo` pays off because the hook keeps `handlePress` stable: after a press, just the row whose
 * `isSelected` has changed renders again.
 */
const FilterItem = memo(function FilterItem({ feature, isSelected, handlePress }: FilterItemProps) {
  return (
    <FilterItemButton
      testId="filter-item-button"
      title={feature.title?.translated ?? ''}
      isSelected={isSelected}
      action={() => handlePress(feature)}
    />
  );
});

const Page = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Lower = styled.View`
  flex: 1;
  padding-top: 50px;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
