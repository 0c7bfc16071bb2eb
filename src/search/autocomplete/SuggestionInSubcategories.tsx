/*
 * Draws the hits that pair a text with a subcategory, as in "iphone in" followed by the category
 * path. A press hands the subcategory and the text together to `handleSearch`.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Body2 } from '@/components/text/Typography';
import { categoryOf } from '../categoryOf';
import { categoryPath } from '../getBreadcrumb';
import { SuggestionItem } from './SuggestionItem';
import type { HandleSearch, InSubcategory } from './suggestionTypes';

type Props = {
  inSubcategories: (InSubcategory | null)[];
  searchValue: string;
  handleSearch: HandleSearch;
};

export function SuggestionInSubcategories({ inSubcategories, searchValue, handleSearch }: Props) {
  const { t } = useTranslation();

  return inSubcategories.map((hit, position) => {
    // A skipped hit still counts in `position`, so the identifiers of the rows after it don't move
    // up.
    if (!hit?.subcategory) return null;
    const { subcategory } = hit;
    // Only the display needs a string; `handleSearch` gets `hit.text` as it came, null included.
    const text = hit.text ?? '';
    // The text is split by the length of the typed one: after "ip", the hit "iphone" shows "ip" in
    // bold and "hone" in the normal weight.
    return (
      <SuggestionItem
        // several texts can have hits in one subcategory
        key={`${subcategory.id}-${position}`}
        index={`inSubcategory-${position}`}
        TextComponent={
          <HitLine>
            <TypedPart weight="bold">{text.slice(0, searchValue.length)}</TypedPart>
            {`${text.slice(searchValue.length)} ${t('in')}`}
            <Path>{` ${categoryPath(categoryOf(subcategory), subcategory)}`}</Path>
          </HitLine>
        }
        onPress={() => handleSearch({ element: subcategory, type: 'InSubcategories', text: hit.text })}
      />
    );
  });
}

const HitLine = styled(Body2).attrs({ numberOfLines: 2 })`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

/**
 * Capitalises the display only, "ip" to "Ip"; the text that goes to the search is unchanged.
 */
const TypedPart = styled(Body2)`
  text-transform: capitalize;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Path = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;
