/*
 * Draws a man at home with a ringing phone and a bubble announcing one notification. The room and
 * the man are separate parts that share the coordinates of the whole picture, with no offsets of
 * their own. The main component stacks them from back to front: room, floor, shadow, man and
 * bubble. All colours are fixed, so the theme doesn't change them.
 */
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

const BLUE = '#407BFF';
const LIGHT_BLUE = '#D1E3FF';
/**
 * Together with the fainter blue it keeps the room in the background, behind the stronger colours
 * of the man and the bubble.
 */
const PALE_BLUE = '#E3EEFF';
const FAINT_BLUE = '#F3F8FF';
const DARK = '#0F264C';
const SKIN = '#FFC3BD';

/**
 * The curtains follow the window because they overlap its sides: the glass spans 12 to 54, the
 * curtains 8 to 58. The pot ends at height 88, where the cabinet begins, so the two move together.
 */
const Room = () => (
  <G>
    <Rect x={12} y={10} width={42} height={50} fill={FAINT_BLUE} />
    <Path d="M33 10V60M12 34H54" stroke={PALE_BLUE} strokeWidth={1.6} />
    <Path d="M8 7H20C20 30 16 48 8 62ZM58 7H46C46 30 50 48 58 62Z" fill={PALE_BLUE} />
    <Path d="M5 7H61" stroke={LIGHT_BLUE} strokeWidth={1.6} strokeLinecap="round" />
    <Rect x={130} y={14} width={22} height={18} fill={FAINT_BLUE} stroke={PALE_BLUE} strokeWidth={1.6} />
    <Path d="M133 29L139 21L143 25L146 22L150 29Z" fill={PALE_BLUE} />
    <Rect x={126} y={88} width={30} height={24} fill={FAINT_BLUE} stroke={PALE_BLUE} strokeWidth={1.2} />
    <Path d="M126 100H156M139 94H143M139 106H143" stroke={PALE_BLUE} strokeWidth={1.6} />
    <Path d="M136 80H146L144.500 88H137.500Z" fill={LIGHT_BLUE} />
    <Path
      d="M141 80C134 76 132 68 133 62C139 66 141 72 141 80C141 70 144 62 150 60C150 68 148 76 141 80Z"
      fill={PALE_BLUE}
    />
    <Path
      d="M10 84C10 78 16 78 18 78H52C58 78 60 80 60 84V92H64V110H6V92H10Z"
      fill={FAINT_BLUE}
      stroke={PALE_BLUE}
      strokeWidth={1.2}
    />
    <Path d="M10 96H60M35 80V96" stroke={PALE_BLUE} strokeWidth={1.2} />
  </G>
);

/**
 * The order gives depth. The left forearm comes before the shirt, while the right arm follows it
 * and has a darker sleeve, so that it stands out against the chest. The phone is painted after the
 * hand and hides its end at (92, 56). It is tilted 12 degrees about a point near its own middle,
 * which has to move along with it.
 */
const Man = () => (
  <G>
    <Path d="M56 114H66V119H53C53 116 54 115 56 114ZM73 114H80C84 115 86 117 86 119H73Z" fill={DARK} />
    <Path d="M57 76H79C82 90 81 102 80 115H72L68.500 90L65.500 115H57C55 102 54 90 57 76Z" fill="#A9C8FF" />
    <Path d="M60 50L50 63L62 69" stroke={SKIN} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" />
    <Path d="M64 34H72V47H64Z" fill={SKIN} />
    <Path d="M57 46C63 42.500 73 42.500 79 46C81 56 79 66 80 79H56C57 66 55 56 57 46Z" fill={BLUE} />
    <Path d="M60 49L54 57" stroke={BLUE} strokeWidth={9} strokeLinecap="round" />
    <Path d="M77 50L83 64L92 56" stroke={SKIN} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" />
    <Path d="M76 50L80 58" stroke="#2F66E0" strokeWidth={9} strokeLinecap="round" />
    <Path d="M62 26C64 20 74 20 76 26L78 31L76 32C76 37 73 39 69 38.500C64 38 61 32 62 26Z" fill={SKIN} />
    <Path d="M59 26C58 15 70 13 78 18C79 22 76 24 71 24C69 27 68 31 65 34C61 33 59 30 59 26Z" fill={DARK} />
    <Rect x={90} y={44} width={8} height={15} rx={1.8} fill={DARK} transform="rotate(12 94 51)" />
    <Path
      d="M87 43C85 46 85 49 86 52M102 49C103 52 102 56 100 59"
      stroke={BLUE}
      strokeWidth={1.4}
      strokeLinecap="round"
    />
  </G>
);

/** A phone that rings: one more notification. */
export default function LimitImage() {
  // The floor runs from -10 to 171, past both sides of the view box, so its ends are never seen.
  // The bell and the figure 1 are paths, not text, so the number can't follow a real count. The
  // red badge comes after the bubble to cover its corner.
  return (
    <Svg width={161} height={127} viewBox="0 0 161 127" fill="none" aria-hidden>
      <Room />
      <Path d="M-10 112H171" stroke={LIGHT_BLUE} />
      <Ellipse cx={80} cy={120} rx={62} ry={4.5} fill={FAINT_BLUE} />
      <Man />
      <Path
        d="M104 8H124A7 7 0 0 1 131 15V33A7 7 0 0 1 124 40H110L101 47L102.500 40A7 7 0 0 1 97 33V15A7 7 0 0 1 104 8Z"
        fill={BLUE}
      />
      <Path
        d="M114 14C108.500 14 107.500 18.500 107.500 22.500C107.500 26 106 27.500 104.500 29.500H123.500C122 27.500 120.500 26 120.500 22.500C120.500 18.500 119.500 14 114 14ZM111 31.500A3 3 0 0 0 117 31.500Z"
        fill="#FFFFFF"
      />
      <Circle cx={129} cy={10} r={6.5} fill="#FF5652" />
      <Path
        d="M127.200 8.500L129.600 6.800V13.500"
        stroke="#FFFFFF"
        strokeWidth={1.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
