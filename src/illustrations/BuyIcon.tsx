/*
 * Composes a purchase scene from the Tablet and Buyer parts, which come from a neighbouring
 * module. This code adds what is particular to the scene: the ground shadow, the document passed
 * to the tablet, and the face and hair passed to the buyer.
 */
import Svg, { Ellipse, Path, Rect } from 'react-native-svg';
import { Buyer, Tablet } from './buying';

const GREY = '#787880';
const DARK = '#38383A';

/** A woman buys a document that is shown on a big tablet. */
export function BuyIcon() {
  // The view box of 164 is drawn at 166, so a unit is slightly larger than a pixel. The document's
  // end bars are 56 wide against 44 for the sheet, so they stick out by 6 on either side like a
  // scroll. The hair follows the face and partly covers it.
  return (
    <Svg width={166} height={166} viewBox="0 0 164 164" fill="none" aria-hidden>
      <Ellipse cx={82} cy={154} rx={80} ry={7} fill={DARK} />
      <Tablet screen="#1D6BFF">
        <Path d="M84 28H128V90H84Z" fill="#FFFFFF" />
        <Rect x={78} y={22} width={56} height={8} rx={4} fill="#FFFFFF" />
        <Rect x={78} y={88} width={56} height={8} rx={4} fill="#FFFFFF" />
        <Path d="M84 30H128M84 88H128" stroke="#B0C9DF" strokeWidth={1.6} />
        <Rect x={90} y={36} width={14} height={14} rx={1.5} fill={GREY} fillOpacity={0.4} />
        <Path
          d="M108 38H122M108 43.500H122M108 49H117M90 62H122M90 67.500H114M90 80H108"
          stroke={GREY}
          strokeOpacity={0.3}
          strokeWidth={2.4}
        />
        <Path d="M90 56H122M90 74H122" stroke="#1D6BFF" strokeWidth={0.9} />
        <Path
          d="M86 130H126M90 134.500H122M96 139H116"
          stroke="#FFFFFF"
          strokeWidth={2.2}
          strokeLinecap="round"
        />
      </Tablet>
      <Buyer trousers={DARK}>
        <Path d="M36 51C42 50 44 54 43.500 58L44.500 61L42.500 62C42 65.500 39 67 35 66Z" fill="#EFA573" />
        <Path
          d="M26 58C25 48 36 43 42 49C43 52 40 54 39.500 57C39 62 41 68 37 73C33 76 26 75 25 71C26 67 26.500 63 26 58Z"
          fill="#7A4A2B"
        />
      </Buyer>
    </Svg>
  );
}

export default BuyIcon;
