import { memo, useMemo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { SkeletonHorizontalAd } from '@/components/skeletons/SkeletonHorizontalAd';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { IS_IOS } from '@/config/device';
import { Ad_Type } from '@/config/schemaTypes';
import { HorizontalAdItem } from './HorizontalAdItem';
import type { ListItem } from './listItem';
import { type AdListItemProps as CardProps, useAdListItem } from './useAdListItem';
import { VERTICAL_CARD_HEIGHT, VerticalAdItem } from './VerticalAdItem';
import { WideCard } from './WideCard';
import { WorkHorizontalAdItem } from './WorkHorizontalAdItem';

type AdListItemProps = CardProps & {
  style?: StyleProp<ViewStyle>;
  withCartAdd?: boolean;
  onCartPress?: () => void;
  /** The advert is being added to the cart. */
  loading?: boolean;
};

/**
 * The card of an advert from the REST interface. Re-renders only when its props or its favourite state change, so
 * pass stable callbacks.
 */
export const AdListItem = memo(function AdListItem({ item, ...props }: AdListItemProps) {
  if (!item) return null;
  if (item.type === Ad_Type.AdTypeUnspecified) return <SkeletonHorizontalAd />;
  return (
    <ErrorBoundary place="card of the REST interface" subject={item}>
      <Card item={item} {...props} />
    </ErrorBoundary>
  );
});

const horizontalLayouts = { job: WorkHorizontalAdItem, wide: WideCard, horizontal: HorizontalAdItem };

function Card(props: AdListItemProps & { item: ListItem }) {
  const { item, type, style, onLongPress, onIconPress, isMyAd, preview } = props;
  const card = useAdListItem(props);
  const { isFavorite, icon, isPromoteButtonVisible } = card;
  const shownItem = useMemo(() => ({ ...item, isFavorite }), [item, isFavorite]);

  const isHorizontal = type === 'horizontal';
  const Frame = isHorizontal ? HorizontalFrame : VerticalFrame;
  const Body = isHorizontal ? horizontalLayouts[card.layout] : VerticalAdItem;
  const { withCartAdd, onCartPress, loading } = props;
  const hasButtons = !!onIconPress || !!onCartPress || isPromoteButtonVisible || !!item.isDraft;

  return (
    <Frame
      $isHighlighted={card.isHighlighted}
      $isAvailable={card.isAvailable}
      style={style}
      pressedOpacity={0.75}
      isInList
      accessible={!hasButtons}
      delayLongPress={isHorizontal ? (IS_IOS ? 300 : undefined) : 200}
      onPress={card.handlePress}
      onLongPress={onLongPress}
      testID={`ad-list-item-${item.id}`}
    >
      <Body
        item={shownItem}
        titlePress={hasButtons ? { role: 'link', onPress: card.handlePress, onLongPress } : undefined}
        {...{ icon, onIconPress, isMyAd, isPromoteButtonVisible }}
        {...{ onLongPress, withCartAdd, onCartPress, loading, preview, isFavorite }}
      />
    </Frame>
  );
}

const FrameBase = styled(Pressable)<{ $isHighlighted: boolean; $isAvailable: boolean }>`
  margin-bottom: 12px;
  border: 2px solid ${({ theme, $isHighlighted }) => ($isHighlighted ? theme.colors.green : 'transparent')};
  border-radius: 14px;
`;

const HorizontalFrame = styled(FrameBase)`
  z-index: 1;
`;

const VerticalFrame = styled(FrameBase)`
  flex: 1;
  min-height: ${VERTICAL_CARD_HEIGHT + 4}px;
  opacity: ${({ $isAvailable }) => ($isAvailable ? 1 : 0.6)};
`;
