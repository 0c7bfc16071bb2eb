import { memo } from 'react';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { type AdListItemProps, useAdListItem } from './useAdListItem';
import { View } from './View';

/**
 * The card of a gateway advert in any list. It draws again only when its properties or its heart change, so lists
 * should hand it the same callbacks each time.
 */
export const AdListItem = memo(function AdListItem(props: AdListItemProps) {
  return (
    <ErrorBoundary place="card of the gateway" subject={props.ad}>
      <Card {...props} />
    </ErrorBoundary>
  );
});

const Card = ({ cardType, ...props }: AdListItemProps) => (
  <View cardType={cardType} adProps={useAdListItem(props)} />
);
