import type { TextProps } from 'react-native';

/** Props for a text that reports its number of lines. */
export const reportTextLines = (onLines: (count: number) => void): TextProps => ({
  onTextLayout: ({ nativeEvent }) => onLines(nativeEvent.lines.length),
});
