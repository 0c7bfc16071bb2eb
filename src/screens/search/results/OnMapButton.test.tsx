/*
 * Checks when the map button appears. Each hidden case fails one condition: a restricted
 * subcategory, another category, or no adverts yet.
 */
import { languageReady } from '@/i18n/i18n';
import { render } from '@/testing/render';
import { OnMapButton } from './OnMapButton';

// Returns the promise, so the tests wait until the translations are there.
beforeAll(() => languageReady);

it.each([
  ['flats', 270, 1404, true, true],
  ['all real estate', 270, undefined, true, true],
  ['a subcategory without a map', 270, 1410, true, false],
  ['cars', 658, 659, true, false],
  ['flats that are still loading', 270, 1404, false, false],
])('%s', (_, categoryId, subcategoryId, hasAdverts, isShown) => {
  const { queryByTestId } = render(
    <OnMapButton {...{ categoryId, subcategoryId, hasAdverts }} adsCounter={9} />,
  );
  expect(!!queryByTestId('on-map-button')).toBe(isShown);
});
