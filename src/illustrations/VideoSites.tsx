/*
 * Draws two site names as SVG text, not as paths, so their look depends on the bold font being
 * available. Each Svg has a label for screen readers.
 */
import Svg, { Path, Rect, Text } from 'react-native-svg';

const word = { fontFamily: 'Onest-bold', fontWeight: '700' } as const;

/** `color` is the colour of the name. */
export const YouTubeLogo = ({ color }: { color: string }) => (
  <Svg width={60} height={25} viewBox="0 0 96 40" aria-label="YouTube">
    <Rect y={10} width={28} height={20} rx={6} fill="#FF0033" />
    <Path d="M11 15L19 20L11 25Z" fill="#FFFFFF" />
    <Text {...word} x={31} y={26} fontSize={15} fill={color}>
      YouTube
    </Text>
  </Svg>
);

/**
 * Takes no colour, unlike YouTubeLogo, whose name has to suit its background.
 */
export const VimeoLogo = () => (
  <Svg width={64} height={20} viewBox="0 0 64 20" aria-label="Vimeo">
    <Text {...word} x={4} y={16} fontSize={18} fill="#17B3E8">
      vimeo
    </Text>
  </Svg>
);
