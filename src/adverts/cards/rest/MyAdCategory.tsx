/*
 * Writes the category and subcategory of an advert on one line, cut off where the width ends, and
 * draws nothing without an advert.
 */
import styled from 'styled-components/native';
import { Caption1 } from '@/components/text/Typography';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import type { ListItem } from './listItem';

export function MyAdCategory({ item }: { item?: ListItem }) {
  const { isSmall } = useDimensionScreen();
  if (!item) return null;
  // A missing title becomes empty text but the slash stays: a category "Transport" alone gives
  // "Transport / ".
  const { category, subcategory } = item.categories ?? {};

  return (
    <Path
      numberOfLines={1}
      style={{ width: isSmall ? '85%' : '95%' }}
    >{`${category?.title ?? ''} / ${subcategory?.title ?? ''}`}</Path>
  );
}

const Path = styled(Caption1)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;
