/*
 * Draws a robot's head in a speech bubble with fixed colours. The size is a percentage, so the
 * parent must have a size of its own; in one of 300 by 200 the square picture is scaled to 200 and
 * centred.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/**
 * Fills the bubble and also draws the mouth, which thus looks cut through the white face.
 */
const VIOLET = '#7B66E3';
const DARK = '#5A46BD';
const PALE = '#E7E2FB';

/** A robot in a speech bubble, as large as its parent. */
export const ChatBot = () => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240" fill="none" aria-hidden>
    <Path
      d="M52 24H188C210 24 224 38 224 60V150C224 172 210 186 188 186H126L84 222V186H52C30 186 16 172 16 150V60C16 38 30 24 52 24Z"
      fill={VIOLET}
    />
    <Path d="M120 62V48" stroke={PALE} strokeWidth={6} strokeLinecap="round" />
    <Circle cx={120} cy={44} r={8} fill={PALE} />
    <Rect x={50} y={88} width={14} height={34} rx={7} fill={DARK} />
    <Rect x={176} y={88} width={14} height={34} rx={7} fill={DARK} />
    <Rect x={62} y={62} width={116} height={88} rx={26} fill="#FFFFFF" />
    <Rect x={76} y={78} width={88} height={42} rx={18} fill={DARK} />
    <Circle cx={100} cy={99} r={8} fill="#FFFFFF" />
    <Circle cx={140} cy={99} r={8} fill="#FFFFFF" />
    <Path d="M104 133C112 140 128 140 136 133" stroke={VIOLET} strokeWidth={6} strokeLinecap="round" />
  </Svg>
);
