import type { FlatListProps } from 'react-native';

type OfList = Pick<FlatListProps<unknown>, 'role'>;

/** Phones' screen readers go by what stands above what. */
export const readingOrder = (_rowIds: string[]): OfList => ({});

/** For what a swipe uncovers. */
export const readAfterRow = undefined;
