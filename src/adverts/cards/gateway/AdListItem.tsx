import { memo } from 'react';
import { type AdListItemProps, useAdListItem } from './useAdListItem';
import { View } from './View';

/**
 * The card of a gateway advert in any list. It draws again only when its properties or its heart change, so lists
 * should hand it the same callbacks each time.
 */
export const AdListItem = memo(function AdListItem({ cardType, ...props }: AdListItemProps) {
  return <View cardType={cardType} adProps={useAdListItem(props)} />;
});
