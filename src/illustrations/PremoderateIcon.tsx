/*
 * Draws a decorative scene of 283 by 203 units, from the backdrop forwards to the figure and his
 * laptop. The caller's props are spread last on the Svg, so they can replace any default,
 * including the size and aria-hidden. With another width or height the view box keeps the
 * proportions.
 */
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

const BLUE = '#006BB8';
/**
 * Also the outline of the white laptop, which ties it to the shirt. The sleeve has a darker tint
 * of its own, so the arm stands out from the body.
 */
const SHIRT = '#9BB9D7';
const SKIN = '#EBB08E';
const DARK = '#132529';
/**
 * Leaf rotates around its own origin and is moved afterwards, so the foot of the stem stays at x,
 * y whatever the turn. With x 30, y 150 and turn -24, the tip at (0, -27) lands near (19, 125),
 * leaning left.
 */
const GREEN = '#73B222';

/** From its stem on the origin upwards. */
const Leaf = ({ x, y, turn }: { x: number; y: number; turn: number }) => (
  <G transform={`translate(${x} ${y}) rotate(${turn})`}>
    <Path d="M0 0C-9 -8 -8 -20 0 -27C8 -20 9 -8 0 0Z" fill={GREEN} fillOpacity={0.5} />
    <Path d="M0 3V-20" stroke={GREEN} strokeWidth={1} />
  </G>
);

/** A young man types on top of an hourglass until the check is done. */
export default function PremoderateIcon(props: SvgProps) {
  // Order matters here: the two bars come after the glass and hide its edges at y 102 and 182, and
  // the man comes after the upper bar because his legs hang down across it.
  return (
    <Svg width="283px" height="203px" viewBox="0 0 283 203" fill="none" aria-hidden {...props}>
      <Path
        d="M38 150C4 142 6 102 36 94C30 58 74 34 106 50C124 14 186 12 202 50C238 40 268 70 254 102C278 114 268 150 240 152Z"
        fill={GREEN}
        fillOpacity={0.15}
      />
      <Path
        d="M22 112H74M52 78H92M196 72H244M206 120H262M60 134H96"
        stroke="#FFFFFF"
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Leaf x={30} y={150} turn={-24} />
      <Leaf x={254} y={150} turn={28} />
      <Ellipse cx={141} cy={192} rx={104} ry={8} fill="#E0E0E0" fillOpacity={0.85} />

      <Path
        d="M110 102H172C172 124 154 130 147 142C154 154 172 160 172 182H110C110 160 128 154 135 142C128 130 110 124 110 102Z"
        fill={BLUE}
        fillOpacity={0.2}
      />
      <Path d="M119 116H163C158 126 148 131 141 141C134 131 124 126 119 116Z" fill={BLUE} fillOpacity={0.5} />
      <Path d="M141 138V170" stroke={BLUE} strokeWidth={2} strokeDasharray="3 2" />
      <Path d="M116 182C120 170 134 166 141 162C148 166 162 170 166 182Z" fill={BLUE} fillOpacity={0.5} />
      <Rect x={100} y={94} width={82} height={10} rx={5} fill={BLUE} />
      <Rect x={100} y={180} width={82} height={10} rx={5} fill={BLUE} />

      <Path
        d="M128 80C146 76 168 78 174 88L180 122L188 126V130H172L164 98L132 96C124 94 122 84 128 80Z"
        fill={DARK}
      />
      <Path d="M126 46C132 38 146 38 151 46L154 84H124Z" fill={SHIRT} />
      <Path d="M141 42L144 46L146 66L142 70L139 66L140 46Z" fill={DARK} />
      <Path d="M134 32H145V42L140 45L134 42Z" fill={SKIN} />
      <Circle cx={141} cy={25} r={10} fill={SKIN} />
      <Path d="M130 26C126 12 140 8 149 13C154 15 152 20 148 20C142 20 138 20 136 26L134 30Z" fill={DARK} />
      <Path
        d="M131 50L139 70L158 73"
        stroke="#86A6C7"
        strokeWidth={8}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Circle cx={162} cy={73} r={4} fill={SKIN} />
      <Path d="M152 78H178L188 54H190L181 81H152Z" fill="#FFFFFF" stroke={SHIRT} strokeWidth={1.2} />
    </Svg>
  );
}
