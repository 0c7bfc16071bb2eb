import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { TestIdsEnum } from '@/components/testIds';
import { Caption1 } from '@/components/text/Typography';
import { WORK_CATEGORY_ID } from '@/config/catalogue';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { cardImageWidth } from '../gateway/constants';
import { AdPromote } from '../shared/AdPromote';
import { AddToCart } from './AddToCart';
import { AdIcon, cornerButtonLabel } from './AdIcon';
import { AdImage } from './AdImage';
import { AdPrice } from './AdPrice';
import { AdPromote as AdRepublish } from './AdPromote';
import { AdStatus } from './AdStatus';
import { AdTitle } from './AdTitle';
import type { CardBodyProps } from './cardBodyProps';
import { findStatus } from './findStatus';
import { Labels } from './Labels';
import { bodyOf, isAvailable } from './listItem';
import { openDraft } from './openDraft';
import { SecondPriceBlock } from './SecondPriceBlock';
import { TopLabels } from './TopLabels';

type HorizontalAdItemProps = CardBodyProps & {
  onLongPress?: () => void;
  withCartAdd?: boolean;
  onCartPress?: () => void;
  /** The advert is being added to the cart. */
  loading?: boolean;
  preview?: boolean;
  isFavorite?: boolean;
};

export const HorizontalAdItem = memo(function HorizontalAdItem(props: HorizontalAdItemProps) {
  const { item, icon, onIconPress, onLongPress, onCartPress, isMyAd, preview, isPromoteButtonVisible } =
    props;
  const { t } = useTranslation();
  const { width } = useDimensionScreen();
  const { isUnavailable, isDraft } = item;
  const isPublic = isAvailable(item);
  const shownIcon = isUnavailable ? undefined : icon;
  const body = Number(item.categoryId) === WORK_CATEGORY_ID ? bodyOf(item) : '';

  const pressImage = () => {
    if (!item.image) openDraft(item);
  };

  return (
    <>
      <Card>
        <Picture
          $isBright={isPublic || !!isDraft}
          style={{ width: cardImageWidth(width) }}
          {...(isDraft && !preview && { 'aria-label': t('ad_add_photo'), onPress: pressImage, onLongPress })}
        >
          <AdImage item={item} />
          <TopLabels item={item} />
          <Labels item={item} isHorizontal isMyAd={isMyAd} />
        </Picture>
        <Content>
          <AdStatus item={item} isBesideIcon={!!shownIcon} />
          <AdTitle
            title={item.title}
            isHorizontal
            isMyAd={isMyAd}
            isPublic={isPublic}
            item={item}
            press={props.titlePress}
          />
          {!!body && <Body numberOfLines={findStatus(item) ? 1 : 2}>{body}</Body>}
          <PriceRow>
            {!isUnavailable && item.price !== null && (
              <Prices $isPublic={isPublic}>
                <AdPrice item={item} />
                {!isPromoteButtonVisible && <SecondPriceBlock item={item} />}
              </Prices>
            )}
            {props.withCartAdd && isPublic && onCartPress && (
              <AddToCart onCartPress={onCartPress} inWishlist={!!item.inWishlist} loading={props.loading} />
            )}
          </PriceRow>
        </Content>
        <Corner
          hitSlop={30}
          accessible={!!shownIcon && !!onIconPress}
          aria-label={cornerButtonLabel(t, shownIcon, item.title)}
          onPress={onIconPress}
          testID={icon === 'settings' ? TestIdsEnum.ITEM_SETTINGS_BUTTON : ''}
        >
          {shownIcon && <AdIcon icon={shownIcon} isFavorite={props.isFavorite} />}
        </Corner>
      </Card>
      {isPromoteButtonVisible &&
        (onIconPress ? (
          <AdPromote title={item.title} onPress={onIconPress} />
        ) : (
          // the list has no menu that could offer promotion
          <AdRepublish item={item} />
        ))}
    </>
  );
});

const Card = styled.View`
  flex-direction: row;
  width: 100%;
  height: ${({ theme }) => theme.cardHeight}px;
  overflow: hidden;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Picture = styled(Pressable)<{ $isBright: boolean }>`
  height: 100%;
  opacity: ${({ $isBright }) => ($isBright ? 1 : 0.5)};
`;

const Content = styled.View`
  flex: 1;
  padding: 0 8px;
`;

const Body = styled(Caption1)`
  max-width: 78%;
  margin: 4px 0 -4px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const PriceRow = styled.View`
  flex-direction: row;
  align-items: flex-end;
  margin-top: 4px;
`;

const Prices = styled.View<{ $isPublic: boolean }>`
  flex-shrink: 1;
  min-height: 25px;
  opacity: ${({ $isPublic }) => ($isPublic ? 1 : 0.5)};
`;

const Corner = styled(Pressable)`
  position: absolute;
  top: 0;
  right: 0;
`;
