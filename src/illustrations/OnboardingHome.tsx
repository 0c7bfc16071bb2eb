/*
 * Draws a fixed 160 by 160 picture without props or theme colours. SVG paints in document order,
 * so the screen covers the phone's body, the cards cover the screen, and the heart on its disc
 * covers the right end of the middle card.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/**
 * The y is a card's top edge and also its React key, so it must stay unique. Cards are 24 high and
 * 30 apart, which leaves gaps of 6; the last ends at 128, above the screen's lower edge at 141.
 */
const cards = [
  { y: 44, picture: '#F7AD1E' },
  { y: 74, picture: '#8CC04A' },
  { y: 104, picture: '#FF7B28' },
];

/** The first picture of the home screen's tour: a phone with adverts, one of them highlighted. */
export function Onboarding_Home() {
  return (
    <Svg width={160} height={160} viewBox="0 0 160 160" fill="none" aria-hidden>
      <Circle cx={80} cy={80} r={76} fill="#3B75FF" fillOpacity={0.12} />
      <Rect x={44} y={14} width={72} height={132} rx={13} fill="#3B75FF" />
      <Rect x={49} y={19} width={62} height={122} rx={9} fill="#FFFFFF" />
      <Rect x={55} y={27} width={50} height={10} rx={5} fill="#DDE6FB" />
      {cards.map(({ y, picture }) => (
        <G key={y}>
          <Rect x={55} y={y} width={50} height={24} rx={5} fill="#EEF2FB" />
          <Rect x={55} y={y} width={20} height={24} rx={5} fill={picture} />
          <Rect x={80} y={y + 6} width={20} height={4} rx={2} fill="#9DB4E8" />
          <Rect x={80} y={y + 14} width={13} height={4} rx={2} fill="#C4D2F3" />
        </G>
      ))}
      <Circle cx={118} cy={86} r={17} fill="#FFFFFF" />
      <Path
        d="M118 95C109 89 107.500 84.500 109.500 81.500C111.800 78.200 116 79 118 82.300C120 79 124.200 78.200 126.500 81.500C128.500 84.500 127 89 118 95Z"
        fill="#FF5942"
      />
    </Svg>
  );
}
