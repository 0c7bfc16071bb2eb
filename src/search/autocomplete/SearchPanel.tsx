/*
 * Draws a header for searching: a back button, a text field that can be cleared, and a filters
 * button. The text belongs to the caller, comes in as `inputValue` and changes only through
 * `setInputValue`. The component itself keeps just a ref to the field, to focus it after clearing.
 */
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import StyledTextInput from '@/components/forms/StyledTextInput';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { IS_IOS } from '@/config/device';

type SearchPanelProps = {
  inputValue: string;
  /**
   * Must update the state behind `inputValue`, or the controlled field falls back to the old text
   * after each keystroke.
   */
  setInputValue: (text: string) => void;
  handleBackAction: () => void;
  filtersAction: () => void;
  setVisibility: (isVisible: boolean) => void;
  /**
   * Gets no text, so the caller takes it from its own state.
   */
  onSubmitEditing: () => void;
};

export function SearchPanel({
  inputValue,
  setInputValue,
  handleBackAction,
  filtersAction,
  setVisibility,
  onSubmitEditing,
}: SearchPanelProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const input = useRef<TextInput>(null);

  // Pressing the button can take the focus from the field, and with it the keyboard; the second
  // step brings both back for the next search.
  const clear = () => {
    setInputValue('');
    input.current?.focus();
  };
  // Hides the window first, so that the filters don't open beneath it.
  const openFilters = () => {
    setVisibility(false);
    filtersAction();
  };

  // Autocorrection is off so that the keyboard doesn't change a word before it is searched. The
  // `!!` before the clear button turns an empty text into false: React Native accepts no bare
  // string as a child of a view.
  return (
    <Row>
      <BackButton aria-label={t('back')} onPress={handleBackAction}>
        <Icon name="arow_left_2p" size={22} color={colors.blue} />
      </BackButton>
      <SearchBox>
        <Input
          ref={input}
          testID={UniqTestIdEnum.AUTOCOMPLETE.QUERY}
          aria-label={t('search')}
          value={inputValue}
          onChangeText={setInputValue}
          onSubmitEditing={onSubmitEditing}
          autoFocus={IS_IOS}
          autoCorrect={false}
          returnKeyType="search"
          enterKeyHint="search"
        />
        {!!inputValue && (
          <ClearButton
            testID={UniqTestIdEnum.AUTOCOMPLETE.CLEAR_QUERY}
            aria-label={t('delete')}
            hitSlop={12}
            onPress={clear}
          >
            <Icon name="close" size={16} color={colors.labelColor2} />
          </ClearButton>
        )}
      </SearchBox>
      <FilterButton aria-label={t('search_in_categories')} hitSlop={8} onPress={openFilters}>
        <Icon name="filter" size={22} color={colors.blue} />
      </FilterButton>
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: 5px;
`;

/**
 * Only the vertical axis is centred, so the arrow stands at the left edge of its 40 wide touch
 * area, in line with the content below.
 */
const BackButton = styled(Pressable)`
  width: 40px;
  height: 40px;
  justify-content: center;
`;

/**
 * Takes the width that the two buttons leave, at the same height of 40.
 */
const SearchBox = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  height: 40px;
  padding: 0 10px;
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
 * The margin keeps long text away from the icon.
 */
const ClearButton = styled(Pressable)`
  margin-left: 8px;
`;

/**
 * The left margin of 10 exceeds the hit slop of 8, so this button's touch area ends before the
 * search box.
 */
const FilterButton = styled(Pressable)`
  height: 40px;
  justify-content: center;
  margin-left: 10px;
`;
