import 'react-native';

declare module 'react-native' {
  interface TouchableOpacityProps {
    /** Without effect on phones: this component passes on `accessibilityRole` only. */
    role?: never;
  }

  interface AccessibilityProps {
    /** Only browsers' screen readers support it. */
    'aria-required'?: boolean;
  }

  interface ScrollView {
    /** The scrolled content. All platforms have it, only the library's types lack it. */
    getInnerViewRef(): View | null;
  }
}
