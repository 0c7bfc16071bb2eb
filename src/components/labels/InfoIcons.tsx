/*
 * Two fixed-colour icons, each a single path whose even-odd fill makes the inner outline a hole
 * and fills the mark inside it again.
 */
import Svg, { Path } from 'react-native-svg';

/**
 * The bar ends at y 12 and the dot starts at 13.6, which forms an exclamation mark.
 */
export function WarningIcon() {
  return (
    <Svg width={22} height={20} viewBox="0 0 22 20">
      <Path
        fill="#FF5942"
        fillRule="evenodd"
        d="M8.4 1.5a3 3 0 0 1 5.2 0l7.7 13.4A3 3 0 0 1 18.7 19.4H3.3A3 3 0 0 1 .7 14.9Zm1.73 1L2.43 15.9a1 1 0 0 0 .87 1.5h15.4a1 1 0 0 0 .87-1.5L11.87 2.5a1 1 0 0 0-1.74 0ZM11 6a1 1 0 0 1 1 1v4a1 1 0 1 1-2 0V7a1 1 0 0 1 1-1Zm0 7.6a1.2 1.2 0 1 1 0 2.4 1.2 1.2 0 0 1 0-2.4Z"
      />
    </Svg>
  );
}

/**
 * Circles of radius 10 and 8 leave a ring 2 units wide, with the dot above the bar.
 */
export function InfoIcon() {
  return (
    <Svg width={20} height={20} viewBox="0 0 20 20">
      <Path
        fill="#3B75FF"
        fillRule="evenodd"
        d="M10 0a10 10 0 1 1 0 20 10 10 0 0 1 0-20Zm0 2a8 8 0 1 0 0 16 8 8 0 0 0 0-16Zm0 2.8a1.2 1.2 0 1 1 0 2.4 1.2 1.2 0 0 1 0-2.4ZM10 8.4a1 1 0 0 1 1 1V14a1 1 0 1 1-2 0V9.4a1 1 0 0 1 1-1Z"
      />
    </Svg>
  );
}
