/*
 * Draws three pictures for the steps of deleting an account: the offer, the confirmation and the
 * accepted request. The first two start from the same account card and paint a badge over its
 * lower right corner; the third builds an envelope instead. Colours come from the theme, so the
 * components must be rendered below a theme provider. The pictures are hidden from screen readers,
 * so the text around them has to carry the meaning.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { useTheme } from 'styled-components/native';

/**
 * Stays white in any theme, since it is drawn on the red and green badges.
 */
const WHITE = '#FFFFFF';

/** An account, as a card with three lines. */
function Profile({ children }: { children?: ReactNode }) {
  const { colors } = useTheme();

  // Later shapes cover earlier ones: the panel sits 8 units inside the blue card, which ends at x
  // 94 and y 102.
  return (
    <G>
      <Rect x={10} y={10} width={84} height={92} rx={12} fill={colors.blue3} />
      <Rect x={18} y={18} width={68} height={76} rx={8} fill={colors.background3} />
      <Circle cx={52} cy={40} r={14} fill={colors.blue3} />
      <Circle cx={52} cy={36.5} r={5} fill={colors.blue} />
      <Path
        d="M42.500 48.500C43.500 43 60.500 43 61.500 48.500A14 14 0 0 1 42.500 48.500Z"
        fill={colors.blue}
      />
      <Path
        d="M30 64H74M36 74H68M42 84H62"
        stroke={colors.labelColor4}
        strokeWidth={4}
        strokeLinecap="round"
      />
      {children}
    </G>
  );
}

/** The account, and a bin beside it. */
export function DeletionOffered() {
  const { colors } = useTheme();

  // The outline in the page's colour makes the bin look cut out of the card. With it the badge
  // reaches 88 + 21 + 2 = 111, just inside the 112 units of the view box.
  return (
    <Svg width={112} height={112} viewBox="0 0 112 112" fill="none" aria-hidden>
      <Profile />
      <Circle cx={88} cy={88} r={21} fill={colors.red} stroke={colors.pageBackground} strokeWidth={4} />
      <Path
        d="M78 81H98M84.500 81V77.500H91.500V81M81 81L82.300 98H93.700L95 81M86 86V93.500M90 86V93.500"
        stroke={WHITE}
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}

/** The account dissolves into pieces. */
export function DeletionConfirmed() {
  const { colors } = useTheme();
  // The pieces start at x 98, to the right of the card's edge at 94. Their y also serves as the
  // React key, so no two pieces may share one.
  const pieces = [
    { x: 98, y: 16, size: 9, color: colors.blue3 },
    { x: 111, y: 28, size: 7, color: colors.blue },
    { x: 99, y: 36, size: 6, color: colors.labelColor4 },
    { x: 113, y: 46, size: 5, color: colors.blue3 },
    { x: 102, y: 54, size: 8, color: colors.blue3 },
  ];

  // The view box is 14 units wider than that of the offer to make room for the pieces, which reach
  // x 118.
  return (
    <Svg width={126} height={112} viewBox="0 0 126 112" fill="none" aria-hidden>
      <Profile />
      {pieces.map(({ x, y, size, color }) => (
        <Rect key={y} x={x} y={y} width={size} height={size} rx={1.6} fill={color} />
      ))}
      <Path
        d="M83.500 70.500C85.500 67 90.500 67 92.500 70.500L109 99C111 102.500 108.500 106 104.500 106H71.500C67.500 106 65 102.500 67 99Z"
        fill={colors.red}
        stroke={colors.pageBackground}
        strokeWidth={4}
        strokeLinejoin="round"
      />
      <Path d="M88 80V91" stroke={WHITE} strokeWidth={3.4} strokeLinecap="round" />
      <Circle cx={88} cy={97.5} r={2.1} fill={WHITE} />
    </Svg>
  );
}

/** The request was received and is pending. */
export function DeletionRequested() {
  const { colors } = useTheme();

  // The order makes the envelope: its back, then the letter, then the front, which hides the
  // letter's lower end.
  return (
    <Svg width={122} height={112} viewBox="0 0 122 112" fill="none" aria-hidden>
      <Rect x={8} y={24} width={94} height={68} rx={12} fill={colors.blue3} />
      <Path d="M20 12H90A6 6 0 0 1 96 18V62L55 86L14 62V18A6 6 0 0 1 20 12Z" fill={colors.background3} />
      <Path
        d="M28 28H82M28 39H82M28 50H60"
        stroke={colors.labelColor4}
        strokeWidth={4}
        strokeLinecap="round"
      />
      <Path
        d="M8 50L51 76C53.500 77.500 56.500 77.500 59 76L102 50V88A10 10 0 0 1 92 98H18A10 10 0 0 1 8 88Z"
        fill={colors.blue}
      />
      <Circle cx={97} cy={87} r={20} fill={colors.green} stroke={colors.pageBackground} strokeWidth={4} />
      <Path
        d="M88 87.500L94.500 94L106.500 81"
        stroke={WHITE}
        strokeWidth={3.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
