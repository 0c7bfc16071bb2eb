import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';

/** A curve that rises with the price of a click, as wide as its parent. */
export function BoosterDiagram() {
  // unique, since the browser searches the whole page and can't use the gradient of a hidden screen
  const id = useId();
  const color = `url(#${id})`;

  return (
    <Svg width="100%" height={56} viewBox="0 0 300 56" preserveAspectRatio="none" fill="none" aria-hidden>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="300" y2="0" gradientUnits="userSpaceOnUse">
          <Stop offset="0" stopColor="#EF4825" />
          <Stop offset="0.5" stopColor="#FDBA29" />
          <Stop offset="1" stopColor="#76B12D" />
        </LinearGradient>
      </Defs>
      <Path d="M0 50C70 48 110 40 150 28C195 14 235 6 300 3V56H0Z" fill={color} fillOpacity={0.3} />
      <Path
        d="M0 50C70 48 110 40 150 28C195 14 235 6 300 3"
        stroke={color}
        strokeWidth={3}
        strokeLinecap="round"
      />
    </Svg>
  );
}
