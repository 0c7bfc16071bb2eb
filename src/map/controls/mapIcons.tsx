import Svg, { Circle, Path } from 'react-native-svg';

/** A compass with a red mark at north. */
export const MapCompass = () => (
  <Svg width={56} height={56} viewBox="0 0 56 56" aria-hidden>
    <Circle cx={28} cy={28} r={24} fill="none" stroke="#E4E4E9" strokeWidth={1.5} />
    <Path d="M28 5L32 12H24Z" fill="#FF5942" />
    <Path d="M28 51L30 47H26ZM5 28L9 26V30ZM51 28L47 26V30Z" fill="#979797" />
  </Svg>
);

const letters = { fill: 'none', stroke: '#3C3C43', strokeWidth: 1.8, strokeLinecap: 'round' } as const;
const D = 'M11 4.5V13.5H12.5A4 4.5 0 0 0 12.5 4.5Z';

/** Switches back to the flat view. */
export const Map2DIcon = () => (
  <Svg width={18} height={18} viewBox="0 0 18 18" aria-hidden>
    <Path
      d={`M2 6.5Q2.3 4.5 4.5 4.5Q7 4.5 7 6.7Q7 8 5.5 9.7L2 13.5H7.2${D}`}
      strokeLinejoin="round"
      {...letters}
    />
  </Svg>
);

/** Switches to the tilted view. */
export const Map3DIcon = () => (
  <Svg width={18} height={18} viewBox="0 0 18 18" aria-hidden>
    <Path
      d={`M2 5.5Q3 4.5 4.5 4.5Q7 4.5 7 6.6Q7 8.8 4.2 8.8Q7.3 8.8 7.3 11.2Q7.3 13.5 4.5 13.5Q2.8 13.5 1.8 12.3${D}`}
      strokeLinejoin="round"
      {...letters}
    />
  </Svg>
);

/** The tip of a tooltip, which points down at a place. */
export const MapMarkerBottom = () => (
  <Svg width={12} height={12} viewBox="0 0 12 12" aria-hidden>
    <Path d="M1 0H11L6 7Z" fill="#3B75FF" />
    <Circle cx={6} cy={10} r={2} fill="#3B75FF" />
  </Svg>
);
