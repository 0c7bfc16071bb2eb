import type { ViewStyle } from 'react-native';

/** It takes no room from the blocks that it stands between. */
export const pinnedBar = (height: number) =>
  ({ position: 'sticky', top: `calc(100% - ${height}px)`, marginBottom: -height }) as unknown as ViewStyle;
