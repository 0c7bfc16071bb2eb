/*
 * Draws the tooltip's arrow pointing up, which CustomTooltip rotates for the other sides.
 */
import Svg, { Path } from 'react-native-svg';

export const TooltipTriangle = () => (
  <Svg width={32} height={10} viewBox="0 0 32 10">
    <Path d="M0 10C7 10 10 5 13.4 1.2C14.9 -0.4 17.1 -0.4 18.6 1.2C22 5 25 10 32 10Z" fill="#3B75FF" />
  </Svg>
);
