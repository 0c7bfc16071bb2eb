import type { Metrics } from 'react-native-safe-area-context';

/** Without measures nothing is drawn at first. Those of a phone's notch follow from the page itself. */
export const initialMetrics: Metrics = {
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
  frame: { x: 0, y: 0, width: innerWidth, height: innerHeight },
};
