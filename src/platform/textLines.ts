import type { TextProps } from 'react-native';

/** Props for a text that reports how many lines it was laid out in. */
export const reportTextLines = (onLines: (count: number) => void): TextProps => ({
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.length),
});
