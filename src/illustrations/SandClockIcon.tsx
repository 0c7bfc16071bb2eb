/*
 * Draws a red rounded block with a white hourglass, surrounded by an orbit and two small crosses
 * in the caller's colour. The block and the hourglass keep fixed colours.
 */
import type { ColorValue } from 'react-native';
import Svg, { Path } from 'react-native-svg';

/**
 * Separate open pieces, so the gaps between them show. The first two end at x 52 and 111, inside
 * the block that is painted later from 48 to 115, and so seem to pass behind it.
 */
const orbit = [
  'M4 52C-2 40 20 24 52 16',
  'M111 16C124 19 136 24 144 29',
  'M150 33C160 41 162 50 154 57',
  'M148 61C140 66 128 70 112 72',
  'M52 72C40 70 28 67 19 62',
  'M13 59L9 56',
];
const crosses = ['M22 14V24M17 19H27', 'M140 4V12M136 8H144'];

/** An hourglass. `color` is that of the orbit around it. */
export function SandClockIcon({ color }: { color: ColorValue }) {
  // The path text serves as key, so no line may occur twice across both lists.
  return (
    <Svg width={163} height={78} viewBox="0 0 163 78" fill="none" aria-hidden>
      {[...orbit, ...crosses].map((line) => (
        <Path key={line} d={line} stroke={color} strokeWidth={2} strokeLinecap="round" />
      ))}
      <Path
        d="M58 6H105A10 10 0 0 1 115 16V62A10 10 0 0 1 105 72H58A10 10 0 0 1 48 62V16A10 10 0 0 1 58 6Z"
        fill="#E6280F"
      />
      <Path
        d="M68 22H95V27C95 33 88 36 85 39C88 42 95 45 95 51V56H68V51C68 45 75 42 78 39C75 36 68 33 68 27Z"
        fill="#FFFFFF"
      />
      <Path d="M65 17.5H98" stroke="#FFFFFF" strokeWidth={4} strokeLinecap="round" />
      <Path d="M65 60.5H98" stroke="#FFFFFF" strokeWidth={4} strokeLinecap="round" />
      <Path d="M72 54C73 49 78 47 81.5 45C85 47 90 49 91 54Z" fill="#E6280F" />
      <Path d="M75 29H88L81.5 35Z" fill="#E6280F" />
    </Svg>
  );
}
