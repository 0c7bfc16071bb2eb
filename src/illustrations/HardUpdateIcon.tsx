/*
 * Draws the scene for a required update: two workers bring a plug and a socket together under
 * speech bubbles and gears. One worker is drawn once and placed twice, the second time mirrored,
 * and one gear shape serves three sizes. Shapes are painted in order, so the workers' hands lie
 * over the plug and the socket.
 */
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

/**
 * Mostly an outline colour. A worker's arm is drawn twice along the same line, 6 wide in this blue
 * and then 3.4 in white, which leaves a blue edge of 1.3 on both sides.
 */
const BLUE = '#3B75FF';
const DARK = '#0046ED';
const SHADE = '#B3D5FF';

/** Stands on the origin and reaches out to the right. */
const Worker = ({ x, isMirrored }: { x: number; isMirrored?: boolean }) => (
  <G transform={`translate(${x} 130)${isMirrored ? ' scale(-1 1)' : ''}`}>
    <Path d="M-7 -25H6L9 -3H3L-1 -17L-4 -3H-10Z" fill={DARK} />
    <Path d="M-11 -4H-3V0H-11ZM2 -4H10Q13 -3 13 0H2Z" fill={BLUE} />
    <Path d="M-8 -44Q0 -49 7 -44L8 -24H-8Z" fill="#FFFFFF" stroke={BLUE} strokeWidth={1.4} />
    <Path d="M-8 -44Q-5 -46 -3 -46L-2 -24H-8Z" fill={SHADE} />
    <Circle cx={1} cy={-53} r={5.5} fill="#FFFFFF" stroke={BLUE} strokeWidth={1.4} />
    <Path d="M-6 -54A7 7 0 0 1 8 -54H11V-52H-6Z" fill={BLUE} />
    <Path
      d="M-1 -40L7 -31L20 -34"
      fill="none"
      stroke={BLUE}
      strokeWidth={6}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path
      d="M-1 -40L7 -31L20 -34"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={3.4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </G>
);

/**
 * The teeth are the dashes of a thick circle. Dash and gap are both an eighth of radius times pi,
 * so the circumference holds exactly 16 of them: 8 teeth at any radius. For radius 10 the stroke
 * is 5.5 wide and the teeth reach 12.75, while the white disc of radius 8 hides their inner ends.
 */
const Gear = ({ x, y, radius }: { x: number; y: number; radius: number }) => (
  <G>
    <Circle
      cx={x}
      cy={y}
      r={radius}
      fill="none"
      stroke={BLUE}
      strokeWidth={radius * 0.55}
      strokeDasharray={`${(radius * Math.PI) / 8} ${(radius * Math.PI) / 8}`}
    />
    <Circle cx={x} cy={y} r={radius * 0.8} fill="#FFFFFF" stroke={BLUE} strokeWidth={1.4} />
    <Circle cx={x} cy={y} r={radius * 0.3} fill={SHADE} stroke={BLUE} strokeWidth={1} />
  </G>
);

/** Two workers reconnect a plug and its socket. */
export function HardUpdateIcon(props: SvgProps) {
  // The props come last, so a caller can replace the size or add attributes. The workers stand at
  // height 130, the top of the ground. The left one at 39 reaches to 59, onto the plug, and the
  // mirrored one at 124 reaches back to 104, onto the socket; moving either means moving what it
  // holds. The gears nearly touch without overlapping, so a larger radius needs new centres.
  return (
    <Svg width={160} height={160} viewBox="0 0 160 160" fill="none" {...props}>
      <Rect x={6} y={130} width={148} height={5} rx={2.5} fill={SHADE} />

      <Path d="M11 119H21L19.5 130H12.5Z" fill="#FFFFFF" stroke={BLUE} strokeWidth={1.4} />
      <Path
        d="M16 119Q15 108 9 105Q8 115 16 119Q16 105 21 101Q26 112 16 119"
        fill={SHADE}
        stroke={BLUE}
        strokeWidth={1.2}
      />

      <Path
        d="M59 95C42 96 34 72 0 78M103 95C120 96 126 72 160 78"
        stroke={DARK}
        strokeWidth={3.6}
        fill="none"
      />

      <Rect x={56} y={80} width={20} height={30} rx={5} fill="#FFFFFF" stroke={BLUE} strokeWidth={1.8} />
      <Path d="M58 82H63V108H58Z" fill={SHADE} />
      <Path d="M70 87H76V91H70ZM70 99H76V103H70Z" fill={DARK} />

      <Rect x={92} y={80} width={16} height={30} rx={5} fill={BLUE} stroke={DARK} strokeWidth={1.8} />
      <Path d="M84 87H92V91H84ZM84 99H92V103H84Z" fill="#FFFFFF" stroke={DARK} strokeWidth={1.2} />

      <Path
        d="M80 76V68M75 77L71 71M85 77L89 71M80 113V120M75 112L72 117M85 112L88 117"
        stroke={BLUE}
        strokeWidth={1.8}
        strokeLinecap="round"
      />

      <Worker x={39} />
      <Worker x={124} isMirrored />

      <Path
        d="M24 40H46Q50 40 50 44V54Q50 58 46 58H42L38 64L36 58H24Q20 58 20 54V44Q20 40 24 40Z"
        fill="#FFFFFF"
        stroke={BLUE}
        strokeWidth={1.4}
      />
      <Path d="M26 46H44M26 51H38" stroke={SHADE} strokeWidth={2.4} strokeLinecap="round" />
      <Path
        d="M114 36H136Q140 36 140 40V50Q140 54 136 54H128L124 60L121 54H114Q110 54 110 50V40Q110 36 114 36Z"
        fill={SHADE}
        stroke={BLUE}
        strokeWidth={1.4}
      />
      <Path d="M116 42H134M116 47H128" stroke="#FFFFFF" strokeWidth={2.4} strokeLinecap="round" />

      <Gear x={80} y={48} radius={10} />
      <Gear x={64} y={34} radius={6} />
      <Gear x={97} y={32} radius={7} />
    </Svg>
  );
}
