/*
 * Draws a rocket in fixed colours, without the theme. The rocket is drawn upright and its group is
 * then turned 45 degrees about the centre, which takes the nose from (54, 9) to about (86, 22), so
 * edit its paths as if it stood straight.
 */
import Svg, { Circle, G, Path } from 'react-native-svg';

/**
 * This red, the yellow and the lighter green repeat the gradient stops of BoosterDiagram, so a new
 * palette has to be entered in both.
 */
const RED = '#EF4825';
/**
 * Laid over the right half of the red nose as its shaded side.
 */
const DARK_RED = '#B93215';
const YELLOW = '#FDBA29';
const GREEN = '#76B12D';
const DARK_GREEN = '#507C17';

/** A rocket on its way up. */
export const BoosterIcon = () => (
  <Svg width={108} height={108} viewBox="0 0 108 108" fill="none" aria-hidden>
    <Circle cx={54} cy={54} r={50} fill={GREEN} fillOpacity={0.12} />
    <G transform="rotate(45 54 54)">
      <Path d="M44 76C44 88 50 92 54 101C58 92 64 88 64 76Z" fill={YELLOW} />
      <Path d="M49 76C49 84 52 87 54 92C56 87 59 84 59 76Z" fill={RED} />
      <Path d="M39 51C30 56 27 64 28 75L41 68Z" fill={DARK_GREEN} />
      <Path d="M69 51C78 56 81 64 80 75L67 68Z" fill={GREEN} />
      <Path
        d="M54 9C67 21 71 38 70 53C69.500 62 67 70 65 76H43C41 70 38.500 62 38 53C37 38 41 21 54 9Z"
        fill="#FFFFFF"
      />
      <Path d="M54 9C67 21 71 38 70 53C69.500 62 67 70 65 76H54Z" fill="#D9E3EC" />
      <Path d="M54 9C61 15.500 65.500 23.500 67.800 32H40.200C42.500 23.500 47 15.500 54 9Z" fill={RED} />
      <Path d="M54 9C61 15.500 65.500 23.500 67.800 32H54Z" fill={DARK_RED} />
      <Circle cx={54} cy={47} r={8.5} fill={DARK_GREEN} />
      <Circle cx={54} cy={47} r={5.5} fill={YELLOW} />
      <Path d="M43 76H65L63.500 81H44.500Z" fill={DARK_RED} />
    </G>
    <Path d="M14 38H24M19 33V43M82 86H90M86 82V90" stroke={YELLOW} strokeWidth={2.5} strokeLinecap="round" />
  </Svg>
);
