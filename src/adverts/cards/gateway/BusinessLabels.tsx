/*
 * Draws a wrapping row of small chips over the bottom edge of the picture, one for each record
 * from findBusinessLabel. The record's type picks the glyph and decides whether the title is
 * shortened.
 */
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Caption2 } from '@/components/text/Typography';
import type { BusinessLabel } from './findBusinessLabel';

/**
 * Titles of these types are cut to three characters and a full stop, so that "Automat" reads
 * "Aut."; other titles are drawn whole and end in an ellipsis if they don't fit.
 */
const shortened = ['engine', 'transmission', 'wheel'];

/**
 * An empty color falls back to the theme's labelsColor.
 */
export function BusinessLabels({ businessLabels }: { businessLabels: BusinessLabel[] }) {
  const { colors } = useTheme();
  if (!businessLabels.length) return null;

  return (
    <Overlay>
      {businessLabels.map(({ id, type, title, color }) => (
        <Chip key={id} style={{ backgroundColor: colors[color || 'labelsColor'] }}>
          <Glyph name={type} size={12} color={colors.labelColorWhite} />
          <Text weight="medium" numberOfLines={1}>
            {shortened.includes(type) ? `${title.slice(0, 3)}.` : title}
          </Text>
        </Chip>
      ))}
    </Overlay>
  );
}

/**
 * Touches pass through to the card's button below. With wrap-reverse the first line of chips stays
 * at the bottom and further lines stack upwards.
 */
const Overlay = styled.View`
  pointer-events: none;
  position: absolute;
  right: 4px;
  bottom: 4px;
  left: 4px;
  flex-direction: row;
  flex-wrap: wrap-reverse;
  column-gap: 4px;
`;

const Chip = styled.View`
  flex-direction: row;
  align-items: center;
  max-width: 100%;
  margin-bottom: 4px;
  padding: 2px 4px;
  border-radius: 8px;
`;

const Glyph = styled(Icon)`
  margin-right: 4px;
`;

const Text = styled(Caption2)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColorWhite};
`;
