import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { getAdPrice, type PriceFeature } from '@/adverts/prices';
import { Subtitle1 } from '@/components/text/Typography';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';

const FONT_SIZE = 16;
/** Font size times characters that a card's line holds on the smallest phones. */
const NARROW_LINE = 232;

export function Price({ price }: { price?: PriceFeature }) {
  // the unit's name follows the interface language
  useTranslation();
  const { isSmall } = useDimensionScreen();
  const text = getAdPrice({ price });
  // a salary, "from … a month", would lose its end
  const fontSize = isSmall && text ? Math.min(FONT_SIZE, Math.floor(NARROW_LINE / text.length)) : FONT_SIZE;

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
