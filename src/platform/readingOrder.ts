import type { FlatListProps, ViewStyle } from 'react-native';

type OfList = Pick<FlatListProps<unknown>, 'role'>;

/** Nothing to do on phones: their screen readers read by position on the screen. */
export const readingOrder = (_rowIds: string[]): OfList => ({});

/** A ref for the actions that a swipe uncovers. */
export const readAfterRow = undefined;

type TabBar = { position: 'top' | 'bottom'; style?: ViewStyle };

/** Where the tab bar is rendered. It is shown at the lower edge either way. */
export const tabBar: TabBar = { position: 'bottom' };
