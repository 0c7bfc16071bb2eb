import type { TextProps } from 'react-native';
import type { IconName } from '@/components/iconName';
import type { ListItem } from './listItem';

/** What every layout of a card gets. */
export type CardBodyProps = {
  /** With its favourite mark resolved. */
  item: ListItem;
  /** The glyph in the card's corner. */
  icon?: IconName;
  onIconPress?: () => void;
  /** Given to the title when the card holds buttons: a screen reader finds none within another one. */
  titlePress?: Pick<TextProps, 'role' | 'onPress' | 'onLongPress'>;
  /** The list shows the person's own adverts. */
  isMyAd?: boolean;
  isPromoteButtonVisible: boolean;
};
