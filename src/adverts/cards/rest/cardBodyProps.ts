import type { TextProps } from 'react-native';
import type { IconName } from '@/components/iconName';
import type { ListItem } from './listItem';

/** The props of every card layout. */
export type CardBodyProps = {
  /** Its `isFavorite` is always set. */
  item: ListItem;
  /** The glyph in the card's corner. */
  icon?: IconName;
  onIconPress?: () => void;
  /** Makes the title a link if the card has buttons: screen readers can't reach a button within a button. */
  titlePress?: Pick<TextProps, 'role' | 'onPress' | 'onLongPress'>;
  /** The list shows the user's own adverts. */
  isMyAd?: boolean;
  isPromoteButtonVisible: boolean;
};
