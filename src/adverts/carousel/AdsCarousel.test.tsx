/*
 * Checks which positions the carousel reports when its list announces visibility changes, while
 * the handler, the adverts and the loading flag change between renders. The calls go through the
 * callback that FlatList got on its first render, so that one has to stay usable throughout.
 */
import { FlatList } from 'react-native';
import { render } from '@/testing/render';
import { AdsCarousel } from './AdsCarousel';
import type { CarouselItem } from './carouselItem';

type ListProps = {
  onViewableItemsChanged: (event: { changed: { index: number; isViewable: boolean }[] }) => void;
};

const ads = ['1', '2', '3'].map((id) => ({ __typename: 'Advert', id }) as CarouselItem);

const carousel = (sendImpressionAction?: (position: number) => void, items = ads, loading = false) => (
  <AdsCarousel
    ads={items}
    loading={loading}
    AdCard={() => null}
    sendImpressionAction={sendImpressionAction}
  />
);

it('reports each position once, through the handler of the latest render', () => {
  const list = jest.spyOn(FlatList.prototype, 'render');
  const { rerender } = render(carousel());
  // FlatList accepts no other callback after its first render
  const { onViewableItemsChanged } = (list.mock.contexts[0] as { props: ListProps }).props;
  const change = (isViewable: boolean, ...positions: number[]) =>
    onViewableItemsChanged({ changed: positions.map((index) => ({ index, isViewable })) });

  // No handler is set yet, so position 0 isn't recorded and can still be reported below.
  change(true, 0);
  const early = jest.fn();
  rerender(carousel(early));
  change(true, 0, 1);
  expect(early.mock.calls).toEqual([[0], [1]]);

  const late = jest.fn();
  rerender(carousel(late, [...ads].reverse()));
  // Leaving view reports nothing. Then 1 is skipped as already reported, and only 2 reaches the
  // new handler.
  change(false, 2);
  change(true, 1, 2);
  expect(early).toHaveBeenCalledTimes(2);
  expect(late.mock.calls).toEqual([[2]]);

  // other adverts are loaded
  rerender(carousel(late, ads, true));
  rerender(carousel(late, ads));
  change(true, 2);
  expect(late.mock.calls).toEqual([[2], [2]]);
});
