/*
 * Checks when the header's background is displayed: after scrolling back up over text, but neither
 * over a picture nor on a page that gives no picture height. `Page` feeds made-up scroll events
 * into `useHidingHeader` and hands the result to the layer, so hook and layer are tested together.
 */
import { act, screen, waitFor } from '@testing-library/react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useHidingHeader } from '@/hooks/useHidingHeader';
import { render } from '@/testing/render';
import { HeaderLayer } from './HeaderLayer';

let scrollTo = (_y: number) => {};

function Page({ pictureHeight }: { pictureHeight?: number }) {
  const { onScroll, header } = useHidingHeader(pictureHeight);
  scrollTo = (y) =>
    onScroll({ nativeEvent: { contentOffset: { x: 0, y } } } as NativeSyntheticEvent<NativeScrollEvent>);
  return <HeaderLayer {...header}>header</HeaderLayer>;
}

it.each([
  ['over the picture', 300, [250, 200], 'none'],
  ['over the text below the picture', 300, [900, 800], 'flex'],
  ['on a page without a picture, whose header has its own', undefined, [900, 800], 'none'],
])('has a background only over text: %s', async (_place, pictureHeight, way, display) => {
  render(<Page pictureHeight={pictureHeight} />);
  // Each position gets its own `act`, so the first is handled before the second. The second is the
  // smaller one, as in 900 and then 800: the last movement is upward.
  for (const y of way) act(() => scrollTo(y));
  const background = screen.getByText('header').firstElementChild as HTMLElement;
  await waitFor(() => expect(background.style.display).toBe(display));
});
