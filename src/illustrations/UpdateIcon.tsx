/*
 * Draws a phone with a download arrow and a partly filled progress bar. The bar is a still
 * picture: 27 of its 40 units are filled, and no prop changes that.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A phone that gets a new version. */
export function UpdateIcon() {
  // The width follows the parent while the height stays 158, and the view box keeps the
  // proportions. A parent 300 wide shows the picture 200 wide with 50 free on both sides; one 100
  // wide shows it at half size.
  return (
    <Svg width="100%" height={158} viewBox="0 0 200 158" fill="none" aria-hidden>
      <Path
        d="M34 92C18 58 50 18 92 22C120 2 168 24 170 62C194 84 176 132 138 130C104 150 48 136 34 92Z"
        fill="#3B75FF"
        fillOpacity={0.12}
      />
      <Rect x={68} y={10} width={64} height={132} rx={12} fill="#0046ED" />
      <Rect x={73} y={16} width={54} height={120} rx={8} fill="#FFFFFF" />
      <Rect x={91} y={19} width={18} height={4} rx={2} fill="#0046ED" />
      <Rect x={80} y={104} width={40} height={7} rx={3.5} fill="#D8E3FF" />
      <Rect x={80} y={104} width={27} height={7} rx={3.5} fill="#3B75FF" />
      <Rect x={88} y={118} width={24} height={5} rx={2.5} fill="#D8E3FF" />
      <Circle cx={100} cy={66} r={23} fill="#3B75FF" />
      <Path
        d="M100 54V76M91 68L100 77L109 68"
        stroke="#FFFFFF"
        strokeWidth={4.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path d="M46 44L49 52L57 55L49 58L46 66L43 58L35 55L43 52Z" fill="#88BF45" />
      <Path d="M153 86L155.5 92.5L162 95L155.5 97.5L153 104L150.5 97.5L144 95L150.5 92.5Z" fill="#FF9946" />
      <Circle cx={150} cy={40} r={5} fill="#FF5942" />
      <Circle cx={50} cy={108} r={4} fill="#3B75FF" />
    </Svg>
  );
}
