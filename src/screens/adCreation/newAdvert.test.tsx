/*
 * Runs the two hooks that take a seller from a chosen subcategory to the advert form. Analytics,
 * routing and the network are mocked, while the reactive variables for the form and for the
 * selected adverts are real, so each test sets them first and reads them back afterwards. The
 * table drives the handlers of the subcategory list, and the other two tests drive the search: one
 * chooses a suggestion, the other types.
 */
import { act, renderHook } from '@testing-library/react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { initialCreationVars } from '@/config/adForm';
import { Ad_ProductState, Ad_State, CategoryType, PackageAlias } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { setAdFormVars } from '@/state/adForm';
import { adsMultiActionIds, selectAdverts } from '@/state/paidServices';
import { useAutocomplete } from './search/useAutocomplete';
import { useSelectSubcategory } from './subcategory/useSelectSubcategory';

/**
 * The mock prefix lets the hoisted jest.mock factory below refer to this constant, which is read
 * only when the hook asks for its query.
 */
const mockExecute = jest.fn();

jest.mock('@/analytics/analytics', () => ({ addAnalyticsEvent: jest.fn() }));
jest.mock('@/routes/openRoute', () => ({ openRoute: jest.fn() }));
jest.mock('@/hooks/useBackButton', () => ({ useBackButton: () => () => {} }));
jest.mock('@/platform/account/auth', () => ({ useAuth: () => ({ currentUser: { userId: 'ana' } }) }));
// The list hook ignores a press while its screen isn't focused, so isFocused has to answer true
// for the form to open.
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({ isFocused: () => true }),
  useRoute: () => ({}),
}));
jest.mock('@/graphql/api', () => ({
  api: {
    categories: {
      // No tree is loaded: the tests hand their nodes straight to the handlers.
      SubCategoryTree: () => ({}),
      CategoriesAutoCompeleteLazy: () => ({ execute: mockExecute, result: {} }),
    },
  },
}));

type Subcategories = ReturnType<typeof useSelectSubcategory>;
/**
 * The test picks one of two handlers at run time, so its argument has to satisfy the parameter
 * types of both.
 */
type Chosen = Parameters<Subcategories['handleSelectSubcategory']>[0] &
  Parameters<Subcategories['handleSelectSubcategoryGroup']>[0];

const transport = { id: 658, title: 'Transport', url: 'transport' };
/**
 * The id is a string on purpose of coverage: the hook compares Number(category.id), so '270' has
 * to count as real estate too.
 */
const realEstate = { id: '270', title: 'Imobiliare', url: 'real-estate' };

/**
 * Without a category the redirect is null, which makes a symlink a dead link.
 */
const node = (id: number, type: CategoryType, category?: object) => ({
  id,
  type,
  url: `url-${id}`,
  title: { translated: `Titlul ${id}` },
  redirect: category ? { category } : null,
});
/**
 * What the form stores for a node: the translated title becomes a plain string, so node(5) is kept
 * as id 5, 'Titlul 5' and 'url-5'.
 */
const place = (id: number) => ({ id, title: `Titlul ${id}`, url: `url-${id}` });

/**
 * The payload of the latest event, or undefined if none was sent.
 */
const lastStep = () => jest.mocked(addAnalyticsEvent).mock.lastCall?.[1];

// The reactive variables outlive a test. Selecting advert '1' again each time makes it visible
// whether the hook emptied the selection or left it alone.
beforeEach(() => {
  jest.clearAllMocks();
  selectAdverts(['1']);
});

// The columns are the name, the stored category, the pressed node, the id expected in the form and
// the expected part of the event. An undefined id means that nothing opens. Only a symlink is
// followed: symlink 5 to 7 gives 7, while redirect 5 to 7 stays 5. A real estate group opens the
// form but sends no event.
it.each<[string, object, object, number | undefined, object | undefined]>([
  ['a subcategory', transport, node(5, CategoryType.Subcategory), 5, { with_subcategory: 0 }],
  [
    'the target of a symlink',
    transport,
    node(5, CategoryType.Symlink, node(7, CategoryType.Subcategory)),
    7,
    { with_subcategory: 0 },
  ],
  [
    'a redirect itself',
    transport,
    node(5, CategoryType.Redirect, node(7, CategoryType.Subcategory)),
    5,
    { with_subcategory: 0 },
  ],
  ['nothing for a dead link', transport, node(5, CategoryType.Symlink), undefined, undefined],
  ['a subcategory of real estate', realEstate, node(5, CategoryType.Subcategory), 5, { with_subcategory: 1 }],
  ['a group of real estate', realEstate, node(5, CategoryType.Group), 5, undefined],
])('opens the form for %s', (_, category, chosen, id, step) => {
  // Has to precede the rendering, because the hook takes the category from this variable.
  setAdFormVars({ ...initialCreationVars, category: category as typeof transport });
  const { result } = renderHook(useSelectSubcategory);

  const { isRealEstate, handleSelectSubcategory, handleSelectSubcategoryGroup } = result.current;
  // The same choice of handler as in the list, where real estate shows the direct children.
  act(() => (isRealEstate ? handleSelectSubcategoryGroup : handleSelectSubcategory)(chosen as Chosen));

  expect(setAdFormVars()).toEqual({
    ...initialCreationVars,
    category,
    subcategory: id ? place(id) : initialCreationVars.subcategory,
  });
  expect(adsMultiActionIds()).toEqual(id ? [] : ['1']);
  expect(openRoute).toHaveBeenCalledTimes(id ? 1 : 0);
  // The hook passes the id on as a string, and the event is expected to hold the number again.
  if (step) expect(lastStep()).toMatchObject({ action: 'subcategory', subcategory: id, ...step });
  else expect(addAnalyticsEvent).not.toHaveBeenCalled();
});

it('starts a new advert from the search, without values of an advert that was edited before', () => {
  // The state an abandoned edit leaves behind: an advert id, an offer type and a paid package.
  setAdFormVars({
    ...initialCreationVars,
    edit: { isEdit: true, editAdId: '1', adState: Ad_State.AdStatePublic },
    offerType: '777',
    selectedPackage: {
      alias: PackageAlias.PackageAliasTurbo,
      state: Ad_ProductState.AdProductStateActive,
      renew: true,
    },
  });
  const { result } = renderHook(() => useAutocomplete('cabinet'));
  // Choosing is ignored while the window is closed, and the handler sees the visibility of its own
  // render. Opening therefore needs an act of its own before result.current is read again.
  act(() => result.current.showModal());
  act(() => result.current.navigateToCategory({ category: transport, subcategory: place(5) }));

  expect(setAdFormVars()).toEqual({
    ...initialCreationVars,
    category: { ...transport, url: '' },
    subcategory: { ...place(5), url: '' },
  });
  expect(adsMultiActionIds()).toEqual([]);
  // The last event is the one for the subcategory. Location and category were given only to the
  // category event before it, so they have to be carried over.
  expect(lastStep()).toMatchObject({ location: 'cabinet', category: 658, subcategory: 5, pattern: 'hint' });
  expect(openRoute).toHaveBeenCalledWith(ScreenNamesEnum.AD_FORM_ALL_STEPS);
  expect(result.current).toMatchObject({ visibility: false, searchQuery: '' });
});

it('searches when the user stops typing', () => {
  jest.useFakeTimers();
  const { result } = renderHook(() => useAutocomplete());
  // 'a' is too short to start a timer, and each later text replaces the timer of the one before,
  // so only the final 'au' is requested after 100 ms. The 'a' typed after that must not add a
  // second call.
  for (const text of ['a', 'au', 'aut', 'au']) act(() => result.current.setSearchQuery(text));
  jest.advanceTimersByTime(100);
  act(() => result.current.setSearchQuery('a'));
  jest.runAllTimers();
  // Restored before the expectation, so that a failure there doesn't leave fake timers to later
  // tests.
  jest.useRealTimers();

  expect(mockExecute.mock.calls).toEqual([[{ variables: { input: { prefix: 'au', lang: 'RO' } } }]]);
});
