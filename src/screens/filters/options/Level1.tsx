/*
 * Shows the first level of options, with the search box, the loading and error states and the
 * region shortcut in the list's header. The options and the query come from `editor.level`, while
 * each row's press is built from the selection in the same editor. A tap on a row with children
 * opens the second page if the filter has a second level; otherwise it chooses the option.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import styled from 'styled-components/native';
import StyledTextInput from '@/components/forms/StyledTextInput';
import { FailedBlock } from '@/components/states/FailedBlock';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { FilterIdsEnum } from '@/config/catalogue';
import { HitCount } from '@/search/autocomplete/HitCount';
import type { Editor, LevelParams } from './editorTypes';
import { FilterItem } from './FilterItem';
import { OptionsList } from './OptionsList';
import { pressOnParent } from './optionPresses';
import { RegionPopular } from './RegionPopular';
import type { OptionNode } from './selection';

/**
 * A failed load doesn't replace the page, as it does on the deeper levels: the error stands below
 * the search box, so the query can still be changed.
 */
export function Level1({ editor }: { editor: Editor }) {
  const { filter, feature, handleSelect } = editor;
  const { options, loading, error, refetch, searchLevelQuery, setSearchLevelQuery } = editor.level;
  const navigation = useNavigation<NavigationProp<LevelParams>>();
  // Stable between renders, so that it doesn't defeat the `memo` of the rows.
  const openLevel = useCallback((item: OptionNode) => navigation.navigate('Tab2', { item }), [navigation]);
  // The features of a filter are its levels, in order. With two of them, `second` is set and the
  // rows can open a page, but `third` is undefined and the region shortcut stays away.
  const [, second, third] = filter.features ?? [];

  // the search box must stay mounted while the options load, or it would lose the focus with each letter
  const header = (
    <>
      {filter.hasSearch && (
        <SearchBox>
          <StyledTextInput
            // the placeholder is empty until the options have loaded
            aria-label={filter.title?.translated ?? undefined}
            placeholder={feature?.title?.translated ?? ''}
            value={searchLevelQuery}
            onChangeText={setSearchLevelQuery}
            autoCorrect={false}
          />
        </SearchBox>
      )}
      {!!searchLevelQuery && !loading && !error && <HitCount count={options.length} />}
      {!loading && error && <FailedBlock margin={0} error={error} retry={refetch} />}
      {loading ? (
        <LoadingIndicator size="small" />
      ) : (
        third?.id === FilterIdsEnum.REGION && !searchLevelQuery && <RegionPopular editor={editor} />
      )}
    </>
  );

  // The list is emptied while loading, so that options of the previous query don't stand under the
  // indicator.
  return (
    <OptionsList
      options={loading ? [] : options}
      header={header}
      renderOption={(option) => (
        <FilterItem
          {...pressOnParent(editor, option)}
          handleSelect={handleSelect}
          handleNavigate={second && openLevel}
        />
      )}
    />
  );
}

const SearchBox = styled.View`
  flex-direction: row;
  margin-bottom: 16px;
`;
