import type { View, ViewStyle } from 'react-native';

/** A browser's screen reader follows the document, where the rows of an inverted list are in the wrong order. */
export const readingOrder = (rowIds: string[]) => ({ 'aria-owns': rowIds.join(' ') });

/** Moves a swiped row's actions after the row: they lie under it, so they come first in the document. */
export function readAfterRow(actions: View | null) {
  const panel = (actions as unknown as HTMLElement | null)?.parentElement;
  panel?.parentElement?.append(panel);
}

/** Rendered before the screens: otherwise the Tab key reaches the tab bar only after all rows of a long list. */
export const tabBar = { position: 'top', style: { order: 1 } as ViewStyle } as const;
