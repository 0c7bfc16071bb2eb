import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/** Not needed on phones: their lists do it (`maintainVisibleContentPosition`). */
export function useInvertedListAnchor<Item>(
  _listRef: RefObject<FlatList<Item> | null>,
  _isHeld: () => boolean,
) {}
