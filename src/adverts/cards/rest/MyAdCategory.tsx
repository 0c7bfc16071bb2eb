import styled from 'styled-components/native';
import { Caption1 } from '@/components/Typography';
import { IS_SMALL_SCREEN } from '@/config/device';
import type { ListItem } from './listItem';

export function MyAdCategory({ item }: { item?: ListItem }) {
  if (!item) return null;
  const { category, subcategory } = item.categories ?? {};

  return <Path numberOfLines={1}>{`${category?.title ?? ''} / ${subcategory?.title ?? ''}`}</Path>;
}

const Path = styled(Caption1)`
  width: ${IS_SMALL_SCREEN ? 85 : 95}%;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
