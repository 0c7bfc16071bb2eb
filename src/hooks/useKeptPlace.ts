import type { FlashListRef } from '@shopify/flash-list';
import type { RefObject } from 'react';

/** Phones keep a covered screen as it is. */
export function useKeptPlace<Item>(_listRef: RefObject<FlashListRef<Item> | null>) {}
