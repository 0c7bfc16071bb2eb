import 'react-native';

declare module 'react-native' {
  interface TouchableOpacityProps {
    /** Phones never hear of it: this component passes on `accessibilityRole` only. */
    role?: never;
  }

  interface AccessibilityProps {
    /** Browsers' screen readers tell that a field has to be filled in; phones' know no such thing. */
    'aria-required'?: boolean;
  }

  interface ScrollView {
    /** What scrolls; it is there on all platforms, and only forgotten in the library's types. */
    getInnerViewRef(): View | null;
  }
}
