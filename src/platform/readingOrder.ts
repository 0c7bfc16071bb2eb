import type { FlatListProps, ViewStyle } from 'react-native';

type OfList = Pick<FlatListProps<unknown>, 'role'>;

/** Phones' screen readers go by what stands above what. */
export const readingOrder = (_rowIds: string[]): OfList => ({});

/** For what a swipe uncovers. */
export const readAfterRow = undefined;

type TabBar = { position: 'top' | 'bottom'; style?: ViewStyle };

/** Where the tab bar is rendered. It is shown at the lower edge either way. */
export const tabBar: TabBar = { position: 'bottom' };
