/*
 * Runs the older autocomplete overlay against a fake Apollo link that records each query and gives
 * a fixed answer. Visibility comes from the shared autocompleteVisibility variable, so the tests
 * show the overlay by setting it and read it afterwards to see whether the overlay closed. The
 * checks cover when a request is sent and what a chosen or blank search leaves in the shared
 * state.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { act, fireEvent, screen } from '@testing-library/react';
import { openRoute } from '@/routes/openRoute';
import { autocompleteVisibility, clearedCategoriesFilters, setCategoriesFilters } from '@/state/filters';
import { render } from '@/testing/render';
import { Autocomplete } from './Autocomplete';

jest.mock('@/routes/openRoute', () => ({ openRoute: jest.fn() }));
jest.mock('@/analytics/analytics', () => ({ addAnalyticsEvent: jest.fn() }));
jest.mock('@/components/screen/SafeAreaViewContainer', () => ({
  __esModule: true,
  default: ({ children }: { children: object }) => children,
}));
// the overlay's screen keeps the focus
jest.mock('@/hooks/useCloseModalOnScreenBlur', () => ({ __esModule: true, default: () => {} }));

/**
 * The ids all differ, so a test can tell which of them ended up in the state.
 */
const flats = {
  categoryId: '270',
  categoryTitle: 'Imobiliare',
  subcategoryId: '1404',
  groupId: '9',
  title: 'Apartamente',
  url: 'real-estate/flats',
};
/**
 * The cache adds __typename to the queries it sends, so the objects in the answer carry one.
 */
const results = {
  __typename: 'Results',
  inSubcategories: [],
  subcategories: [{ __typename: 'Hit', ...flats }],
  mostPopular: 'apartament',
  suggestions: ['apartament'],
  users: ['agent'],
  phoneNumbers: [],
  totalCount: 1,
  marketplace: [],
  boosters: [],
};

/**
 * The queries the link received, in order; emptied before each test.
 */
let asked: string[];
const service = new ApolloLink(({ variables }) => {
  asked.push(variables.query);
  return Observable.of({ data: { autocomplete: { __typename: 'Ad', results } } });
});

/**
 * Waits 20 real milliseconds inside act, so that a request can be sent and answered and React can
 * render the result.
 */
const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 20)));

beforeEach(() => {
  asked = [];
  jest.clearAllMocks();
  // The text is already there before the overlay is shown, so a missing request can only be due to
  // its being hidden.
  setCategoriesFilters({ ...clearedCategoriesFilters, search: { query: 'apart', categoryUrl: '' } });
  autocompleteVisibility(false);
});

it('sends no request while hidden, and opens the filters of a subcategory', async () => {
  render(<Autocomplete />, { client: new ApolloClient({ link: service, cache: new InMemoryCache() }) });
  await settled();
  expect(asked).toEqual([]);

  await act(async () => void autocompleteVisibility(true));
  await settled();
  // The row joins the titles of category and subcategory. Choosing it clears the typed text and
  // stores subcategory id '1404', not group id '9', as the selected group.
  fireEvent.click(screen.getByText('Imobiliare/ Apartamente'));
  expect(asked).toEqual(['apart']);
  expect(setCategoriesFilters()).toMatchObject({
    search: { query: '', categoryUrl: flats.url },
    groupSubcategories: { selectedSubcategoryGroupId: '1404' },
    sort: 'date_desc',
  });
  // The filters are opened exactly once, and the overlay hides itself.
  expect([jest.mocked(openRoute).mock.calls, autocompleteVisibility()]).toEqual([[['filters']], false]);
});

it('ignores a blank text and stays open', async () => {
  render(<Autocomplete />, { client: new ApolloClient({ link: service, cache: new InMemoryCache() }) });
  await act(async () => void autocompleteVisibility(true));
  const field = screen.getByRole('textbox');
  // Two spaces are not empty, so this shows that the text is judged without its blanks.
  fireEvent.change(field, { target: { value: '  ' } });
  fireEvent.keyDown(field, { key: 'Enter' });
  expect([jest.mocked(openRoute).mock.calls, autocompleteVisibility()]).toEqual([[], true]);
});
