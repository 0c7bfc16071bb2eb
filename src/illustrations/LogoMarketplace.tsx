/*
 * Draws a static 118 by 40 logo as SVG: two dots over a bowl, then lettering made of strokes. The
 * lettering takes its colour from the theme, so a styled-components ThemeProvider must be above
 * it; the three marks keep their colours in each theme.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { useTheme } from 'styled-components/native';

/**
 * Open centre lines with no area of their own: without the stroke nothing would show. Round caps
 * at width 3.4 reach 1.7 beyond each end.
 */
const letters =
  'M47 27V14.5M47 19Q47 14.5 51 14.5T55 19V27M55 19Q55 14.5 59 14.5T63 19V27M77 14.5V27M77 20.75A5 6.25 0 1 0 67 20.75A5 6.25 0 1 0 77 20.75M82.5 27V14.5M82.5 20Q82.5 14.5 88 14.5M92 9V27M100 14.5L92.5 21.5M95.5 19L100.5 27M105.5 9.5V23Q105.5 27 110 27M102.5 14.5H110';

/** The word-mark of the shop side: three marks and the word "markt". */
export function LogoMarketplace() {
  const { colors } = useTheme();

  return (
    <Svg width={118} height={40} viewBox="0 0 118 40" fill="none" aria-hidden>
      <Circle cx={11} cy={14} r={7} fill="#F0432B" />
      <Circle cx={28} cy={14} r={7} fill="#F7AD1E" />
      <Path d="M5 25H34A14.5 10 0 0 1 5 25Z" fill="#ABB352" />
      <Path
        d={letters}
        stroke={colors.labelColor1}
        strokeWidth={3.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
