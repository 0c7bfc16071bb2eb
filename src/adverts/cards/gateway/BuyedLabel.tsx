import { LinearGradient } from 'expo-linear-gradient';
import styled from 'styled-components/native';
import { Caption1 } from '@/components/text/Typography';

type Color = { r: number; g: number; b: number; a: number };

export type BuyedLabelProps = {
  label: {
    title?: string | null;
    color?: Color | null;
    gradient?: { from: Color | null; to: Color | null } | null;
  };
};

const colorText = ({ r, g, b, a }: Color) => `rgba(${r}, ${g}, ${b}, ${a})`;

/** A label that the seller has bought, in its colours. */
export function BuyedLabel({ label: { title, color, gradient } }: BuyedLabelProps) {
  if (!title) return null;

  const text = (
    <Text weight="medium" numberOfLines={1}>
      {title}
    </Text>
  );
  const { from, to } = gradient ?? {};
  if (color || !from || !to) return <Solid $color={color && colorText(color)}>{text}</Solid>;
  return (
    <Gradient colors={[colorText(from), colorText(to)]} start={{ x: 0, y: 0.5 }} end={{ x: 1, y: 0.5 }}>
      {text}
    </Gradient>
  );
}

const Solid = styled.View<{ $color?: string | null }>`
  max-width: 100%;
  margin-bottom: 4px;
  border-radius: 6px;
  background-color: ${({ theme, $color }) => $color || theme.colors.green};
`;

const Gradient = styled(LinearGradient)`
  max-width: 100%;
  margin: 0 4px 4px 0;
  padding: 2px 4px;
  border-radius: 8px;
`;

const Text = styled(Caption1)`
  margin: 0 4px;
  font-size: 10px;
  color: ${({ theme }) => theme.colors.labelColorWhite};
`;
