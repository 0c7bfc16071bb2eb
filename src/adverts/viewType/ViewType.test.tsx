/*
 * Tests the button together with the modal it opens, through roles and Romanian labels. A small
 * stateful caller holds the layout, `open` renders it and presses the button, and the helpers read
 * the radio rows by label. The analytics module is mocked, while the filter state isn't, so the
 * last test can check both the stored sort and the reported events.
 */
import { fireEvent, screen, within } from '@testing-library/react';
import { useState } from 'react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { Ads_Sort } from '@/config/schemaTypes';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { render } from '@/testing/render';
import type { ViewTypeProps } from './SortViewModal';
import { ViewType } from './ViewType';

jest.mock('@/analytics/analytics');

/**
 * The given props come last, so a test can replace even the layout state.
 */
function Caller(props: Partial<ViewTypeProps>) {
  const [isHorizontally, setHorizontally] = useState(true);
  return <ViewType {...{ isHorizontally, setHorizontally }} {...props} />;
}

const open = (props: Partial<ViewTypeProps> = {}) => {
  render(<Caller {...props} />, { user: { id: 'ana-1' } });
  // `getByRole` throws unless exactly one button is rendered at this point.
  fireEvent.click(screen.getByRole('button'));
};

const choices = () => screen.getAllByRole('radio').map((row) => row.getAttribute('aria-label'));
/**
 * Layout and order are separate choices, so more than one row can be checked at once.
 */
const chosen = () =>
  screen.getAllByRole('radio', { checked: true }).map((row) => row.getAttribute('aria-label'));

const layouts = ['Listă', 'Grilă'];
const prices = ['Mai întâi cele ieftine', 'Mai întâi cele scumpe'];
const dates = ['Mai întâi cele noi', 'Mai întâi cele vechi'];

// The vacancies' id comes once as a number and once as a string, and both must count.
it.each<[string, Partial<ViewTypeProps>, string[]]>([
  ['on the map', {}, [...layouts, ...prices, ...dates]],
  ['beside a query', { hasRelevanceSort: true }, [...layouts, ...prices, 'După relevanță', ...dates]],
  ['among vacancies', { categoryId: 6146 }, dates],
  [
    'among vacancies with a query',
    { categoryId: '6146', hasRelevanceSort: true },
    ['După relevanță', ...dates],
  ],
])('offers what makes sense %s', (_place, props, offered) => {
  open(props);
  expect(choices()).toEqual(offered);
});

it('keeps the pressed layout, also when it is pressed again', () => {
  open();
  fireEvent.click(screen.getByRole('radio', { name: 'Listă' }));
  expect(chosen()).toContain('Listă');
  fireEvent.click(screen.getByRole('radio', { name: 'Grilă' }));
  expect(chosen()).toContain('Grilă');
});

// Without ids the event has null for both; the string '270' is reported as the number 270.
it.each([
  ['', {}, { location: 'subcategory_list', category: null, subcategory: null }],
  [
    'casă',
    { categoryId: '270', subcategoryId: 1406 },
    { location: 'search_results', category: 270, subcategory: 1406 },
  ],
])('sorts the search for "%s", and says so each time', (query, props, said) => {
  patch(filtersLocalState, { sort: Ads_Sort.SortAdsDateDesc, search: { query } });
  // The rows share the mock, so calls from an earlier row would be counted here.
  jest.mocked(addAnalyticsEvent).mockReset();
  open(props);
  const orders = screen.getByRole('radiogroup', { name: 'Sortare' });
  const cheapest = within(orders).getByRole('radio', { name: 'Mai întâi cele ieftine' });
  fireEvent.click(cheapest);
  // The second press leaves the order as it is, but is reported too, hence the two equal events
  // below.
  fireEvent.click(cheapest);

  expect(filtersLocalState()).toMatchObject({ sort: Ads_Sort.SortAdsPriceAsc, search: { query } });
  expect(cheapest.getAttribute('aria-checked')).toBe('true');
  const event = ['search_filters', { ...said, type: 'SORT_ADS_PRICE_ASC' }];
  expect(jest.mocked(addAnalyticsEvent).mock.calls).toEqual([event, event]);
});
