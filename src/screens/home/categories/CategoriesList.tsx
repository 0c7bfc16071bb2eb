/*
 * Lays out the categories as a horizontal strip that starts with a tile for all of them. That tile
 * and the first category share one fixed-width container; the rest follow as separate items. An
 * empty list leaves just the "all" tile.
 */
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { UniqTestIdEnum } from '@/components/testIds';
import { CategoryCard } from './CategoryCard';
import type { HomeCategory } from './useHomeCategories';

type CategoriesListProps = {
  categories: HomeCategory[];
  handleNavigateToAllCategories: () => void;
  handleNavigateToCategory: (category: HomeCategory) => void;
};

export function CategoriesList({
  categories: [first, ...others],
  handleNavigateToAllCategories,
  handleNavigateToCategory,
}: CategoriesListProps) {
  const { t } = useTranslation();

  // The others start at the second category, so position + 1 restores the index in the full list:
  // the category at index 1 has position 0 here and gets the number 1.
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ paddingLeft: 16 }}>
      <Pair testID={UniqTestIdEnum.HOME.ALL_CATEGORIES}>
        <All>
          <CategoryCard
            category={{ title: { translated: t('all') }, icon: 'category' }}
            onPress={handleNavigateToAllCategories}
          />
        </All>
        {first && (
          <Item>
            <CategoryCard category={first} onPress={handleNavigateToCategory} />
          </Item>
        )}
      </Pair>
      {others.map((category, position) => (
        <Item key={category.id} testID={`${UniqTestIdEnum.HOME.CATEGORIES}${position + 1}`}>
          <CategoryCard category={category} onPress={handleNavigateToCategory} />
        </Item>
      ))}
    </ScrollView>
  );
}

/**
 * The width is the 56 of the "all" tile plus the 110 of an item. Without a first category the
 * "all" tile stretches over the whole 166.
 */
const Pair = styled.View`
  flex-direction: row;
  width: 166px;
`;

const All = styled.View`
  flex: 1;
  min-width: 56px;
`;

const Item = styled.View`
  width: 110px;
`;
