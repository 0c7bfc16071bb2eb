import 'react-native';

declare module 'react-native' {
  interface TouchableOpacityProps {
    /** Phones never hear of it: this component passes on `accessibilityRole` only. */
    role?: never;
  }
}
