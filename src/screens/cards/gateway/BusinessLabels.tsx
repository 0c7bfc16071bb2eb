/*
 * Lays small coloured chips with an icon and a title over the lower left corner of the parent.
 */
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Caption2 } from '@/components/Typography';
import type { BusinessLabel } from './findBusinessLabel';

/**
 * Titles of these types are cut to three letters and a full stop: "Automatic" becomes "Aut.".
 */
const shortened = ['engine', 'transmission', 'wheel'];

export function BusinessLabels({ businessLabels }: { businessLabels: BusinessLabel[] }) {
  const { colors } = useTheme();
  // Returns only after useTheme, because hooks must run in the same order on each render.
  if (!businessLabels.length) return null;

  return (
    <Overlay>
      {businessLabels.map(({ id, type, title, color }) => (
        <Chip key={id} style={{ backgroundColor: colors[color || 'labelsColor'] }}>
          <Glyph name={type} size={12} color={colors.labelColorWhite} />
          <Text weight="medium">{shortened.includes(type) ? `${title.slice(0, 3)}.` : title}</Text>
        </Chip>
      ))}
    </Overlay>
  );
}

/**
 * wrap-reverse starts at the bottom line, so chips that don't fit go above it.
 */
const Overlay = styled.View`
  position: absolute;
  bottom: 4px;
  left: 4px;
  flex-direction: row;
  flex-wrap: wrap-reverse;
`;

const Chip = styled.View`
  flex-direction: row;
  align-items: center;
  margin: 0 4px 4px 0;
  padding: 2px 4px;
  border-radius: 8px;
`;

const Glyph = styled(Icon)`
  margin-right: 4px;
`;

const Text = styled(Caption2)`
  color: ${({ theme }) => theme.colors.labelColorWhite};
`;
