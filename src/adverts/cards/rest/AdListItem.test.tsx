/*
 * Renders the card with a real Apollo client on top of a faked fetch and a mocked router, then
 * checks which route a press opens, which requests leave and which layout appears. Tests set
 * adAnswer before pressing, and the helpers read the recorded calls afterwards. The form,
 * favourites and selection stores are shared module state, so tests that depend on them fill them
 * first.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { createApolloClient } from '@/api/client/createApolloClient';
import { UniqTestIdEnum } from '@/components/testIds';
import { Ad_State } from '@/config/schemaTypes';
import { i18n, languageReady } from '@/i18n/i18n';
import { textOf } from '@/i18n/textOf';
import { openRoute } from '@/routes/openRoute';
import { setAdFormVariables, setAdFormVars } from '@/state/adForm';
import { favoritesStorageLocal } from '@/state/favorites';
import { adsMultiActionIds, selectAdverts } from '@/state/paidServices';
import { render } from '@/testing/render';
import { AdListItem } from './AdListItem';
import type { ListItem } from './listItem';

// Jest hoists this call above the imports, so the card and the test both get the mocked functions.
jest.mock('@/routes/openRoute', () => ({ openRoute: jest.fn(), pushRoute: jest.fn() }));

let adAnswer: object | null;
/**
 * Click reports, recognised by "/link?", succeed; every other request gets the current adAnswer,
 * which is read only when the body is.
 */
const fetched = jest.fn(async (url: string) => {
  const text = async () => JSON.stringify(url.includes('/link?') ? { success: true } : { ad: adAnswer });
  return { ok: true, status: 200, text } as Response;
});

// Returning the value lets Jest wait for it, so the texts are there before the first lookup.
beforeAll(() => languageReady);
beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so fetched still answers.
  jest.clearAllMocks();
  globalThis.fetch = fetched as unknown as typeof fetch;
  adAnswer = null;
});

const show = (props: ComponentProps<typeof AdListItem>) =>
  render(<AdListItem type="horizontal" {...props} />, { client: createApolloClient() });

const pressCard = () => fireEvent.click(screen.getByTestId('ad-list-item-7'));
const opened = () => jest.mocked(openRoute).mock.calls.map(([route]) => route);
/**
 * Waits 10 ms inside act so that pending requests and updates settle, then returns all paths since
 * the test began, cut after "/v3": ".../v3/ads/7?lang=ru" gives "/ads/7?lang=ru".
 */
const asked = async () => {
  await act(() => new Promise((resolve) => setTimeout(resolve, 10)));
  return fetched.mock.calls.map(([url]) => url.slice(url.indexOf('/v3') + 3));
};

const promotedClick = '/booster/link?booster_token=a';

// Each row gives the item, the expected routes and the expected requests. The promoted copy has
// both tokens, and only "a" from token may be sent, not "b" from clickToken. An unavailable advert
// still registers its press, although it opens nothing.
it.each<[string, ListItem, string[], string[]]>([
  ['an advert', {}, ['subcategory-ad'], []],
  ['a promoted copy', { isBooster: true, token: 'a', clickToken: 'b' }, ['subcategory-ad'], [promotedClick]],
  ['a recommended advert', { clickToken: 'b' }, ['subcategory-ad'], ['/recommendations/link?click_token=b']],
  ['a company', { isBooster: true, token: 'a', ad: { type: 'COMPANY' } }, ['company-page'], [promotedClick]],
  ['an unavailable advert', { isUnavailable: true, token: 'a' }, [], [promotedClick]],
  ['a draft with photos', { isDraft: true, images: [], token: 'a' }, [], []],
])('a press on %s opens and registers what belongs to it', async (_, item, routes, requests) => {
  const onPress = jest.fn();
  show({ item: { id: '7', title: 'Anunț', ...item }, onPress });
  pressCard();
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(opened()).toEqual(routes);
  expect(await asked()).toEqual(requests);
});

// The second press must still open the page; only the report is left out. The second call of asked
// covers both presses, hence one entry in total.
it('registers a token once, however often its card is pressed', async () => {
  show({ item: { id: '7', token: 'a' } });
  pressCard();
  await asked();
  pressCard();
  expect(opened()).toHaveLength(2);
  expect(await asked()).toEqual([promotedClick]);
});

// The first row carries a wide card product as well, which pins down that the job layout takes
// precedence over the wide one.
it.each<[string, ListItem, string | undefined, string]>([
  ['a vacancy', { categoryId: '6146', widecard: 'PRODUCT_ID_AD_WIDE_CARD' }, undefined, 'favorite-icon'],
  ['a vacancy in search results', { categoryId: '6146' }, 'search', 'work-no-image-icon'],
  [
    'a wide card',
    { subcategoryId: '659', widecard: 'PRODUCT_ID_AD_WIDE_CARD', features: { 151: { value: 24 } } },
    undefined,
    'wide-card-feature',
  ],
  ['any other advert', {}, undefined, 'ad-icon'],
])('%s has a layout of its own', (_, item, placement, testId) => {
  show({ item: { id: '7', ...item }, placement, icon: 'favorite' });
  expect(screen.getByTestId(testId)).toBeTruthy();
});

it("follows the phone's favourites unless the item brings its own mark", () => {
  favoritesStorageLocal({ favorites: ['7'], lastUpdated: new Date() });
  // Unmounts after reading the colour, so that the next render has just one "ad-icon" to find.
  const heartOf = (item: ListItem) => {
    const { unmount } = show({ item: { id: '7', ...item }, icon: 'favorite' });
    const { color } = getComputedStyle(screen.getByTestId('ad-icon').firstElementChild!);
    unmount();
    return color;
  };
  // Advert 7 is stored as a favourite, so an item without a mark must look like a marked one,
  // while an explicit false overrides the store.
  expect(heartOf({})).not.toBe(heartOf({ isFavorite: false }));
  expect(heartOf({})).toBe(heartOf({ isFavorite: true }));
});

// Once the card holds a button of its own, the frame stops being accessible as one, and the title
// takes over its press as a link. Otherwise a screen reader couldn't reach the inner button
// separately.
it('is one button, or has its title as a link beside the buttons on it', () => {
  const { rerender } = show({ item: { id: '7', title: 'Bicicletă' } });
  expect(screen.getAllByRole('button')).toEqual([screen.getByTestId('ad-list-item-7')]);

  rerender(
    <AdListItem
      item={{ id: '7', title: 'Bicicletă' }}
      type="horizontal"
      icon="trash"
      onIconPress={() => {}}
    />,
  );
  const deletion = screen.getByRole('button', { name: `${i18n.t('delete')}: Bicicletă` });
  expect(screen.getAllByRole('button')).toEqual([deletion]);
  fireEvent.click(screen.getByRole('link', { name: 'Bicicletă' }));
  expect(opened()).toEqual(['subcategory-ad']);
});

describe('a draft', () => {
  const category = { id: '658', title: 'Transport', url: 'transport' };
  const subcategory = { id: '659', title: 'Autoturisme', url: 'cars' };
  const draft = { id: '7', state: 'draft', isDraft: true, categories: { category, subcategory } };

  it.each([
    ['the status line', 'ad_is_draft'],
    ['the empty picture', 'ad_add_photo'],
  ])('opens in the form from %s, in place of what was left there', (_, text) => {
    // Called without an argument, the store returns its present value. The edit of another advert
    // is planted here to prove that opening the draft replaces it.
    setAdFormVars({ ...setAdFormVars(), edit: { isEdit: true, editAdId: 'another', adState: null } });
    show({ item: draft });
    fireEvent.click(screen.getByText(textOf(i18n.t, text)));

    expect(opened()).toEqual(['ad-form-all-steps']);
    // The two stores keep the state in different forms: the enum member in one, the plain string
    // "draft" in the other.
    const edited = { category, subcategory, edit: { editAdId: '7', adState: Ad_State.AdStateDraft } };
    expect(setAdFormVars()).toMatchObject(edited);
    expect(setAdFormVariables()).toMatchObject({ subcategory, edit: { editAdId: '7', adState: 'draft' } });
  });

  it('stays closed without a subcategory', () => {
    show({ item: { ...draft, categories: { category } } });
    fireEvent.click(screen.getByText(i18n.t('ad_is_draft')));
    expect(opened()).toEqual([]);
  });
});

describe('the promote button', () => {
  const pressPromote = () => fireEvent.click(screen.getByText(i18n.t('ad_list_promote')));
  const wide = { id: '7', state: 'public', widecard: 'PRODUCT_ID_AD_WIDE_CARD' };

  it.each([
    ['wide', wide],
    ['horizontal', { id: '7', state: 'public' }],
  ])(
    'of a %s card republishes its advert, not the adverts that another screen has selected',
    async (_, item) => {
      // Simulates a selection left by another screen; it must be replaced by ["7"], not extended.
      selectAdverts(['1', '2']);
      adAnswer = { _id: '7', can_auction: true };
      show({ item, isMyAd: true });
      pressPromote();
      // The route opens only after the advert has loaded, so the test has to wait for it.
      await waitFor(() => expect(opened()).toEqual(['republication']));
      expect(await asked()).toEqual(['/ads/7?lang=ru']);
      expect(adsMultiActionIds()).toEqual(['7']);
    },
  );

  // The answer stays null from beforeEach. Awaiting the request first gives a wrong navigation
  // time to show up before the route list is checked.
  it('does nothing when the advert is gone', async () => {
    show({ item: wide, isMyAd: true });
    pressPromote();
    expect(await asked()).toHaveLength(1);
    expect(opened()).toEqual([]);
  });

  // With onIconPress given, the promote button hands the press to the list and doesn't open the
  // republication itself.
  it('leaves the choice to a list with a menu', () => {
    const onIconPress = jest.fn();
    show({ item: { id: '7', state: 'public' }, isMyAd: true, onIconPress });
    fireEvent.click(screen.getByTestId(UniqTestIdEnum.PROMOTE_AD.CLICK_BTN));
    expect(onIconPress).toHaveBeenCalledTimes(1);
    expect(opened()).toEqual([]);
  });
});
