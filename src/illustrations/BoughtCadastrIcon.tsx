/*
 * Draws a clipboard with a signed checklist over a pale blob and a ground shadow. The rows come
 * from a list of heights, while the rest is fixed shapes painted from back to front. The board is
 * tilted by 4 degrees as a group, so the shadow on the ground stays level.
 */
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

const BLUE = '#3B75FF';
const RING = '#007AFF';

/**
 * Each height places one row: 58 gives a ring centred at 50 and text lines at 47.5 and 53. The
 * heights also serve as React keys and must differ. A fifth row at 130 would run into the
 * signature.
 */
const rows = [58, 76, 94, 112];

/** A checklist with all but the last line checked. */
export function BoughtCadastrIcon() {
  // Without a view box, coordinates are taken as plain units, so a smaller width or height would
  // crop the picture instead of scaling it. The test index < 3 leaves the fourth row unchecked and
  // doesn't follow the length of the list. Odd rows get a shorter second line, ending at 90
  // instead of 98.
  return (
    <Svg width={164} height={164} fill="none" aria-hidden>
      <Path
        d="M20 104C2 78 18 40 50 36C70 8 118 10 128 38C158 46 164 88 142 108C134 138 50 144 20 104Z"
        fill="#317FFF"
        fillOpacity={0.18}
      />
      <Ellipse cx={82} cy={152} rx={72} ry={7} fill="#38383A" />
      <G transform="rotate(4 82 84)">
        <Rect x={38} y={20} width={90} height={130} rx={8} fill="#000000" opacity={0.2} />
        <Rect x={36} y={18} width={90} height={130} rx={8} fill={BLUE} />
        <Rect x={41} y={24} width={80} height={119} rx={4} fill="#FFFFFF" />
        <Path d="M46 38H118V140H46Z" fill="#000000" opacity={0.2} />
        <Path d="M45 36H117V126L106 138H45Z" fill="#FFFFFF" stroke="#EBEBEB" />
        <Path d="M117 126L106 138C107 133 107 129 105 126C109 127.500 113 127.500 117 126Z" fill="#E0E0E0" />
        <Rect x={60} y={16} width={42} height={12} rx={3} fill="#263238" />
        <Circle cx={81} cy={16} r={6} fill="#263238" />
        <Circle cx={81} cy={15} r={2.2} fill="#FFFFFF" />
        {rows.map((y, index) => (
          <G key={y}>
            <Circle cx={57} cy={y - 8} r={5.5} stroke={RING} strokeWidth={1.8} />
            {index < 3 && (
              <Path
                d={`M54 ${y - 9}L56.500 ${y - 6}L62 ${y - 13}`}
                stroke={RING}
                strokeWidth={2.2}
                strokeLinecap="round"
                strokeLinejoin="round"
              />
            )}
            <Path
              d={`M68 ${y - 10.5}H108M68 ${y - 5}H${index % 2 ? 90 : 98}`}
              stroke="#E0E0E0"
              strokeWidth={3}
              strokeLinecap="round"
            />
          </G>
        ))}
        <Path
          d="M72 126C76 118 79 120 78 125C77 130 82 121 85 122C88 123 86 128 90 125L98 123"
          stroke="#E0E0E0"
          strokeWidth={1.8}
          strokeLinecap="round"
        />
      </G>
    </Svg>
  );
}

export default BoughtCadastrIcon;
