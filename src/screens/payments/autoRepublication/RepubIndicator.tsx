/*
 * Draws a fixed gauge as SVG: red, yellow and green arcs of two segments each, then a needle on
 * top. Only the needle depends on the dark mode setting from the context.
 */
import { useContext } from 'react';
import Svg, { Path } from 'react-native-svg';
import { UserPreferenciesContext } from '@/state/contexts';

const RED = '#EF4825';
const YELLOW = '#FDBA29';
const GREEN = '#76B12D';

/** A gauge with its needle in the green area. */
export function RepubIndicator() {
  const { isDarkMode } = useContext(UserPreferenciesContext);
  // The needle is drawn as two halves in different tones, light in dark mode and dark otherwise,
  // so that it stands out from the background.
  const [litSide, shadedSide] = isDarkMode ? ['#FFFFFF', '#C7D0D4'] : ['#003C50', '#001428'];

  // The needle turns on the centre 56,56; its tip at 86,86 points to where the last green segment
  // ends.
  return (
    <Svg width={112} height={112} viewBox="0 0 112 112" fill="none" aria-hidden>
      <Path d="M21.400 90.600A49 49 0 0 1 7 56H21A35 35 0 0 0 31.300 80.700Z" fill={RED} />
      <Path d="M7 56A49 49 0 0 1 29 15L36.800 26.700A35 35 0 0 0 21 56Z" fill={RED} />
      <Path d="M31.500 13.600A49 49 0 0 1 56 7V21A35 35 0 0 0 38.500 25.700Z" fill={YELLOW} />
      <Path d="M56 7A49 49 0 0 1 80.500 13.600L73.500 25.700A35 35 0 0 0 56 21Z" fill={YELLOW} />
      <Path d="M83 15A49 49 0 0 1 105 56H91A35 35 0 0 0 75.200 26.700Z" fill={GREEN} />
      <Path d="M105 56A49 49 0 0 1 90.600 90.600L80.700 80.700A35 35 0 0 0 91 56Z" fill={GREEN} />
      <Path d="M50.300 61.700A8 8 0 0 1 61.700 50.300L86 86Z" fill={litSide} />
      <Path d="M50.300 61.700A8 8 0 0 0 56 64L86 86L56 56Z" fill={shadedSide} />
    </Svg>
  );
}
