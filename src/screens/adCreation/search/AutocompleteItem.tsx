/*
 * Turns one suggestion into a pressable row. The suggestion is first converted to a pair of
 * category and subcategory, which supplies the titles to show and is also what a press hands to
 * navigateToCategory. The type decides between two wordings, and a suggestion without the titles
 * its wording needs gives no row.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Body2 } from '@/components/text/Typography';
import { AUTOCOMPLETE } from '@/config/adForm';
import { getCategories } from '@/config/utils/getCategories';
import type { SuggestionsQuery } from '@/graphql/generated';
import type { CategoryPair } from './useAutocomplete';

/**
 * Taken from the query's result, so that it follows the fields which the query requests.
 */
type Node = NonNullable<NonNullable<SuggestionsQuery['suggestions']>['subcategories']>[number];

type Props = {
  element?: Node | null;
  /** Whether the text matches adverts in the subcategory, or the subcategory's name. */
  type: (typeof AUTOCOMPLETE)[keyof typeof AUTOCOMPLETE];
  /**
   * Shown only in the wording for matching adverts.
   */
  searchQuery: string;
  navigateToCategory: (pair: CategoryPair) => void;
};

export function AutocompleteItem({ element, type, searchQuery, navigateToCategory }: Props) {
  const { t } = useTranslation();
  // Called before any check of the element, and its subcategory is read at once, so it has to
  // return both halves of the pair even for a missing element.
  const pair = getCategories(element);
  const { title } = pair.subcategory;
  // A function, so that a row is built only after the titles are checked.
  const row = (testID: string, text: ReactNode) => (
    <Row testID={testID} onPress={() => navigateToCategory(pair)}>
      {text}
    </Row>
  );

  if (!title) return null;
  if (type === AUTOCOMPLETE.IN_SUBCATEGORIES) {
    return row(
      'search-autocomplete-in-subcategories',
      <Text>
        <Phrase weight="bold">{searchQuery}</Phrase>
        {t('inside')}
        <Place>{title}</Place>
      </Text>,
    );
  }
  // Checked only here, because the wording above doesn't show the category. This one reads, for
  // example, 'Transport/ Titlul 5'.
  if (!pair.category.title) return null;
  return row('search-autocomplete-subcategories', <Place>{`${pair.category.title}/ ${title}`}</Place>);
}

function Row({ children, ...props }: { testID: string; onPress: () => void; children: ReactNode }) {
  const { colors } = useTheme();

  return (
    <RowArea {...props}>
      <Icon name="search" size={24} color={colors.labelColor2} />
      <TextArea>{children}</TextArea>
    </RowArea>
  );
}

const RowArea = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  padding: 16px 0;
`;

/**
 * Bounds the text to the width beside the icon, which lets a long title be cut to one line.
 */
const TextArea = styled.View`
  flex: 1;
  margin-left: 12px;
`;

const Text = styled(Body2).attrs({ numberOfLines: 1 })`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Phrase = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Place = styled(Body2).attrs({ numberOfLines: 1 })`
  color: ${({ theme }) => theme.colors.blue};
`;
