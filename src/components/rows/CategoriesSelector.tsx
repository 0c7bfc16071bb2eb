/*
 * Shows categories in a scrolled list, either flat, with one row per node, or grouped, with each
 * node as a heading and its children as rows below it. Both shapes use the same row and report a
 * press through the same callback.
 */
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import { CategoryType } from '@/config/schemaTypes';
import type { GetCategoryTreeQuery } from '@/graphql/generated';
import { Subtitle1 } from '../text/Typography';
import { CategoriesListItem } from './CategoriesListItem';

type CategoryNode = NonNullable<NonNullable<GetCategoryTreeQuery['categoryTree']>['categories']>[number];
/** Without its children, which the query loads for top-level nodes only. */
export type CategoryChoice = Omit<CategoryNode, 'categories'>;

type Props = {
  categories: CategoryNode[];
  /** Shows each node as a heading above its children. */
  isGroups?: boolean;
  onPress: (node: CategoryChoice) => void;
};

export function CategoriesSelector({ categories, isGroups = false, onPress }: Props) {
  const renderNode = (node: CategoryNode) => {
    // Applies to both shapes: a group whose children are empty or null is left out, while a
    // childless node of another type stays.
    if (node.type === CategoryType.Group && !node.categories?.length) return null;
    if (!isGroups) return <CategoriesListItem item={node} onPress={onPress} />;

    // The heading can't be pressed, so a top-level subcategory also gets a row of its own. One
    // without children gives a heading and one row; a group with three children gives a heading
    // and three rows.
    return (
      <>
        <Title weight="medium">{node.title?.translated}</Title>
        {node.type === CategoryType.Subcategory && <CategoriesListItem item={node} onPress={onPress} />}
        <Children>
          {node.categories?.map((child) => (
            <CategoriesListItem key={child.id} item={child} onPress={onPress} />
          ))}
        </Children>
      </>
    );
  };

  return (
    <FlatList
      data={categories}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => renderNode(item)}
      initialNumToRender={10}
      maxToRenderPerBatch={3}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ padding: 16, paddingBottom: 32 }}
    />
  );
}

const Title = styled(Subtitle1)`
  width: 100%;
  margin-bottom: 8px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Children = styled.View`
  width: 100%;
  margin-bottom: 16px;
`;
