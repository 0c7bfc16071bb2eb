/*
 * Draws a struck-out word as a small icon. The letters take their colour from the theme and so
 * need a theme provider, while the sign keeps its own red.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { useTheme } from 'styled-components/native';

const RED = '#FF5942';

/** "ADS" under a prohibition sign. */
export function AdsBlockIcon() {
  const { colors } = useTheme();

  // The ring's outer edge is 37 + 3 = 40, exactly half the view box, so a thicker stroke needs a
  // smaller radius. The slash ends about 36.8 from the centre, inside the ring's stroke.
  return (
    <Svg width={80} height={80} viewBox="0 0 80 80" fill="none" aria-hidden>
      <Path
        d="M14 50L21.500 30L29 50M16.800 43.500H26.200M35 30V50H38.500C50.500 50 50.500 30 38.500 30ZM66 33.500C63.500 29 54.500 29.500 54.500 35C54.500 40.500 66.500 38.500 66.500 45C66.500 51.500 56 51.500 53.500 46.500"
        stroke={colors.labelColor1}
        strokeWidth={3.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={40} cy={40} r={37} stroke={RED} strokeWidth={6} />
      <Path d="M14 66L66 14" stroke={RED} strokeWidth={6} />
    </Svg>
  );
}
