import type { View, ViewStyle } from 'react-native';

/** A browser's screen reader goes by the order in the document, and a list drawn from its bottom up has it the wrong way round. */
export const readingOrder = (rowIds: string[]) => ({ 'aria-owns': rowIds.join(' ') });

/** What a swipe uncovers lies under its row, and would be read before it. */
export function readAfterRow(actions: View | null) {
  const panel = (actions as unknown as HTMLElement | null)?.parentElement;
  panel?.parentElement?.append(panel);
}

/** Rendered after the screens, the tab bar would be reached by the Tab key only after all rows of a long list. */
export const tabBar = { position: 'top', style: { order: 1 } as ViewStyle } as const;
