/*
 * Draws a category tile, an icon above a name of at most two lines, and passes the category back
 * when pressed. It serves both real categories and the "all" tile, which has its own title and no
 * identifier.
 */
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { RemoteImage } from '@/components/pictures/RemoteImage';
import { Caption2 } from '@/components/text/Typography';
import { ICONS_URI_PATH } from '@/config/pictures';

/**
 * Just the fields that the tile draws, all of them optional, so an object made by hand fits as
 * well.
 */
type ShownCategory = { title?: { translated: string | null } | null; icon?: string | null };

/**
 * Generic so that onPress gets the caller's full type back, not only the drawn fields.
 */
type CategoryCardProps<Category> = { category: Category; onPress: (category: Category) => void };

/** The icon "category" is a glyph of the app's own font, every other one a picture from the server. */
export function CategoryCard<Category extends ShownCategory>({
  category,
  onPress,
}: CategoryCardProps<Category>) {
  const { colors } = useTheme();
  const { icon, title } = category;

  // A category without an icon gets the glyph too, so no picture is requested for an empty name.
  return (
    <Tile onPress={() => onPress(category)}>
      <IconArea>
        {icon && icon !== 'category' ? (
          <Picture source={`${ICONS_URI_PATH}${icon}`} />
        ) : (
          <Icon name="category" size={32} color={colors.labelColor2} />
        )}
      </IconArea>
      <Name weight="medium" numberOfLines={2}>
        {title?.translated ?? ''}
      </Name>
    </Tile>
  );
}

/**
 * Of the 88, the padding takes 18, the icon 32 and its margin 14, which leaves 24 for both lines
 * of the name.
 */
const Tile = styled(Pressable)`
  align-items: center;
  height: 88px;
  margin-right: 8px;
  padding: 11px 5px 7px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const IconArea = styled.View`
  width: 32px;
  height: 32px;
  margin-bottom: 14px;
`;

const Picture = styled(RemoteImage)`
  width: 32px;
  height: 32px;
`;

const Name = styled(Caption2)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
