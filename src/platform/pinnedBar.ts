import type { ViewStyle } from 'react-native';

/**
 * For a bar over the lower edge of a page: a style with which it can stand among the page's blocks, in the order in which
 * they are reached. Phones know none: there the bar stands before the page.
 */
export const pinnedBar: ((height: number) => ViewStyle) | undefined = undefined;
