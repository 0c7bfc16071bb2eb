/*
 * Draws the top row of the overlay: a back button, the search field and a button for the filters.
 * It keeps no state of its own; text and handlers come from `useOlderAutocomplete` through the
 * props, and each key or press goes back to them.
 */
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import StyledTextInput from '@/components/forms/StyledTextInput';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import type { useOlderAutocomplete } from './useOlderAutocomplete';

/**
 * Takes the whole result of the hook, so a handler renamed there fails to compile here. `field` is
 * added by the parent, which can reach the input through it, for example to focus it.
 */
type SearchRowProps = ReturnType<typeof useOlderAutocomplete> & { field: Ref<TextInput> };

export function SearchRow({
  text,
  setText,
  handleClose,
  handleNavigation,
  handleOpenFilters,
  field,
}: SearchRowProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  // `!!text` matters: a bare '' would be rendered as text outside a text component, which React
  // Native doesn't allow. The clear button goes through `setText` like typing does, so the hook
  // learns of the empty text too.
  return (
    <Row>
      <BackButton testID="back-button" aria-label={t('back')} onPress={handleClose}>
        <Icon name="arow_left_2p" size={22} color={colors.blue} />
      </BackButton>
      <SearchBox>
        <Input
          ref={field}
          aria-label={t('search')}
          value={text}
          onChangeText={setText}
          onSubmitEditing={handleNavigation}
          returnKeyType="search"
        />
        {!!text && (
          <Pressable
            testID="autocomplete-clear-button"
            aria-label={t('delete')}
            hitSlop={10}
            onPress={() => setText('')}
          >
            <Icon name="close" size={14} color={colors.labelColor2} />
          </Pressable>
        )}
      </SearchBox>
      <FilterButton
        testID="autocomplete-filter-button"
        aria-label={t('filters')}
        hitSlop={8}
        onPress={handleOpenFilters}
      >
        <Icon name="filter" size={22} color={colors.blue} />
      </FilterButton>
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

const BackButton = styled(Pressable)`
  width: 40px;
  height: 40px;
  justify-content: center;
`;

/**
 * Takes the width that the two buttons leave over.
 */
const SearchBox = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  height: 40px;
  padding: 0 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill3};
`;

// the box around it has the colour
const Input = styled(StyledTextInput)`
  padding: 0;
  border-width: 0;
  background-color: transparent;
`;

/**
 * The side margin of 10 is wider than the button's `hitSlop` of 8, so the enlarged touch area ends
 * before the search box.
 */
const FilterButton = styled(Pressable)`
  margin: 0 10px;
`;
