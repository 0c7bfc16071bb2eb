import type { Metrics } from 'react-native-safe-area-context';

/** Without initial values the first render would be empty. The insets of a phone's notch follow later. */
export const initialMetrics: Metrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: innerWidth, height: innerHeight },
};
