/*
 * Draws a browser window with a sad page in it and a person standing in front with raised arms.
 * The colours are fixed, so the picture looks the same in any theme. Shapes are painted from back
 * to front: blob, shadow, window, page, lettering and then the person, who therefore covers the
 * window's right edge.
 */
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg';

/**
 * Shared by the page, the lettering, the belt and the hair band, so changing it recolours both the
 * window and the person.
 */
const RED = '#FF452E';
/**
 * Used for the shoes, the sleeves and the top; the sleeves blend into the top because they share
 * it.
 */
const DARK_RED = '#961000';
const DARK = '#263238';
const SKIN = '#EBB08E';

/** An empty window and a surprised woman. */
export function BuyErrorIcon() {
  return (
    <Svg width={166} height={166} viewBox="0 0 166 166" fill="none" aria-hidden>
      <Path
        d="M16 112C-4 80 12 34 50 30C76 4 130 12 140 44C168 60 164 112 138 124C108 148 40 146 16 112Z"
        fill="#FF5942"
        fillOpacity={0.08}
      />
      <Ellipse cx={86} cy={155} rx={72} ry={6} fill="#787880" fillOpacity={0.2} />
      <Rect x={10} y={24} width={122} height={104} rx={6} fill="#FFB3A8" />
      <Path d="M16 24H126A6 6 0 0 1 132 30V40H10V30A6 6 0 0 1 16 24Z" fill="#EF4926" />
      <Circle cx={18} cy={32} r={2.2} fill="#FFE3DF" />
      <Circle cx={25} cy={32} r={2.2} fill="#FFE3DF" />
      <Circle cx={32} cy={32} r={2.2} fill="#FFE3DF" />
      <Rect x={15} y={45} width={112} height={78} rx={2} fill="#FFFFFF" />

      <Path d="M50 52H68L78 62V94H50ZM68 52V62H78" stroke={RED} strokeWidth={2.4} strokeLinejoin="round" />
      <Path d="M58 86C61 80.500 67 80.500 70 86" stroke={RED} strokeWidth={2.2} strokeLinecap="round" />
      <Circle cx={59} cy={73} r={1.9} fill={RED} />
      <Circle cx={69} cy={73} r={1.9} fill={RED} />
      <Path
        d="M31 114V103L38 114V103M42 108.500A3.700 5.500 0 1 1 49.400 108.500A3.700 5.500 0 1 1 42 108.500ZM58 103V114H60C67 114 67 103 60 103ZM69 114L73 103L77 114M70.500 110.500H75.500M78 103H87M82.500 103V114M88 114L92 103L96 114M89.500 110.500H94.500"
        stroke={RED}
        strokeWidth={2.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />

      <Path
        d="M113 150H121V155H110C110 152 111 151 113 150ZM129 150H137C139 151 140 152 140 155H129Z"
        fill={DARK_RED}
      />
      <Path
        d="M113 106H137C140 122 138 136 137 151H129L125.500 120L121 151H112.500C112 136 110 120 113 106Z"
        fill="#38383A"
      />
      <Path
        d="M115 80L104 66L108 50M135 80L147 66L142 50"
        stroke={SKIN}
        strokeWidth={5.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M116 80L106.500 68M134 80L144.500 68"
        stroke={DARK_RED}
        strokeWidth={8}
        strokeLinecap="round"
      />
      <Path d="M121 66H129V78H121Z" fill={SKIN} />
      <Path
        d="M114 77C120 73 130 73 136 77C139 86 135 94 137 108H113C115 94 111 86 114 77Z"
        fill={DARK_RED}
      />
      <Path d="M113.500 102H136.500L137 108H113Z" fill={RED} />
      <Circle cx={125} cy={59} r={10.5} fill={DARK} />
      <Circle cx={125} cy={46} r={6} fill={DARK} />
      <Path
        d="M117.500 51.500C122 48.500 128 48.500 132.500 51.500"
        stroke={RED}
        strokeWidth={2.6}
        strokeLinecap="round"
      />
    </Svg>
  );
}

export default BuyErrorIcon;
