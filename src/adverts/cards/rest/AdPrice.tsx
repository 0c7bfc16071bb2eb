import styled, { useTheme } from 'styled-components/native';
import { type PriceFormat, usePriceFormat } from '@/adverts/prices';
import Icon from '@/components/Icon';
import { Headline6, Subtitle1 } from '@/components/text/Typography';
import { FEATURES } from '@/config/adverts';
import { OptionIdsEnum, RENDEZVOUS_CATEGORY_ID, WORK_CATEGORY_ID } from '@/config/catalogue';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { featureOf, hasFrameHighlight, type ListItem } from './listItem';

const withoutPrice = [WORK_CATEGORY_ID, RENDEZVOUS_CATEGORY_ID];

const priceOf = ({ price, currency, salary }: ListItem): Parameters<PriceFormat> =>
  typeof price === 'object' && price?.value
    ? [price.value, price.unit || currency]
    : [salary || price, currency];

export function AdPrice({ item, vertical = false }: { item: ListItem; vertical?: boolean }) {
  const { colors } = useTheme();
  const { isSmall } = useDimensionScreen();
  const [formatPrice] = usePriceFormat();
  const isHidden = vertical && withoutPrice.includes(Number(item.categoryId));
  const offer = featureOf(item, FEATURES.OFFER_TYPE) ?? item.offerType;
  const text = isHidden ? '' : formatPrice(...priceOf(item));
  const Price = vertical ? Headline6 : Subtitle1;

  return (
    <Line $isColumn={vertical && isSmall}>
      {!!text && (
        <Price
          weight="bold"
          numberOfLines={1}
          style={{ flexShrink: 1, color: colors[hasFrameHighlight(item) ? 'green' : 'labelColor1'] }}
        >
          {text}
        </Price>
      )}
      {item.marketplace === true && String(offer) === OptionIdsEnum.MARKETPLACE_OFFER && (
        <Icon name="marketplace" size={15} color={colors.green} testID="marketplace-icon" />
      )}
    </Line>
  );
}

const Line = styled.View<{ $isColumn: boolean }>`
  flex-shrink: 1;
  flex-direction: ${({ $isColumn }) => ($isColumn ? 'column' : 'row')};
  align-items: ${({ $isColumn }) => ($isColumn ? 'flex-start' : 'center')};
  gap: ${({ $isColumn }) => ($isColumn ? 0 : 8)}px;
`;
