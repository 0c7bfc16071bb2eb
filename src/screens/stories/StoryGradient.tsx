/*
 * Covers its parent without catching touches: dark at both ends, fully clear between about 14% and
 * 39% of the height.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';

const shade = 'rgba(0, 0, 0, 0.7)';
const clear = 'rgba(0, 0, 0, 0)';

/** Darkens the picture behind white text. */
export const StoryGradient = () => (
  <LinearGradient
    pointerEvents="none"
    colors={[shade, clear, clear, shade]}
    locations={[0, 0.1388, 0.3888, 1]}
    style={StyleSheet.absoluteFill}
  />
);
