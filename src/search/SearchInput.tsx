/*
 * Draws a search bar from two buttons, a wide one that looks like the field and a small one for
 * the filters. It holds no text and no state: each press goes to a callback, and the caller
 * decides what opens.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2 } from '@/components/text/Typography';

type SearchInputProps = {
  openAutocompleteModal: () => void;
  navigateToAllCategories: () => void;
  /**
   * Translation keys, not texts.
   */
  placeholder?: 'search_main' | 'search_marketplace';
  /**
   * Replaces the default set as a whole: without `row` the row has no identifier, rather than the
   * one of the home screen.
   */
  testIDs?: { row?: string; field?: string; filters: string };
};

const homeTestIDs = { row: UniqTestIdEnum.HOME.SEARCH_BAR, filters: UniqTestIdEnum.HOME.FILTERS };

/** Looks like a text field; the text is typed in the window that a press opens. */
export function SearchInput({
  openAutocompleteModal,
  navigateToAllCategories,
  placeholder = 'search_main',
  testIDs = homeTestIDs,
}: SearchInputProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  return (
    <Row testID={testIDs.row}>
      <Field testID={testIDs.field} onPress={openAutocompleteModal}>
        <Icon name="search" size={22} color={colors.labelColor2} />
        <Placeholder numberOfLines={1}>{t(placeholder)}</Placeholder>
      </Field>
      <FilterButton
        testID={testIDs.filters}
        aria-label={t('all_categories')}
        hitSlop={8}
        onPress={navigateToAllCategories}
      >
        <Icon name="filter" size={22} color={colors.blue} />
      </FilterButton>
    </Row>
  );
}

/**
 * The height of 40 counts if the parent is a row. In a column, `flex: 1` would decide the height
 * instead.
 */
const Row = styled.View`
  flex: 1;
  flex-direction: row;
  height: 40px;
  margin-left: 12px;
`;

/**
 * The right margin of 10 is wider than the filters button's hit slop of 8, so that a press on the
 * field's edge doesn't land on the button.
 */
const Field = styled(Pressable)`
  flex: 1;
  flex-direction: row;
  align-items: center;
  margin-right: 10px;
  padding: 0 10px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill3};
`;

/**
 * Takes just the room beside the icon, so that a long translation is cut off at the end of its
 * single line instead of running out of the field.
 */
const Placeholder = styled(Body2)`
  flex: 1;
  margin-left: 8px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const FilterButton = styled(Pressable)`
  height: 40px;
  justify-content: center;
`;
