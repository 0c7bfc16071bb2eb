/*
 * Renders one pressable row for a category: an optional picture, the translated title and an
 * arrow. The row keeps no state of its own. A press hands the whole item back to the caller, which
 * decides what happens next.
 */
import styled, { useTheme } from 'styled-components/native';
import { ICONS_URI_PATH } from '@/config/pictures';
import Icon from '../Icon';
import { Pressable } from '../Pressable';
import { RemoteImage } from '../pictures/RemoteImage';
import { UniqTestIdEnum } from '../testIds';
import { Subtitle2 } from '../text/Typography';

type CategoryItem = {
  id?: string | number;
  title?: { translated?: string | null } | null;
  icon?: string | null;
};

type Props<Item> = { item?: Item | null; onPress: (item: Item) => void };

/**
 * Generic, so that `onPress` gets the caller's own item type, including fields that `CategoryItem`
 * doesn't name.
 */
export function CategoriesListItem<Item extends CategoryItem>({ item, onPress }: Props<Item>) {
  const { colors } = useTheme();

  // Stays below `useTheme`: hooks must run in each render, also in one without an item.
  if (!item) return null;

  // Without a translation the row is still shown and can be pressed, but its title and label are
  // empty.
  const title = item.title?.translated ?? '';
  return (
    <Row
      isInList
      testID={UniqTestIdEnum.CATEGORIES.CATEGORY + item.id}
      aria-label={title}
      onPress={() => onPress(item)}
    >
      {item.icon ? <Picture testID="svg-icon" source={ICONS_URI_PATH + item.icon} /> : null}
      <Title>{title}</Title>
      <Icon name="arow_right_2p" size={20} color={colors.labelColor3} testID="select-category-icon" />
    </Row>
  );
}

const Row = styled(Pressable)`
  width: 100%;
  min-height: 40px;
  flex-direction: row;
  align-items: center;
  padding: 8px 12px;
  margin-bottom: 8px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.background3};
`;

const Picture = styled(RemoteImage)`
  width: 24px;
  height: 24px;
  margin-right: 16px;
`;

const Title = styled(Subtitle2)`
  flex: 1;
  min-width: 0;
  margin-right: 12px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
