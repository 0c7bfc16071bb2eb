import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Body2 } from '@/components/text/Typography';
import { FEATURES } from '@/config/adverts';
import { TRANSPORT_CATEGORY_ID } from '@/config/catalogue';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { device } from '@/platform/device';
import type { CardBodyProps } from './cardBodyProps';
import { featureOf, hasFrameHighlight, type ListItem } from './listItem';

type AdTitleProps = {
  title?: string | null;
  isHorizontal: boolean;
  /** Own adverts have a title of one line. */
  isMyAd?: boolean;
  isPublic: boolean;
  item: ListItem;
  press: CardBodyProps['titlePress'];
};

export function AdTitle({ title, isHorizontal, isMyAd = false, isPublic, item, press }: AdTitleProps) {
  const { t } = useTranslation();
  const { isSmall } = useDimensionScreen();
  // leaves room for the corner icon
  const horizontalWidth = device.isTablet ? 90 : isSmall ? 60 : 70;
  const year =
    Number(item.categoryId) === TRANSPORT_CATEGORY_ID && featureOf(item, FEATURES.CARS_YEAR_MANUFACTURE);

  return (
    <Block $isPublic={isPublic} $maxWidth={isHorizontal ? horizontalWidth : 90} $lines={isMyAd ? 1 : 2}>
      <Text numberOfLines={isMyAd ? 1 : 2} $isHighlighted={hasFrameHighlight(item)} {...press}>
        {year ? `${title}, ${year} ${t('year_short')}` : title}
      </Text>
    </Block>
  );
}

const Block = styled.View<{ $isPublic: boolean; $maxWidth: number; $lines: number }>`
  min-width: ${({ $maxWidth }) => Math.min(70, $maxWidth)}%;
  max-width: ${({ $maxWidth }) => $maxWidth}%;
  min-height: ${({ $lines }) => $lines * 20}px;
  margin-top: 8px;
  opacity: ${({ $isPublic }) => ($isPublic ? 1 : 0.5)};
`;

const Text = styled(Body2)<{ $isHighlighted: boolean }>`
  color: ${({ theme, $isHighlighted }) => theme.colors[$isHighlighted ? 'green' : 'labelColor1']};
`;
