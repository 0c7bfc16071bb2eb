/*
 * Draws the two card brand marks as vectors on a shared 36 by 24 plate, so they line up in a row
 * of cards. Only the Visa mark reads the theme, because its dark blue letters need a lighter
 * colour and a stronger plate in dark mode.
 */
import { useContext } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';
import { UserPreferenciesContext } from '@/state/contexts';

const Plate = ({ opacity = 0.08 }: { opacity?: number }) => (
  <Rect width={36} height={24} rx={4} fill="#747480" fillOpacity={opacity} />
);

const letters =
  'M10.300 8.200L7.900 15.800H5.800L4.600 9.900Q4.500 9.500 4.100 9.300Q3.600 9 3 8.900L3.050 8.200H6.100Q6.700 8.200 6.800 8.800L7.400 12.900L8.500 8.200ZM11.600 8.200H13.600L12.200 15.800H10.200ZM20.400 8.400L20.100 10.100Q19.300 9.700 18.400 9.700Q17.400 9.700 17.400 10.300Q17.400 10.700 18.500 11.200Q20 11.900 20 13.200Q19.900 16 16.500 16Q15.200 16 14.200 15.600L14.500 13.900Q15.500 14.400 16.600 14.400Q17.800 14.400 17.800 13.700Q17.800 13.200 16.800 12.700Q15.300 11.900 15.300 10.700Q15.400 8 18.500 8Q19.600 8 20.400 8.400ZM26.600 15.800L26.400 14.800H23.800L23.400 15.800H21.200L24.300 8.900Q24.600 8.200 25.300 8.200H27L28.500 15.800ZM24.400 13.200H26.100L25.600 10.400Z';

export function VisaIcon() {
  const { isDarkMode } = useContext(UserPreferenciesContext);

  return (
    <Svg width={36} height={24} viewBox="0 0 36 24" aria-label="Visa">
      <Plate opacity={isDarkMode ? 0.18 : 0.08} />
      <Path d={letters} transform="translate(2.250 0)" fill={isDarkMode ? '#FFFFFF' : '#1A1F71'} />
    </Svg>
  );
}

/**
 * The order of the circles matters. The white one lies under the translucent orange one, so the
 * plate doesn't tint it. Red is drawn between them and shows through only where the circles
 * overlap, from x = 16 to x = 20.
 */
export const MastercardIcon = () => (
  <Svg width={36} height={24} viewBox="0 0 36 24" aria-label="Mastercard">
    <Plate />
    <Circle cx={23} cy={12} r={7} fill="#FFFFFF" />
    <Circle cx={13} cy={12} r={7} fill="#EB001B" />
    <Circle cx={23} cy={12} r={7} fill="#F79E1B" opacity={0.846837} />
  </Svg>
);
