/*
 * Drives the slider through clicks and simulated scrolling, with routing, screen size and picture
 * measuring mocked. The parameters of the last `openRoute` call stand for the full-screen gallery:
 * the tests call its `setSliderIndex` to act as if the user had moved on there. Since jsdom
 * computes no sizes, a test must call `layOut` before it scrolls.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { ParamsOf } from '@/config/screenParams';
import { measurePicture } from '@/platform/pictureSize';
import { openExternal } from '@/routes/openExternal';
import { openRoute } from '@/routes/openRoute';
import { render } from '@/testing/render';
import { Slider } from './Slider';

/**
 * Jest hoists the mocks above this line and lets their factories use outer variables only if the
 * names begin with `mock`. Tests change the members and keep the object, so the mocked hook sees
 * the new size.
 */
const mockScreen = { width: 390, isLandscape: false };
jest.mock('@/hooks/useDimensionScreen', () => ({ useDimensionScreen: () => mockScreen }));
jest.mock('@/routes/openRoute', () => ({ openRoute: jest.fn() }));
jest.mock('@/routes/openExternal', () => ({ openExternal: jest.fn() }));
jest.mock('@/platform/pictureSize', () => ({
  measurePicture: jest.fn(async () => ({ width: 900, height: 600 })),
}));

const files = Array.from({ length: 12 }, (_, index) => `${index + 1}.jpg`);
const photo = (position: number) => screen.getByRole('button', { name: `Foto ${position}` });

type Opened = ParamsOf<ScreenNamesEnum.SUBCATEGORY_AD_PHOTO>;
const opened = () => jest.mocked(openRoute).mock.lastCall as unknown as [ScreenNamesEnum, Opened];

const list = () => screen.getByTestId('gallery').firstElementChild as HTMLElement;

/** jsdom has no layout. */
const layOut = (scrollWidth: number) => {
  // Properties defined this way can't be redefined, so call `layOut` once per rendered list.
  for (const [name, value] of Object.entries({ scrollWidth, offsetWidth: mockScreen.width }))
    Object.defineProperty(list(), name, { value });
};
const scrollTo = (offset: number) =>
  act(async () => {
    list().scrollLeft = offset;
    fireEvent.scroll(list());
    // The end of a scroll is reported after a short pause, so this waits in real time.
    await new Promise((resolve) => setTimeout(resolve, 150));
  });

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(mockScreen, { width: 390, isLandscape: false });
});

it('opens pictures in full screen, except locked ones, and videos in the browser', async () => {
  render(
    <Slider
      testID="gallery"
      images={files}
      videos={[{ thumbnail_url: 'still.jpg', video_url: 'https://video.example/1' }]}
      isImagesLimited
    />,
  );
  expect(screen.getByText('1/13')).toBeTruthy();

  fireEvent.click(photo(2));
  const [route, params] = opened();
  expect(route).toBe(ScreenNamesEnum.SUBCATEGORY_AD_PHOTO);
  expect(params.sliderIndex).toBe(2);
  // Of the twelve pictures, the two locked ones are not handed over.
  expect(params.imageItems).toHaveLength(10);
  expect(params.imageItems[9]).toMatch(/900x900\/10\.jpg$/);

  // Thirteen items of 390 with gaps of 20 take 410 each, less the gap that the last one lacks:
  // 5310.
  layOut(13 * 410 - 20);
  // Offset 4510 is the start of the twelfth item, a locked picture.
  await scrollTo(11 * 410);
  expect(screen.getByText('12/13')).toBeTruthy();
  expect(screen.queryByRole('button', { name: 'Foto 11' })).toBeNull();
  expect(screen.getAllByText(/Aveți acces doar la/)).toHaveLength(2);

  fireEvent.click(screen.getByRole('button', { name: 'Video' }));
  expect(openExternal).toHaveBeenCalledWith('https://video.example/1');
});

it('shows the picture at which the full-screen gallery was closed, even if the list cannot scroll that far', async () => {
  Object.assign(mockScreen, { width: 844, isLandscape: true });
  const { rerender } = render(<Slider testID="gallery" images={files.slice(0, 3)} />);
  fireEvent.click(photo(1));
  const { setSliderIndex } = opened()[1];
  const moved = jest.spyOn(list(), 'scrollTo' as never) as jest.SpyInstance;
  layOut(3 * 384 - 20);

  act(() => setSliderIndex?.(3));
  // The third picture starts at 768, two steps of 384.
  expect(moved).toHaveBeenLastCalledWith(expect.objectContaining({ x: 2 * 384 }));
  // The content is 1132 wide and the screen 844, so the list stops at 288, far short of 768. The
  // counter must still say 3.
  await scrollTo(3 * 384 - 20 - 844);
  expect(screen.getByText('3/3')).toBeTruthy();

  await scrollTo(0);
  expect(screen.getByText('1/3')).toBeTruthy();
  act(() => setSliderIndex?.(3));
  // Asking for 3 again after the user has scrolled back must move the list a second time.
  expect(moved).toHaveBeenCalledTimes(2);

  // the seller has removed a picture
  rerender(<Slider testID="gallery" images={files.slice(0, 2)} />);
  // The third picture is gone, so the counter falls back to the new last one.
  expect(screen.getByText('2/2')).toBeTruthy();
});

it('measures each picture once, also for the full-screen gallery', async () => {
  render(<Slider testID="gallery" images={files.slice(0, 2)} />);
  await act(async () => {});
  fireEvent.click(photo(1));
  const { setSliderIndex, imagesLoadingCache, imageItems } = opened()[1];
  // Returning to pictures that were already measured must not add calls.
  for (const position of [2, 1, 2]) await act(async () => setSliderIndex?.(position));

  expect(jest.mocked(measurePicture).mock.calls).toEqual([[imageItems[0]], [imageItems[1]]]);
  expect(Object.values(imagesLoadingCache!.current)).toEqual(
    Array(2).fill({ cachedWidth: 900, cachedHeight: 600 }),
  );
});
