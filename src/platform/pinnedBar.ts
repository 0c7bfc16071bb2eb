import type { ViewStyle } from 'react-native';

/**
 * Pins a bar to the lower edge of a scroll view while it is rendered between the view's blocks, so that the Tab key reaches
 * it early. Phones have no such style: render the bar before the scroll view there.
 */
export const pinnedBar: ((height: number) => ViewStyle) | undefined = undefined;
