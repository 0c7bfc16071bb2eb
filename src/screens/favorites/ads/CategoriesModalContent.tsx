import { useTranslation } from 'react-i18next';
import { Dimensions } from 'react-native';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { Body2, Subtitle2 } from '@/components/text/Typography';
import type { FavoritesQuery } from '@/graphql/generated';

type Category = NonNullable<NonNullable<FavoritesQuery['favorites']>['categories']>[number];

type Props = { categories: readonly Category[]; chosenId?: number; choose: (id?: number) => void };

const HIGHEST = Dimensions.get('screen').height - 250;

/** The filter for favourites by subcategory. */
export function CategoriesModalContent({ categories, chosenId, choose }: Props) {
  const { t } = useTranslation();

  return (
    <Column role="radiogroup" aria-label={t('categories')}>
      <Row title={t('all_categories')} isChosen={chosenId === undefined} choose={() => choose()} />
      {categories.map(({ category, count, subcategories }) => (
        <Group key={category?.id}>
          <Heading>
            <GroupTitle weight="medium">{category?.title?.translated}</GroupTitle>
            <Count>{count}</Count>
          </Heading>
          {subcategories?.map(({ category: subcategory, count: held }) => (
            <Row
              key={subcategory?.id}
              title={subcategory?.title?.translated}
              count={held}
              isChosen={!!subcategory && subcategory.id === chosenId}
              choose={() => subcategory?.id && choose(subcategory.id)}
            />
          ))}
        </Group>
      ))}
    </Column>
  );
}

type RowProps = { title?: string | null; count?: number | null; isChosen: boolean; choose: () => void };

const Row = ({ title, count, isChosen, choose }: RowProps) => (
  <Choice role="radio" aria-checked={isChosen} onPress={choose} $isChosen={isChosen}>
    <Title numberOfLines={1} $isChosen={isChosen}>
      {title}
    </Title>
    <Count $isChosen={isChosen}>{count}</Count>
  </Choice>
);

const Column = styled.ScrollView.attrs({
  showsVerticalScrollIndicator: false,
  contentContainerStyle: { gap: 16, paddingHorizontal: 16 },
})`
  max-height: ${HIGHEST}px;
`;

const Group = styled.View`
  gap: 4px;
`;

const Heading = styled.View`
  flex-direction: row;
  justify-content: space-between;
  padding: 0 12px;
`;

const Choice = styled(Pressable)<{ $isChosen: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 12px;
  height: 40px;
  padding: 0 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme, $isChosen }) => ($isChosen ? theme.colors.blue : theme.colors.background3)};
`;

const GroupTitle = styled(Subtitle2)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Title = styled(Subtitle2)<{ $isChosen: boolean }>`
  flex-shrink: 1;
  color: ${({ theme, $isChosen }) => ($isChosen ? theme.colors.white : theme.colors.labelColor1)};
`;

const Count = styled(Body2)<{ $isChosen?: boolean }>`
  color: ${({ theme, $isChosen }) => ($isChosen ? theme.colors.white : theme.colors.labelColor2)};
`;
