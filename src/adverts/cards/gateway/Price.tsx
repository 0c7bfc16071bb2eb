import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { carouselCardWidth } from '@/adverts/carousel/carouselCardWidth';
import { getAdPrice, type PriceFeature } from '@/adverts/prices';
import { Subtitle1 } from '@/components/text/Typography';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import type { CardType } from './useAdListItem';

const FONT_SIZE = 16;
/** Of this size two lines have room in the block. */
const SMALLEST_FONT = 10;
/** The average width of a price's characters, in font sizes. */
const CHARACTER = 0.57;

/** What the narrowest cards leave to their price: beside a picture, or beside the heart in a carousel. */
const roomFor = {
  horizontal: (screenWidth: number) => screenWidth - 189,
  vertical: (screenWidth: number) => carouselCardWidth(screenWidth) - 40,
};

/** A salary, "from … a month", is too long for some cards, and without its end it would be wrong. */
const fontFor = (text: string, room: number) => {
  const fitting = Math.min(FONT_SIZE, Math.floor(room / (CHARACTER * text.length)));
  return fitting < SMALLEST_FONT ? { fontSize: SMALLEST_FONT, lineHeight: 12 } : { fontSize: fitting };
};

export function Price({ price, cardType }: { price?: PriceFeature; cardType: CardType }) {
  // the unit's name follows the interface language
  useTranslation();
  const { width } = useDimensionScreen();
  const text = getAdPrice({ price });
  const font = text ? fontFor(text, roomFor[cardType](width)) : undefined;

  return (
    <Block>
      {text && (
        <Text weight="bold" numberOfLines={font?.lineHeight ? 2 : 1} style={font}>
          {text}
        </Text>
      )}
    </Block>
  );
}

const Block = styled.View`
  justify-content: center;
  height: 24px;
`;

const Text = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
