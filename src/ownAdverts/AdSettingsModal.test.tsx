/*
 * Tests the menu of an own advert and the queue behind it, which hides, shows and deletes adverts.
 * A real Apollo client and cache run on a fake link that records each operation in `sent` and
 * replies from `answers`. The operation named in `held` waits until the test calls `release`,
 * which makes it possible to look at the cache while a request is under way. Most state is renewed
 * before each test, but the queue's memory of deleted ids is not.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { typePolicies } from '@/api/client/cachePolicies';
import { initialCreationVars } from '@/config/adForm';
import { Ad_State } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { AdvertStateFragmentFragmentDoc } from '@/graphql/generated';
import { gql } from '@/graphql/gql';
import { showAlert } from '@/platform/alert';
import { openRoute } from '@/routes/openRoute';
import { setAdFormVars } from '@/state/adForm';
import { announceOwnAdverts } from '@/state/ownAdverts';
import { isSetFromAdScreen, setPromoteVar } from '@/state/paidServices';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/signInAs';
import { AdSettingsModal } from './AdSettingsModal';
import type { MenuAdvert } from './menuAdvert';
import { advertsBeingDeleted, useAdvertStates } from './useAdvertStates';

jest.mock('@/routes/openRoute', () => ({ openRoute: jest.fn() }));
jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('@/analytics/analytics', () => ({ addAnalyticsEvent: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  // No navigator is rendered, and the real `useRoute` throws outside of one.
  useRoute: () => ({ name: 'subcategory-ad' }),
}));

/**
 * An `Error` makes the request fail; a record is delivered as its data.
 */
type Answer = Record<string, unknown> | Error;

let sent: string[];
/**
 * Looked up by operation name when a request starts, so a test can still set an answer after
 * rendering. An operation that has none stays pending.
 */
let answers: Record<string, Answer>;
let cache: InMemoryCache;
/**
 * Set only once the held operation has been requested, and replaced by each further one. Tests
 * therefore wait for the request before they call it.
 */
let release: () => void;
/** The operation that is answered only after `release`. */
let held: string;

const profile = { __typename: 'Profile_Profile', id: '1', currency: null, coverImage: null };

const client = () =>
  new ApolloClient({
    cache,
    link: new ApolloLink(
      ({ operationName }) =>
        new Observable((observer) => {
          sent.push(operationName);
          // Taken at the start of the request: changing `answers` before `release` has no effect
          // on a request already held.
          const answer = answers[operationName];
          const end = () => {
            if (answer instanceof Error) observer.error(answer);
            else observer.next({ data: answer });
            observer.complete();
          };
          if (operationName === held) release = end;
          else if (answer) end();
        }),
    ),
  });

/**
 * `expire` is in seconds, here almost three hours ahead.
 */
const advert: MenuAdvert = { id: '7', state: Ad_State.AdStatePublic, expire: Date.now() / 1000 + 9999 };
const entry = { id: 'Advert:7', fragment: AdvertStateFragmentFragmentDoc };
/**
 * Gives undefined for an advert that is no longer in the cache, which is how the tests recognise a
 * deletion.
 */
const storedState = (id = '7') =>
  cache.readFragment<{ state: Ad_State }>({ ...entry, id: `Advert:${id}` })?.state;
const requests = (name: string) => sent.filter((operation) => operation === name).length;
/** The gateway's answer about the states of adverts. */
const statesOf = (states: Record<string, Ad_State>) => ({
  getAdsByIds: {
    __typename: 'Answer',
    ads: Object.entries(states).map(([id, state]) => ({ __typename: 'Advert', id, state })),
  },
});
/** The queue remembers deleted ids, so each deletion needs its own advert. */
const withId = (id: string) => {
  cache.writeFragment({
    ...entry,
    id: `Advert:${id}`,
    data: { __typename: 'Advert', state: Ad_State.AdStatePublic },
  });
  return { ...advert, id };
};
/**
 * Takes the last match in the document, since several elements may share a test id, and throws if
 * there is none.
 */
const press = (testId: string) => fireEvent.click(screen.getAllByTestId(testId).at(-1)!);

const open = async (ads = [advert]) => {
  const onClose = jest.fn();
  const view = render(
    <AdSettingsModal
      visibility
      onClose={onClose}
      ads={ads}
      canShowMultipleAds={false}
      analyticsLocation={AnalyticsLocationsEnum.AD_PAGE}
    />,
    { client: client(), user: { userId: 'ana' } },
  );
  // Lets answers that are already due, such as the profile, arrive before the test goes on.
  await act(async () => {});
  return { onClose, ...view };
};

// Deletions are held by default, so a test that expects one to finish has to call `release`.
beforeEach(() => {
  jest.clearAllMocks();
  signInAs({ id: 'ana' });
  sent = [];
  held = 'DeleteAds';
  answers = { OwnProfile: { ownProfile: { ...profile, hideAutoRepublishPopup: false } } };
  cache = new InMemoryCache({ typePolicies });
  cache.writeFragment({ ...entry, data: { __typename: 'Advert', state: Ad_State.AdStatePublic } });
});

it('hides an advert at once, and shows it again if the server refuses', async () => {
  const { onClose } = await open();
  answers.HideAds = new Error('Încercați mai târziu');
  // After a failed change the queue relies on the states the server reports, so each failing test
  // also supplies this answer.
  answers.GetSmallAdsByIds = statesOf({ 7: Ad_State.AdStatePublic });
  press('multiaction-hide-ad');
  press('modal-activate-button');
  // Checked without waiting, because the change must be in the cache before any answer.
  expect(storedState()).toBe(Ad_State.AdStateHidden);
  expect(onClose).toHaveBeenCalled();
  // another answer brings the state from the server
  withId('7');
  // The cache has just been set back to public. After the announcement the pending hide must
  // prevail again.
  announceOwnAdverts({ ids: ['7'], state: Ad_State.AdStatePublic });
  expect(storedState()).toBe(Ad_State.AdStateHidden);

  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(storedState()).toBe(Ad_State.AdStatePublic);
});

/**
 * Filled by `Screen` at each render, so that tests can call the functions of the hook directly,
 * without the menu.
 */
let states: ReturnType<typeof useAdvertStates>;

function Screen() {
  states = useAdvertStates();
  return null;
}

it('sends only the last of several waiting changes', async () => {
  render(<Screen />, { client: client(), user: { userId: 'ana' } });
  held = 'HideAds';
  answers.HideAds = { hideAds: { ads: [] } };
  answers.ShowAds = { showAds: { ads: [] } };
  const hiding = states.hide(['7']);
  await waitFor(() => expect(sent).toEqual(['HideAds']));
  // The promises are returned inside an array, which `act` doesn't wait for. Awaiting them here
  // would never end, since the first one depends on the `release` below.
  const ends = await act(async () => [hiding, states.remove(['7']), states.show(['7']), states.show(['7'])]);
  expect(sent).toEqual(['HideAds']);
  // The cache already follows the last wish, although only the hide has been sent.
  expect(storedState()).toBe(Ad_State.AdStatePublic);
  await act(async () => release());
  // Changes that were overtaken also resolve to true: the deletion and the first show were never
  // sent, yet they don't count as failures.
  expect(await Promise.all(ends)).toEqual([true, true, true, true]);
  expect(sent.filter((name) => name.endsWith('Ads'))).toEqual(['HideAds', 'ShowAds']);
  expect(storedState()).toBe(Ad_State.AdStatePublic);
});

it('restores the previous state if a change fails, and changes no deleted advert', async () => {
  render(<Screen />, { client: client(), user: { userId: 'ana' } });
  held = 'HideAds';
  // the request works, but its answer is lost
  Object.assign(answers, {
    HideAds: new Error('connection reset'),
    ShowAds: new Error('refused'),
    GetSmallAdsByIds: statesOf({ 7: Ad_State.AdStateHidden }),
  });
  const hiding = states.hide(['7']);
  await waitFor(() => expect(sent).toEqual(['HideAds']));
  const ends = await act(async () => [hiding, states.show(['7'])]);
  await act(async () => release());
  // Both requests fail, but the server reports the advert as hidden. So the hide did succeed,
  // while the show did not.
  expect(await Promise.all(ends)).toEqual([true, false]);
  expect(storedState()).toBe(Ad_State.AdStateHidden);

  held = 'DeleteAds';
  answers.DeleteAds = { deleteAds: true };
  // Emptied so that the later comparisons cover only the deletion.
  sent = [];
  withId('70');
  states.remove(['70']);
  await waitFor(() => expect(sent).toEqual(['DeleteAds']));
  // `void` keeps `act` from waiting for the promise of `show`, as the deletion ahead of it is
  // still held.
  await act(async () => void states.show(['70']));
  expect(advertsBeingDeleted()).toEqual(['70']);
  await act(async () => release());
  // Even after the deletion has ended, no `ShowAds` follows for the deleted advert.
  expect(sent).toEqual(['DeleteAds']);
  expect(advertsBeingDeleted()).toEqual([]);
});

it('names the adverts that were not hidden, and keeps those hidden whose answer was lost', async () => {
  // The adverts need titles in the cache, because the message names them.
  const ads = ['7', '8', '9'].map((id) => {
    const fragment = gql`fragment Titled on Advert { id title state }`;
    const data = { __typename: 'Advert', id, title: `Dacia ${id}`, state: Ad_State.AdStatePublic };
    cache.writeFragment({ id: `Advert:${id}`, fragment, data });
    return { ...advert, id };
  });
  await open(ads);
  answers.HideAds = new Error('connection reset');
  // The request failed as a whole, yet advert 7 was hidden. Only 8 and 9 return to public and have
  // to be named.
  answers.GetSmallAdsByIds = statesOf({
    7: Ad_State.AdStateHidden,
    8: Ad_State.AdStatePublic,
    9: Ad_State.AdStatePublic,
  });
  press('multiaction-hide-ad');
  press('modal-activate-button');

  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  const [title, message] = jest.mocked(showAlert).mock.calls[0]!;
  expect(title).toBe('Nu s-a putut ascunde');
  expect(message).toContain('„Dacia 8”, „Dacia 9”\n');
  expect(['7', '8', '9'].map((id) => cache.readFragment({ ...entry, id: `Advert:${id}` }))).toMatchObject([
    { state: Ad_State.AdStateHidden },
    { state: Ad_State.AdStatePublic },
    { state: Ad_State.AdStatePublic },
  ]);
});

it('adds hidden adverts to the top of the cached list of hidden ones', async () => {
  // The tab is written into the query as a literal, because the arguments of a field are part of
  // its key in the cache.
  const query = gql`query { cabinetAds(input: { tab: "CABINET_TAB_HIDDEN" }) { ads { id } } }`;
  const list = (...ids: string[]) => ({
    cabinetAds: { ads: ids.map((id) => ({ __typename: 'Advert', id })) },
  });
  cache.writeQuery({ query, data: list('3') });
  // The entry written before each test has no `id` field, which the query of the list selects.
  cache.writeFragment({ id: 'Advert:7', fragment: gql`fragment Id on Advert { id }`, data: { id: '7' } });
  answers.HideAds = { hideAds: { ads: [] } };
  await open();
  press('multiaction-hide-ad');
  press('modal-activate-button');

  await waitFor(() => expect(cache.readQuery({ query })).toMatchObject(list('7', '3')));
});

it('deletes once, even after several presses, and stays open after a failure', async () => {
  const { onClose, unmount } = await open([withId('71')]);
  press('multiaction-delete');
  // A null result counts as a failure even though the request itself succeeds.
  answers.DeleteAds = { deleteAds: null };
  answers.GetSmallAdsByIds = statesOf({ 71: Ad_State.AdStatePublic });
  press('modal-activate-button');
  // The second press comes while the first deletion is under way and must not send another
  // request.
  press('modal-activate-button');
  await waitFor(() => expect(requests('DeleteAds')).toBe(1));
  await act(async () => release());
  await waitFor(() => expect(showAlert).toHaveBeenCalledTimes(1));
  expect(requests('DeleteAds')).toBe(1);
  expect(onClose).not.toHaveBeenCalled();

  answers.DeleteAds = { deleteAds: true };
  // Works without opening the menu again, as the confirmation is still there after the failure.
  press('modal-activate-button');
  // Unmounting before the answer shows that the deletion is completed without the component, while
  // `onClose` is no longer called.
  unmount();
  // The count includes the failed attempt, so 2 means one new request.
  await waitFor(() => expect(requests('DeleteAds')).toBe(2));
  release();
  await waitFor(() => expect(storedState('71')).toBeUndefined());
  expect(onClose).not.toHaveBeenCalled();
});

it('doesn’t delete an advert if that is cancelled while it waits', async () => {
  const { onClose } = await open([withId('73')]);
  held = 'HideAds';
  answers.HideAds = { hideAds: { ads: [] } };
  press('multiaction-hide-ad');
  press('modal-activate-button');
  await waitFor(() => expect(requests('HideAds')).toBe(1));
  // The menu can still be used after hiding, since the test leaves `visibility` set. The deletion
  // now waits behind the held hide of the same advert.
  press('multiaction-delete');
  press('modal-activate-button');
  // Cancels while the deletion is still waiting, so it has to leave the queue unsent.
  press('modal-close-button');
  await act(async () => release());
  await waitFor(() => expect(advertsBeingDeleted()).toEqual([]));
  expect(requests('DeleteAds')).toBe(0);
  // The one call comes from hiding; the cancelled deletion adds none.
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(showAlert).not.toHaveBeenCalled();
});

it('counts an advert as deleted that another phone has deleted', async () => {
  const { onClose } = await open([withId('72')]);
  // The request fails, but the advert is gone on the server as well, so the wish is fulfilled: the
  // menu closes, no alert appears and the entry leaves the cache.
  answers.DeleteAds = Object.assign(new Error('No such advert'), { statusCode: 404 });
  answers.GetSmallAdsByIds = statesOf({ 72: Ad_State.AdStateRemoved });
  press('multiaction-delete');
  press('modal-activate-button');
  await waitFor(() => expect(requests('DeleteAds')).toBe(1));
  await act(async () => release());
  await waitFor(() => expect(onClose).toHaveBeenCalled());
  expect(showAlert).not.toHaveBeenCalled();
  expect(storedState('72')).toBeUndefined();
});

it('offers automatic republication first, and reports from where it was opened', async () => {
  // Starts as true, so that the last lines can prove it was reset.
  setPromoteVar(true);
  const { onClose } = await open();
  press('multiaction-republish');
  expect(openRoute).not.toHaveBeenCalled();
  press('republish-dont-show-this-message');
  press('modal-close-button');

  // The profile update has no prepared answer and stays pending, which shows that opening the next
  // screen doesn't wait for it.
  expect(requests('UpsertProfile')).toBe(1);
  expect(openRoute).toHaveBeenCalledWith(ScreenNamesEnum.REPUBLICATION);
  expect(addAnalyticsEvent).toHaveBeenCalledWith(
    'republish_success',
    expect.objectContaining({ ad_id: '7', location: 'ad_page_button' }),
  );
  expect(isSetFromAdScreen()).toBe(true);
  expect(setPromoteVar()).toBe(false);
  expect(onClose).toHaveBeenCalled();
});

it('opens the form without data of the previous advert', async () => {
  // Fills the form with values that differ from the initial ones, so that anything left over would
  // be noticed.
  setAdFormVars({ ...initialCreationVars, offerType: '776', hasAnimation: true });
  await open([{ ...advert, state: Ad_State.AdStateDraft }]);
  press('multiaction-edit');

  // A draft is opened under its own id but with `isEdit` false, and the fields set above are back
  // at their initial values.
  expect(setAdFormVars()).toMatchObject({
    edit: { editAdId: '7', isEdit: false },
    offerType: null,
    hasAnimation: false,
    selectedPackage: { alias: 'PACKAGE_ALIAS_BASIC', state: null, renew: false },
  });
  expect(openRoute).toHaveBeenCalledWith(ScreenNamesEnum.AD_FORM_ALL_STEPS);
});
