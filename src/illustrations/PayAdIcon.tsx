/*
 * Composes a picture from the shared Tablet and Buyer, which take one colour each and draw what is
 * put inside them. Neither applies a transform, so the receipt and the head given as children use
 * the same 166 by 166 coordinates as the rest.
 */
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';
import { Buyer, Tablet } from './buying';

const GREY = '#787880';
const DARK = '#132529';

/**
 * The y is the React key, so two curls can't share one. They are painted after the face and cover
 * its edge.
 */
const curls = [
  { x: 28, y: 53, radius: 5 },
  { x: 33, y: 49, radius: 5 },
  { x: 39, y: 50, radius: 4.5 },
  { x: 26, y: 59, radius: 4.5 },
  { x: 29, y: 64, radius: 4 },
];

/** A woman pays for an advert. Its receipt is shown on a big tablet. */
export function PayAdIcon() {
  // Buyer has to follow Tablet: her finger ends at x 70, while the tablet begins at x 58 and would
  // hide it.
  return (
    <Svg width={166} height={166} viewBox="0 0 166 166" fill="none" aria-hidden>
      <Ellipse cx={83} cy={154} rx={79} ry={7} fill={GREY} fillOpacity={0.2} />
      <Tablet screen="#2761FF">
        <Path
          d="M80 26C80 22 86 22 86 26H132C136 26 136 32 132 32V92C132 98 126 98 126 94H82C78 94 78 88 82 88H84V30C81 30 80 28 80 26Z"
          fill="#FFFFFF"
        />
        <Path d="M84 88H122C125 88 126 91 126 94H82C78 94 78 88 84 88Z" fill="#B0C9DF" />
        <Rect x={90} y={36} width={16} height={15} rx={1.5} fill={GREY} fillOpacity={0.35} />
        <Path
          d="M110 38H127M110 43.5H127M110 49H121M90 63H127M90 68.5H118M90 80H112"
          stroke={GREY}
          strokeOpacity={0.2}
          strokeWidth={2.6}
        />
        <Path d="M90 57H127M90 74.500H127" stroke="#2761FF" strokeWidth={0.9} />
        <Path d="M88 131H124M94 136.500H118" stroke="#FFFFFF" strokeWidth={2.2} strokeLinecap="round" />
      </Tablet>
      <Buyer trousers={DARK}>
        <Path
          d="M30 52C34 47 42 48 43 54L45.500 59L43 60C43 65 40 67 35 66C30 64 28 58 30 52Z"
          fill="#EFA573"
        />
        {curls.map(({ x, y, radius }) => (
          <Circle key={y} cx={x} cy={y} r={radius} fill={DARK} />
        ))}
      </Buyer>
    </Svg>
  );
}
