/*
 * Draws a fixed 164 by 164 scene: a cloud, a badge with a check mark inside a ring of rays,
 * confetti, and two figures on a common shadow. The rays and the confetti come from lists, each
 * item being one small shape around the origin that is turned and then moved into place. The
 * figures are painted last, in plain groups without a transform, so their numbers are positions in
 * the whole picture.
 */
import Svg, { Circle, Ellipse, G, Path } from 'react-native-svg';

const GREEN = '#73B222';
/**
 * Colours the confetti that leans left and the trousers of the right-hand figure.
 */
const DARK_GREEN = '#507C17';
const BLUE = '#006BB8';
const SKIN = '#EBB08E';
const DARK = '#132529';

/**
 * Painted twice, white at 0.1 and then green at 0.15, so both layers must share this one outline.
 */
const cloud =
  'M34 118C10 116 6 84 30 76C28 52 56 40 74 52C88 28 126 36 126 64C154 66 158 108 130 116C104 124 60 122 34 118Z';
/**
 * Angles 0, 30 and so on up to 330. Going on to 360 would lay a second translucent ray over the
 * first and darken it. Each ray runs from 25 to 36 units from the centre, which leaves a gap of 5
 * around the badge of radius 20.
 */
const rays = Array.from({ length: 12 }, (_, index) => index * 30);
/**
 * The x is the React key and must be unique. The sign of turn also picks the colour: 20 gives the
 * light green, -30 the dark one, and 0 would count as dark.
 */
const confetti = [
  { x: 40, y: 30, turn: 20 },
  { x: 62, y: 18, turn: -30 },
  { x: 104, y: 20, turn: 50 },
  { x: 128, y: 34, turn: -15 },
  { x: 84, y: 30, turn: 70 },
];

/** Two people are glad about a check mark. */
export function SuccessPreviewIcon() {
  // Within each figure the sleeves are wider strokes laid over the upper part of the bare arms,
  // and the body follows to cover the shoulder ends. Hair comes after the head for the same
  // reason.
  return (
    <Svg width={164} height={164} viewBox="0 0 164 164" fill="none" aria-hidden>
      <Path d={cloud} fill="#FFFFFF" fillOpacity={0.1} />
      <Path d={cloud} fill={GREEN} fillOpacity={0.15} />
      {rays.map((turn) => (
        <Path
          key={turn}
          d="M-3 -25L-5.500 -36H5.500L3 -25Z"
          transform={`translate(82 83) rotate(${turn})`}
          fill={GREEN}
          fillOpacity={0.2}
        />
      ))}
      <Circle cx={82} cy={83} r={20} fill={GREEN} />
      <Path
        d="M73 84L80 91L92 76"
        stroke="#FFFFFF"
        strokeWidth={4.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      {confetti.map(({ x, y, turn }) => (
        <Path
          key={x}
          d="M-3 -1.500H3V1.500H-3Z"
          transform={`translate(${x} ${y}) rotate(${turn})`}
          fill={turn > 0 ? GREEN : DARK_GREEN}
        />
      ))}
      <Path
        d="M52 34L53.500 38.500L58 40L53.500 41.500L52 46L50.500 41.500L46 40L50.500 38.500ZM116 20L117 23L120 24L117 25L116 28L115 25L112 24L115 23Z"
        fill={GREEN}
      />
      <Ellipse cx={82} cy={152} rx={70} ry={6} fill="#E0E0E0" fillOpacity={0.85} />

      <G>
        <Path d="M20 147H28V152H17C17 149 18 148 20 147ZM34 147H41C44 148 45 150 45 152H34Z" fill={BLUE} />
        <Path
          d="M21 108H41C43 122 41 136 40 148H33.500L31 120L27.500 148H20.500C20 134 18 120 21 108Z"
          fill={DARK}
        />
        <Path
          d="M23 82L12 70L15 56M40 83L52 74L57 62"
          stroke={SKIN}
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path d="M24 83L14.500 72M39 84L50.500 76" stroke="#86A6C7" strokeWidth={7.5} strokeLinecap="round" />
        <Path d="M28 68H35V80H28Z" fill={SKIN} />
        <Path d="M22 79C27 75.500 36 75.500 41 79C43 90 40 98 42 111H20C22 98 19 90 22 79Z" fill="#9BB9D7" />
        <Circle cx={33} cy={62} r={8} fill={SKIN} />
        <Path
          d="M24 76C22 66 22 52 33 52C39 52 42 55 41 58C36 58 33 60 33 65C33 72 31 77 24 76Z"
          fill={DARK}
        />
      </G>

      <G>
        <Path
          d="M119 147H126V152H115C115 149 117 148 119 147ZM133 147H141C143 148 144 150 144 152H133Z"
          fill={DARK}
        />
        <Path
          d="M120 106H142C144 122 142 136 141 148H134L131 120L127 148H120C119 134 118 120 120 106Z"
          fill={DARK_GREEN}
        />
        <Path
          d="M122 80L110 70L106 58M141 80L151 68L148 54"
          stroke={SKIN}
          strokeWidth={5}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
        <Path
          d="M123 81L111.500 71.500M140 81L149.500 70"
          stroke="#24424A"
          strokeWidth={8}
          strokeLinecap="round"
        />
        <Path d="M127 64H135V77H127Z" fill={SKIN} />
        <Path d="M120 77C126 73 136 73 142 77C145 88 142 96 143 109H119C120 96 117 88 120 77Z" fill={DARK} />
        <Circle cx={130} cy={62} r={8.5} fill={SKIN} />
        <Path
          d="M123 58C124 50 139 50 140 59C140 63 139 66 137 68C137 63 135 60 132 59C129 58 126 59 123 58Z"
          fill={DARK}
        />
      </G>
    </Svg>
  );
}
