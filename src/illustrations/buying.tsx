/*
 * Supplies two parts of a purchase picture, each with a slot for what differs between pictures.
 * Both return groups, not whole images, so they have to stand inside a caller's Svg. Their
 * coordinates are absolute, reaching from about x 12 to 158 and y 8 to 153, and the view box has
 * to cover that.
 */
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';

/**
 * Front of the tablet and the woman's top.
 */
const BLUE = '#1978CC';
/**
 * Gives the tablet its thickness: a rectangle of the same size lies 4 units further right behind
 * the front, and only that strip shows. The sleeves use it too, to stand out from the top.
 */
const DARK_BLUE = '#1564AA';
const SKIN = '#EFA573';

/**
 * A pattern on the top. The y is the React key, so it must be unique, and each leaf turns around
 * its own middle before it is moved. Buyer paints its children after all this because she has a
 * neck but no head: the caller draws that.
 */
const leaves = [
  { x: 30, y: 80, turn: 30 },
  { x: 38, y: 87, turn: -20 },
  { x: 31, y: 94, turn: 15 },
  { x: 40, y: 99, turn: 45 },
];

/** A big upright tablet that shows the product above its price. */
export const Tablet = ({ screen, children }: { screen: string; children: ReactNode }) => (
  <G>
    <Rect x={62} y={8} width={96} height={144} rx={11} fill={DARK_BLUE} />
    <Rect x={58} y={8} width={96} height={144} rx={11} fill={BLUE} />
    <Rect x={63} y={13} width={86} height={134} rx={7} fill="#B0C9DF" />
    <Rect x={66} y={16} width={80} height={128} rx={5} fill={screen} />
    <Rect x={95} y={9.5} width={22} height={2.4} rx={1.2} fill={DARK_BLUE} />
    {children}
    <Path
      d="M111 108.500C109 106 101 106 101 110.500C101 115.500 111.500 113 111.500 118C111.500 122.500 103 122.500 100.500 119.500M106 103.500V125"
      stroke="#FFFFFF"
      strokeWidth={2.6}
      strokeLinecap="round"
    />
  </G>
);

/** A woman who points at the tablet. */
export const Buyer = ({ trousers, children }: { trousers: string; children: ReactNode }) => (
  <G>
    <Path d="M20 151C20 148 23 147 25 147H30V153H20ZM37 147H43C47 148 50 150 51 153H37Z" fill={DARK_BLUE} />
    <Path
      d="M26 100H44C47 116 45 132 44 149H36.500L35 116L31 149H23.500C23 132 22 114 26 100Z"
      fill={trousers}
    />
    <Path
      d="M28 76L16 90L26 101"
      stroke={DARK_BLUE}
      strokeWidth={7}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Circle cx={27} cy={101.5} r={3.4} fill={SKIN} />
    <Path d="M32 62H39V72H32Z" fill={SKIN} />
    <Path d="M27 72C31 68.500 39 68.500 43 72C46 82 43 92 45 104H25C27 94 23 84 27 72Z" fill={BLUE} />
    {leaves.map(({ x, y, turn }) => (
      <Path
        key={y}
        d="M0 -5C3.500 -2 3.500 2 0 5C-3.500 2 -3.500 -2 0 -5Z"
        transform={`translate(${x} ${y}) rotate(${turn})`}
        fill="#FFFFFF"
        fillOpacity={0.15}
      />
    ))}
    <Path d="M53 83L66 70" stroke={SKIN} strokeWidth={5} strokeLinecap="round" />
    <Path d="M66 70L70 64" stroke={SKIN} strokeWidth={2.6} strokeLinecap="round" />
    <Path
      d="M41 76L52 85L57 80"
      stroke={DARK_BLUE}
      strokeWidth={7}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    {children}
  </G>
);
