import { memo } from 'react';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { type AdListItemProps, useAdListItem } from './useAdListItem';
import { View } from './View';

/**
 * The card of a gateway advert in any list. Re-renders only when its props or its favourite state change, so pass
 * stable callbacks.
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
