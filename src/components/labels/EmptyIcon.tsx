/*
 * Draws the clipboard as a single stroked path in the theme's label colour at 30% opacity. The
 * board's top edge is broken between x 24 and 50, where the clip sits, so no line crosses the
 * unfilled clip.
 */
import Svg, { Path } from 'react-native-svg';
import { useTheme } from 'styled-components/native';

// an empty clipboard
const OUTLINE =
  'M24 10H10a6 6 0 0 0-6 6v54a6 6 0 0 0 6 6h54a6 6 0 0 0 6-6V16a6 6 0 0 0-6-6H50M29 2h16a5 5 0 0 1 5 5v6a5 5 0 0 1-5 5H29a5 5 0 0 1-5-5V7a5 5 0 0 1 5-5ZM27 37v3M47 37v3M26 58c6-7 16-7 22 0';

export default function EmptyIcon() {
  const { colors } = useTheme();

  return (
    <Svg width={74} height={78} viewBox="0 0 74 78" fill="none">
      <Path
        d={OUTLINE}
        stroke={colors.labelColor1}
        strokeOpacity={0.3}
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
