import type { RefObject } from 'react';
import type { FlatList } from 'react-native';

/** Phones' lists do it themselves (`maintainVisibleContentPosition`). */
export function useHeldPlace<Item>(_listRef: RefObject<FlatList<Item> | null>, _isHeld: () => boolean) {}
