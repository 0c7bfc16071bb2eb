/*
 * Draws the price in a block of fixed height, in a font chosen for the room that the layout
 * leaves. The text comes from getAdPrice, the room from availableWidth, and priceFont combines
 * both into a style.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { carouselCardWidth } from '@/adverts/carousel/carouselCardWidth';
import { getAdPrice, type PriceFeature } from '@/adverts/prices';
import { Subtitle1 } from '@/components/text/Typography';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import { cardImageWidth } from './constants';
import { priceFont } from './priceFont';
import type { CardType } from './useAdListItem';

/** The width that is left for the price: beside the picture, or beside the heart in a carousel. */
const availableWidth = {
  // On a screen of 360 this leaves 360 - 52 - 137 = 171.
  horizontal: (screenWidth: number) => screenWidth - 52 - cardImageWidth(screenWidth),
  vertical: (screenWidth: number) => carouselCardWidth(screenWidth) - 40,
};

export function Price({ price, cardType }: { price?: PriceFeature; cardType: CardType }) {
  // the unit's name follows the interface language
  useTranslation();
  const { width } = useDimensionScreen();
  const text = getAdPrice({ price });
  // priceFont sets a lineHeight only if one line would need a font below 10, so its presence also
  // tells the text to use two lines. Two lines of 12 fill the 24 of the block exactly.
  const font = text ? priceFont(text, availableWidth[cardType](width)) : undefined;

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

/**
 * Drawn even without a price, so that the rows below keep their place.
 */
const Block = styled.View`
  justify-content: center;
  height: 24px;
`;

const Text = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
