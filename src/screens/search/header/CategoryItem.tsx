/*
 * Renders one category of the subcategory modal: a bold line with the category's own count, then
 * an indented line for each subcategory. Only the subcategory lines can be pressed, and a press
 * hands over both the subcategory and its category, because the search stores the pair.
 */
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { Body1 } from '@/components/text/Typography';
import { numberFormat } from '@/i18n/i18n';
import type { CountedCategory, SubcategoryPick } from './useSubcategoryModal';

type CategoryItemProps = { category: CountedCategory; onPress: (pick: SubcategoryPick) => void };

/**
 * A missing count shows as 0, and empty entries in the nullable subcategory list are skipped.
 * Without a list, only the category's own line remains.
 */
export function CategoryItem({ category, onPress }: CategoryItemProps) {
  return (
    <Group>
      <Line>
        <Title weight="bold">{category.title}</Title>
        <Count weight="bold">{numberFormat(category.count ?? 0)}</Count>
      </Line>
      {category.subcategoriesWithCounters?.map(
        (subcategory) =>
          subcategory && (
            <Subcategory
              key={subcategory.id}
              testID="subcategory-search-item"
              onPress={() => onPress({ category, subcategory })}
            >
              <Title numberOfLines={1}>{subcategory.title}</Title>
              <Count>{numberFormat(subcategory.count ?? 0)}</Count>
            </Subcategory>
          ),
      )}
    </Group>
  );
}

const Group = styled.View`
  margin-bottom: 12px;
`;

const Line = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

const Subcategory = styled(Pressable)`
  flex-direction: row;
  justify-content: space-between;
  margin-left: 20px;
  padding: 3px;
`;

/**
 * At most 80% wide and allowed to shrink, so that a long title leaves room for the count beside
 * it.
 */
const Title = styled(Body1)`
  flex-shrink: 1;
  max-width: 80%;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Count = styled(Body1)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;
