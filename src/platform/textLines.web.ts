import type { LayoutChangeEvent, TextProps } from 'react-native';

// Browsers report a text's height, not its number of lines.
export const reportTextLines = (onLines: (count: number) => void): TextProps => ({
  onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
    const { layout, target } = nativeEvent as typeof nativeEvent & { target: unknown };
    const lineHeight = Number.parseFloat(getComputedStyle(target as Element).lineHeight);
    onLines(Math.round(layout.height / lineHeight) || 0);
  },
});
