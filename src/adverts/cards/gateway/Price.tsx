import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { getAdPrice, type PriceFeature } from '@/adverts/prices';
import { Subtitle1 } from '@/components/text/Typography';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import type { CardType } from './useAdListItem';

const FONT_SIZE = 16;
const SMALLEST_FONT = 10;
/** Font size times characters that a card's line holds on the smallest phones. */
const NARROW_LINE = { horizontal: 232, vertical: 118 };

export function Price({ price, cardType }: { price?: PriceFeature; cardType: CardType }) {
  // the unit's name follows the interface language
  useTranslation();
  const { isSmall } = useDimensionScreen();
  const text = getAdPrice({ price });
  // a salary, "from … a month", would lose its end
  const fitting = isSmall && text ? Math.floor(NARROW_LINE[cardType] / text.length) : FONT_SIZE;
  const fontSize = Math.min(FONT_SIZE, Math.max(SMALLEST_FONT, fitting));

  return (
    <Block>
      {text && (
        <Text weight="bold" numberOfLines={1} style={{ fontSize }}>
          {text}
        </Text>
      )}
    </Block>
  );
}

const Block = styled.View`
  height: 24px;
`;

const Text = styled(Subtitle1)`
  margin-bottom: 4px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
