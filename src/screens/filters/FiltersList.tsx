/*
 * Lists the filters of a subcategory below a row that opens the choice of subcategory, and ends
 * with a button that expands or collapses the list. An error replaces all of it, while an empty
 * list keeps the category row, so another subcategory can still be picked. Whether the list is
 * expanded is decided by the parent: `filters` are the rows to draw now, and `totalFilters` only
 * tells whether the button is needed.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import type { View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { CategoriesListItem } from '@/components/rows/CategoriesListItem';
import { PageArea } from '@/components/screen/PageArea';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2 } from '@/components/text/Typography';
import { minFiltersForExpand } from '@/config/catalogue';
import { ScreenNamesEnum } from '@/config/screenNames';
import { focusFirstControl } from '@/platform/fieldError';
import { openRoute } from '@/routes/openRoute';
import { FiltersSelector } from './FiltersSelector';
import type { useFilters } from './useFilters';
import type { useGetCategory } from './useGetCategory';

type Props = Pick<
  ReturnType<typeof useFilters>,
  'filters' | 'totalFilters' | 'expanded' | 'error' | 'refetch'
> & {
  category: ReturnType<typeof useGetCategory>;
  toggle: () => void;
};

export function FiltersList({ filters, totalFilters, expanded, error, refetch, category, toggle }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // Points at the row whose place equals `minFiltersForExpand`. Places count from 0, so if the
  // minimum were 5, this would be the sixth row, the first one beyond it.
  const firstAdded = useRef<View>(null);

  // the added filters are above the pressed button: move the focus to them
  useEffect(() => {
    // Effects run after the new rows are mounted, so the ref is already set when the list has just
    // been expanded. Collapsing moves no focus.
    if (expanded) focusFirstControl(firstAdded.current);
  }, [expanded]);

  // This early return has to stay below the hooks, which must run in every render.
  if (error) {
    return (
      <PageArea>
        <ErrorPage error={error} refetch={refetch} />
      </PageArea>
    );
  }

  return (
    <List>
      <CategoriesListItem
        item={category}
        onPress={() => openRoute(ScreenNamesEnum.FILTERS_SELECT_SUBCATEGORY)}
      />
      {!filters.length && (
        <PageArea>
          <EmptyPage text="no-filters-structure" maxWidth="100%" />
        </PageArea>
      )}
      {filters.map((item, place) => (
        <FiltersSelector
          key={item.id}
          item={item}
          ref={place === minFiltersForExpand ? firstAdded : undefined}
        />
      ))}
      {totalFilters.length > minFiltersForExpand && (
        <ExpandButton testID={UniqTestIdEnum.FILTERS.EXPAND_BUTTON} aria-expanded={expanded} onPress={toggle}>
          <ExpandText>{t(expanded ? 'collapse' : 'expanded_filters')}</ExpandText>
          <Icon name="filter" size={21} color={colors.blue} />
        </ExpandButton>
      )}
    </List>
  );
}

const List = styled.View`
  padding: 16px;
`;

const ExpandButton = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  height: 40px;
  gap: 8px;
`;

const ExpandText = styled(Body2)`
  color: ${({ theme }) => theme.colors.blue};
`;
