/*
 * Draws a ring of four segments, one of which ends in an arrowhead. Three have fixed colours, and
 * the one with the arrowhead takes the theme's label colour.
 */
import Svg, { Path } from 'react-native-svg';
import { useTheme } from 'styled-components/native';

/** A circular arrow, as a symbol of republication. */
export function RefreshIndicator() {
  const { labelColor1 } = useTheme().colors;

  // The radii around the centre 46,46 are 36 and 25, so the ring is 11 wide.
  return (
    <Svg width={92} height={92} viewBox="0 0 92 92" fill="none" aria-hidden>
      <Path d="M46 82A36 36 0 0 1 11.200 55.200L21.800 52.400A25 25 0 0 0 46 71Z" fill="#EF4825" />
      <Path d="M82 46A36 36 0 0 1 46 82V71A25 25 0 0 0 71 46Z" fill="#FDBA29" />
      <Path d="M46 10A36 36 0 0 1 82 46H71A25 25 0 0 0 46 21Z" fill="#76B12D" />
      <Path
        d="M46 10V21A25 25 0 0 0 28.300 28.300L36 36H10V10L20.500 20.500A36 36 0 0 1 46 10Z"
        fill={labelColor1}
      />
    </Svg>
  );
}
