import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

/** Not needed on phones: covered screens keep their scroll position. */
export function useRestoredScroll<Item>(_listRef: RefObject<FlashListRef<Item> | null>) {}
