import type { ViewStyle } from 'react-native';

/** The negative margin keeps the bar from taking space between the blocks. */
export const pinnedBar = (height: number) =>
  ({ position: 'sticky', top: `calc(100% - ${height}px)`, marginBottom: -height }) as unknown as ViewStyle;
