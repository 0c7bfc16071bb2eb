/*
 * Shows the groups of a category as a list, with one kind of row for both levels. In real estate
 * the groups themselves can be pressed; elsewhere a group is only a title above its subcategories.
 * Loading, the choice of the first group and the reaction to a press all lie in the hook, and this
 * component only picks what to draw.
 */
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import type { SubcategoryGroup } from '@/api/rest/categories';
import { CategoriesListItem } from '@/components/rows/CategoriesListItem';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Subtitle1 } from '@/components/text/Typography';
import { useSelectSubcategory } from './useSelectSubcategory';

/** The subcategories of the older search, which stores its selection as addresses of the site. */
export function SelectSubcategory() {
  const { groups, isRealEstate, loading, hasFailed, error, refetch, handleSelect } = useSelectSubcategory();

  // Accepts a group as well as a subcategory, because the one field in which they differ here is
  // left out of its type.
  const rowOf = (node: Omit<SubcategoryGroup, 'subcategories'>) => (
    <CategoriesListItem
      key={node.id}
      item={{ ...node, title: { translated: node.title }, icon: node.mobileIcon }}
      onPress={handleSelect}
    />
  );

  const content = () => {
    // Loading must be checked first: until the groups arrive `hasFailed` is true as well, and the
    // error page would appear during each first load.
    if (loading) return <LoadingIndicator size="small" />;
    if (hasFailed) return <ErrorPage error={error} refetch={refetch} />;
    return (
      <FlatList
        data={groups}
        keyExtractor={({ id }) => id}
        renderItem={({ item: group }) =>
          isRealEstate ? (
            rowOf(group)
          ) : (
            <Group>
              <Title weight="medium">{group.title}</Title>
              {group.subcategories?.map(rowOf)}
            </Group>
          )
        }
        initialNumToRender={2}
        maxToRenderPerBatch={3}
        contentContainerStyle={{ padding: 16 }}
      />
    );
  };

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="select_subcategory" />
      {content()}
    </SafeAreaViewContainer>
  );
}

const Group = styled.View`
  margin-bottom: 16px;
`;

const Title = styled(Subtitle1)`
  margin-bottom: 8px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
