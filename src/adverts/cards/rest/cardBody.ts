import type { IconName } from '@/components/iconName';
import type { ListItem } from './listItem';

/** What every layout of a card gets. */
export type CardBodyProps = {
  /** With its favourite mark resolved. */
  item: ListItem;
  /** The glyph in the card's corner. */
  icon?: IconName;
  onIconPress?: () => void;
  /** The list shows the person's own adverts. */
  isMyAd?: boolean;
  isPromoteButtonVisible: boolean;
};
