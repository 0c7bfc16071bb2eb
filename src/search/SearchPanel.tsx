/*
 * Draws a search header around one controlled text input. The caller owns the text: it comes in as
 * `value`, and both typing and the clear button answer through `onChangeText`. All props that the
 * header doesn't use itself go on to the input, so the caller sets its submit handler, test
 * identifier or focus there.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { TextInput, TextInputProps } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import StyledTextInput from '@/components/forms/StyledTextInput';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';

type Props = TextInputProps & {
  /**
   * Optional in TextInputProps but required here, because the clear button calls it directly.
   */
  onChangeText: (text: string) => void;
  onBack: () => void;
  onOpenFilters: () => void;
  /** The accessible name of the filters button. */
  filtersLabel: string;
  /**
   * The identifier of the text field isn't in this set; it comes as the plain `testID` among the
   * input props.
   */
  testIDs?: { back?: string; clear: string; filters?: string };
  ref?: Ref<TextInput>;
};

/** The header of a full-screen search window: back button, text field, filters button. */
export function SearchPanel({ onBack, onOpenFilters, filtersLabel, testIDs, ref, ...input }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const field = useRef<TextInput>(null);
  // The input is needed by two owners, by `clear` here and by the caller's ref. React attaches
  // `field` before it runs this, so the cast holds at that moment.
  useImperativeHandle(ref, () => field.current as TextInput);

  // The text has to be emptied through the caller, since the field shows only what `value` says.
  // The focus goes back to the field so that typing can go on at once.
  const clear = () => {
    input.onChangeText('');
    field.current?.focus();
  };

  // The order of the input's props matters: a caller can override the defaults above the spread,
  // such as `returnKeyType`, but not the ref below it, on which `clear` depends. Without a `value`
  // there is no clear button.
  return (
    <Row>
      <BackButton testID={testIDs?.back} aria-label={t('back')} onPress={onBack}>
        <Icon name="arow_left_2p" size={22} color={colors.blue} />
      </BackButton>
      <SearchBox>
        <Input
          aria-label={t('search')}
          autoCorrect={false}
          returnKeyType="search"
          enterKeyHint="search"
          {...input}
          ref={field}
        />
        {!!input.value && (
          <ClearButton testID={testIDs?.clear} aria-label={t('clear_field')} hitSlop={12} onPress={clear}>
            <Icon name="close" size={16} color={colors.labelColor2} />
          </ClearButton>
        )}
      </SearchBox>
      <FilterButton testID={testIDs?.filters} aria-label={filtersLabel} hitSlop={8} onPress={onOpenFilters}>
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

const BackButton = styled(Pressable)`
  width: 40px;
  height: 40px;
  justify-content: center;
`;

const SearchBox = styled.View`
  flex: 1;
  flex-direction: row;
  align-items: center;
  height: 40px;
  padding: 0 10px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill3};
`;

// `SearchBox` draws the background
const Input = styled(StyledTextInput)`
  padding: 0;
  border-width: 0;
  background-color: transparent;
`;

/**
 * An icon of 16 with a hit slop of 12 on each side can be pressed over 40, the height of the box.
 */
const ClearButton = styled(Pressable)`
  margin-left: 8px;
`;

const FilterButton = styled(Pressable)`
  height: 40px;
  justify-content: center;
  margin-left: 10px;
`;
