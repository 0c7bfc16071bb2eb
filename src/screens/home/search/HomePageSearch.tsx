/*
 * Draws the top row of the home page, with the logo and the search field, and opens the search
 * window from it. The open state lives in useHomeSearch; a press on the field sets it, and the
 * window clears it through setVisibility.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import { lazyPart } from '@/components/lazyPart';
import { ScreenNamesEnum } from '@/config/screenNames';
import { Logo } from '@/illustrations/Logo';
import { SearchInput } from '@/search/SearchInput';
import { SearchFallback } from './SearchFallback';
import { useHomeSearch } from './useHomeSearch';

const AutocompleteModal = lazyPart('AutocompleteModal', SearchFallback);

type SearchRef = { searchRef: RefObject<View | null> };

export function HomePageSearch({ searchRef }: SearchRef) {
  return <SearchView searchRef={searchRef} {...useHomeSearch()} />;
}

function SearchView({
  searchRef,
  autocompleteModalVisible,
  setAutocompleteModalVisible,
  openAutocompleteModal,
  navigateToAllCategories,
}: SearchRef & ReturnType<typeof useHomeSearch>) {
  // Without collapsable={false} Android may drop the row's native view, and the tour could not
  // measure it through searchRef. The window is mounted only while it is open, so its visibility
  // prop is constantly true.
  return (
    <Row ref={searchRef} collapsable={false}>
      <Logo />
      <SearchInput
        openAutocompleteModal={openAutocompleteModal}
        navigateToAllCategories={navigateToAllCategories}
      />
      {autocompleteModalVisible && (
        <AutocompleteModal
          visibility
          setVisibility={setAutocompleteModalVisible}
          filtersAction={navigateToAllCategories}
          fromScreen={ScreenNamesEnum.HOME}
        />
      )}
    </Row>
  );
}

// the tour takes a top of 0 for "not measured yet", so the space above is a margin
const Row = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: 5px;
  padding: 0 16px 16px;
`;
