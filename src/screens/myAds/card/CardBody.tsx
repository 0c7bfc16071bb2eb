import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { cardImageWidth } from '@/adverts/cards/gateway/constants';
import { findSecondRow } from '@/adverts/cards/gateway/findSecondRow';
import { priceFont } from '@/adverts/cards/gateway/priceFont';
import { SecondRow } from '@/adverts/cards/gateway/SecondRow';
import { getAdPrice } from '@/adverts/prices';
import { Body2, Subtitle1 } from '@/components/text/Typography';
import { Ad_State } from '@/config/schemaTypes';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { type CabinetAdvert, findAdStatus, isFramed, isJob } from './cabinetAdvert';

/** The width that the price can't use: the margins, the checkboxes, and the picture that most adverts have. */
const reservedWidth = (ad: CabinetAdvert, width: number) => (isJob(ad) ? 63 : 63 + cardImageWidth(width));

export function CardBody({ ad }: { ad: CabinetAdvert }) {
  // the unit's name follows the interface language
  useTranslation();
  const { width, isSmall, isWide } = useDimensionScreen();
  const isPublic = ad.state === Ad_State.AdStatePublic;
  const price = getAdPrice(ad);
  const secondRow = isPublic ? findSecondRow(ad) : undefined;
  const color = isFramed(ad) ? 'green' : 'labelColor1';

  return (
    <Block $isPublic={isPublic}>
      <Title numberOfLines={1} $color={color} style={{ maxWidth: isSmall ? '60%' : isWide ? '90%' : '70%' }}>
        {ad.title}
      </Title>
      {price ? (
        // no margin between a status above and another line below
        <Price
          weight="bold"
          numberOfLines={1}
          $color={color}
          $isTight={!!secondRow && !!findAdStatus(ad)}
          style={{ fontSize: priceFont(price, width - reservedWidth(ad, width)).fontSize }}
        >
          {price}
        </Price>
      ) : (
        <Space />
      )}
      {secondRow && <SecondRow secondRow={secondRow} noMargin />}
    </Block>
  );
}

type Color = { $color: 'green' | 'labelColor1' };

const Block = styled.View<{ $isPublic: boolean }>`
  opacity: ${({ $isPublic }) => ($isPublic ? 1 : 0.5)};
`;

const Title = styled(Body2)<Color>`
  color: ${({ theme, $color }) => theme.colors[$color]};
`;

const Price = styled(Subtitle1)<Color & { $isTight: boolean }>`
  margin-top: ${({ $isTight }) => ($isTight ? 0 : 5)}px;
  line-height: 20px;
  color: ${({ theme, $color }) => theme.colors[$color]};
`;

const Space = styled.View`
  height: 12px;
`;
