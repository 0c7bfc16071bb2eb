/*
 * Draws a logo and the search field, and mounts the autocomplete overlay over them while the
 * search is open. useHeaderSearch owns that state: the field opens the overlay, and the overlay
 * closes itself through the setter it receives. The disabled flag is passed to the hook, which
 * makes its handlers do nothing.
 */
import type { RefObject } from 'react';
import type { View } from 'react-native';
import styled from 'styled-components/native';
import { Logo } from '@/illustrations/Logo';
import { LogoMarketplace } from '@/illustrations/LogoMarketplace';
import { Autocomplete } from '@/older/overlay/Autocomplete';
import { SearchInput } from '@/search/SearchInput';
import { useHeaderSearch } from './useHeaderSearch';

type HeadProps = {
  isMarketplace?: boolean;
  searchRef?: RefObject<View | null>;
  /** For the tour, which shows the header as a picture: presses do nothing. */
  disabled?: boolean;
};

/**
 * Kept outside the component, so the field gets the same object on each render.
 */
const testIDs = { field: 'header-search', filters: 'filter-button' };

/** The older header of the home screen. */
export function Head({ isMarketplace = false, searchRef, disabled }: HeadProps) {
  const { autocomplete, handleAutocomplete, setAutocomplete, navigateToAllCategories } =
    useHeaderSearch(disabled);

  // Android may drop a plain layout view from the native tree; collapsable={false} keeps it there,
  // so that searchRef can be measured.
  return (
    <Row ref={searchRef} collapsable={false}>
      {isMarketplace ? <LogoMarketplace /> : <Logo />}
      <SearchInput
        openAutocompleteModal={handleAutocomplete}
        navigateToAllCategories={navigateToAllCategories}
        placeholder={isMarketplace ? 'search_marketplace' : 'search_main'}
        testIDs={testIDs}
      />
      {autocomplete && (
        <Autocomplete autocomplete setAutocomplete={setAutocomplete} enableEndpointConfigurator />
      )}
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  padding: 14px 16px 15px;
`;
