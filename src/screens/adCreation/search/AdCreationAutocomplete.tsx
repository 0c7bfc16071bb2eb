/*
 * Draws what looks like a search field but is a button: pressing it opens a window, and the typing
 * happens there. One call of useAutocomplete holds the state for both, so the text shown here is
 * the text typed in the window. A tooltip under the field explains the search.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { TooltipKeysEnum } from '@/components/onboarding/tooltipConstants';
import { Pressable } from '@/components/Pressable';
import { Body2 } from '@/components/text/Typography';
import { CustomTooltip } from '../tooltip/CustomTooltip';
import { CreationAutocompleteModal } from './CreationAutocompleteModal';
import { useAutocomplete } from './useAutocomplete';

/**
 * Translation keys. The placeholder is translated here, while the text for an empty result is
 * passed on as a key.
 */
const texts = {
  category: { placeholder: 'search_category', notFound: 'category_not_found' },
  subcategory: { placeholder: 'search_subcategory', notFound: 'subcategory_not_found' },
} as const;

/**
 * isCategory changes only the texts, and location is only reported to analytics.
 */
type Props = { isCategory?: boolean; location?: string };

/** Finds the category by what the seller wants to sell, and opens the form. */
export function AdCreationAutocomplete({ isCategory = false, location }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Opening belongs to this field alone, so showModal is kept back and the rest goes to the
  // window.
  const { visibility, showModal, ...search } = useAutocomplete(location);
  const { placeholder, notFound } = texts[isCategory ? 'category' : 'subcategory'];
  // Used twice: as the tooltip's content and as its text property, which becomes part of the test
  // identifier. That identifier therefore changes with the language.
  const explanation = t('search_category_tooltip');

  return (
    <Box>
      <Field testID="creation-search-bar" onPress={showModal}>
        <Icon name="search" size={24} color={colors.labelColor2} />
        <Text numberOfLines={1}>{search.searchQuery || t(placeholder)}</Text>
      </Field>
      <TooltipPlace>
        <CustomTooltip
          type="primary"
          arrowPosition="top"
          tooltipKey={TooltipKeysEnum.SEARCH_CATEGORY}
          tooltipWidth="100%"
          text={explanation}
        >
          <Explanation weight="medium">{explanation}</Explanation>
        </CustomTooltip>
      </TooltipPlace>
      <CreationAutocompleteModal
        {...search}
        visibility={visibility}
        placeholderText={t(placeholder)}
        notFoundText={notFound}
      />
    </Box>
  );
}

const Box = styled.View`
  flex: 1;
`;

const Field = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  height: 40px;
  padding: 0 8px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill3};
`;

/**
 * Takes the width beside the icon, so that a long query is cut to one line inside the field.
 */
const Text = styled(Body2)`
  flex: 1;
  margin-left: 9px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

/**
 * Lies over whatever follows instead of pushing it down. The field is 40 high, so 52 leaves a gap
 * of 12, of which the tooltip's arrow takes 9.8.
 */
const TooltipPlace = styled.View`
  position: absolute;
  top: 52px;
  width: 100%;
`;

const Explanation = styled(Body2)`
  text-align: center;
  color: ${({ theme }) => theme.colors.white};
`;
