/*
 * Tests the advert card with a real Apollo client whose link is a fake gateway: it records the
 * requests and answers only when a test says so. The card is rendered twice, which shows that both
 * copies share their favourite mark. The favourites live in a variable outside the components, so
 * they are emptied before each test.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache, Observable } from '@apollo/client';
import { act, fireEvent, screen, within } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { typePolicies } from '@/api/client/cachePolicies';
import { ScreenNamesEnum } from '@/config/screenNames';
import { languageReady } from '@/i18n/i18n';
import { showAlert } from '@/platform/alert';
import { openRoute } from '@/routes/openRoute';
import { favoritesStorageLocal } from '@/state/favorites';
import { render } from '@/testing/render';
import { AdListItem } from './AdListItem';

// Jest hoists these calls above the imports, so the card and the test get the same mocked modules.
jest.mock('@/analytics/analytics');
jest.mock('@/platform/alert');
jest.mock('@/platform/haptics');
jest.mock('@/routes/openRoute');
// Replaces only `getInMemoryUser`; the rest of the module stays real.
jest.mock('@/platform/account/auth', () => ({
  ...jest.requireActual('@/platform/account/auth'),
  getInMemoryUser: jest.fn(async () => ({ id: 'ana' })),
}));

const FAVORITES = gql`
  query ($input: Input) {
    favorites(input: $input) {
      favorites {
        id
      }
    }
  }
`;

type Gateway = {
  sent: [string, unknown][];
  /** Answers the pending requests, the latest first, or refuses them with this message. */
  answer(refusal?: string): Promise<void>;
};

function startGateway(): Gateway & { link: ApolloLink } {
  const sent: Gateway['sent'] = [];
  let waiting: ((refusal?: string) => void)[] = [];
  // Any operation gets the same answer, which holds the fields of both favourite mutations, so the
  // link needn't tell them apart.
  const link = new ApolloLink(({ operationName, variables: { input } }) => {
    sent.push([operationName, input]);
    // The nested parents give the analytics their numbers: subcategory 3 lies in 2, which lies in
    // 1, so the event is expected with category 1 and subcategory 3.
    const upsertFavorite = {
      __typename: 'Favorites_Favorite',
      id: input.adId,
      adId: input.adId,
      date: 1,
      updated: 1,
      note: '',
      ad: {
        __typename: 'Advert',
        id: input.adId,
        subCategory: { id: 3, parent: { id: 2, parent: { id: 1 } } },
      },
    };
    // Keeps the request pending by storing its reply instead of sending it.
    return new Observable((observer) => {
      waiting.push((message) => {
        observer.next(
          message ? { errors: [{ message }] } : { data: { upsertFavorite, deleteFavorites: true } },
        );
        observer.complete();
      });
    });
  });
  const answer = (refusal?: string) =>
    act(async () => {
      // Latest first, so that an outdated answer arrives after the newer one.
      for (const respond of waiting.reverse()) respond(refusal);
      waiting = [];
      // Waits for a timer inside `act`, so that the promises and renders set off by the answers
      // are done before the test goes on.
      await new Promise((resolve) => setTimeout(resolve));
    });
  return { link, sent, answer };
}

type CardProps = Partial<ComponentProps<typeof AdListItem>>;

/** The same advert in two lists. */
function show(isLogined: boolean, props: CardProps = {}) {
  const gateway = startGateway();
  // A new cache for each call, with the app's own policies, so that lists are stored as they are
  // in the app.
  const client = new ApolloClient({ link: gateway.link, cache: new InMemoryCache({ typePolicies }) });
  const card = <AdListItem ad={{ id: '7', title: 'Bicicletă' }} cardType="horizontal" {...props} />;
  render(
    <>
      {card}
      {card}
    </>,
    { client, user: isLogined ? { id: 'ana' } : undefined },
  );
  return { ...gateway, client };
}

/**
 * Takes the last word of the test id: `ad-list-item-icon-favorite active` gives `active`.
 */
const marks = () =>
  screen.getAllByTestId(/^ad-list-item-icon-favorite/).map((heart) => heart.dataset.testid?.split(' ').pop());
/**
 * Presses only the first card's heart, so a change in the second one comes from the shared state.
 */
const pressHeart = () => act(() => fireEvent.click(screen.getAllByTestId(/^ad-list-item-icon/)[0]!));
const local = () => favoritesStorageLocal().favorites;
const storeFavorites = (favorites: string[]) => favoritesStorageLocal({ favorites, lastUpdated: new Date() });

beforeAll(() => languageReady);
// Clearing forgets the calls but keeps the implementations, so `getInMemoryUser` still answers.
beforeEach(() => {
  jest.clearAllMocks();
  storeFavorites([]);
});

describe('a press on the card', () => {
  const token = { input: { token: 'click' } };

  // The last two columns are the requests expected at the gateway and the number of analytics
  // events.
  it.each<[string, boolean, CardProps, string[], number]>([
    ['a promoted advert', false, { adType: 'booster', clickToken: 'click' }, ['RegisterBoosterClick'], 1],
    ['a promoted advert without a token', true, { adType: 'booster' }, [], 0],
    [
      'a recommended advert',
      true,
      { adType: 'recommended', clickToken: 'click' },
      ['RegisterRecommendationsClick'],
      0,
    ],
    ['a recommended advert, signed out', false, { adType: 'recommended', clickToken: 'click' }, [], 0],
  ])('opens %s and registers what belongs to it, once', (_, isLogined, props, operations, events) => {
    // Records the sequence: the list's own handler has to run before the screen opens.
    const order: string[] = [];
    jest.mocked(openRoute).mockImplementation(() => void order.push('opened'));
    const { sent } = show(isLogined, { ...props, handlePressOnAd: () => order.push('list'), index: 4 });
    act(() => fireEvent.click(screen.getAllByText('Bicicletă')[0]!));

    expect(order).toEqual(['list', 'opened']);
    expect(openRoute).toHaveBeenCalledWith(
      ScreenNamesEnum.SUBCATEGORY_AD,
      expect.objectContaining({ id: '7', images: [], index: 4 }),
    );
    expect(sent).toEqual(operations.map((operation) => [operation, token.input]));
    expect(addAnalyticsEvent).toHaveBeenCalledTimes(events);
  });

  it.each([[undefined], [jest.fn()]])('may take a second, unless the list has a long press: %p', (onHold) => {
    show(false, { handleLongPressOnAd: onHold });
    const title = screen.getAllByText('Bicicletă')[0]!;
    // Switched on after rendering, so that only the press runs on fake time, and off again before
    // the checks, because `answer` needs real timers.
    jest.useFakeTimers();
    act(() => {
      fireEvent.mouseDown(title);
      jest.advanceTimersByTime(1000);
      fireEvent.mouseUp(title);
      fireEvent.click(title);
    });
    jest.useRealTimers();

    // With a long press handler, the click that follows the release must not open the advert as
    // well.
    expect(openRoute).toHaveBeenCalledTimes(onHold ? 0 : 1);
    if (onHold) expect(onHold).toHaveBeenCalledTimes(1);
  });
});

it('is one button by its texts, with the heart beside it', () => {
  show(true);
  const [card] = screen.getAllByRole('button', { name: 'Bicicletă' });
  // The heart must lie beside the card's button and not inside it, as nested buttons can't be told
  // apart by screen readers.
  expect(within(card!).queryByRole('button')).toBeNull();
  expect(screen.getAllByRole('button', { name: 'Favorite: Bicicletă', pressed: false })).toHaveLength(2);
});

it('says that it is promoted', () => {
  show(false, { adType: 'booster' });
  expect(screen.getAllByRole('button', { name: 'Promovat Bicicletă' })).toHaveLength(2);
});

describe('a press on the heart', () => {
  it('marks every card at once, reports it, and puts the advert first in every stored list', async () => {
    const { sent, answer, client } = show(true);
    // Two different inputs make two separately stored lists, and both have to change.
    const lists = [{ query: 'a' }, { subCategoryId: 5 }].map((input) => ({
      query: FAVORITES,
      variables: { input },
    }));
    for (const list of lists) {
      const favorites = ['8', '7'].map((id) => ({ __typename: 'Favorites_Favorite', id }));
      client.writeQuery({ ...list, data: { favorites: { __typename: 'List', favorites } } });
    }

    pressHeart();
    expect(marks()).toEqual(['active', 'active']);
    // a second press waits for the answer
    pressHeart();
    // an older list from the server arrives
    act(() => void storeFavorites(['8']));
    await answer();

    expect(sent).toEqual([['UpsertFavorite', { adId: '7', note: '' }]]);
    // The local list was replaced by `8` during the request, so 7 has to be added again and comes
    // last. In the cached lists below, which already held 7 in second place, it moves to the
    // front.
    expect(local()).toEqual(['8', '7']);
    expect(jest.mocked(addAnalyticsEvent).mock.calls).toEqual([
      ['add_to_favorites', { location: 'ads_list', ad_id: '7', category: 1, subcategory: 3 }],
    ]);
    for (const list of lists)
      expect(client.readQuery(list).favorites.favorites).toMatchObject([{ id: '7' }, { id: '8' }]);

    pressHeart();
    expect(marks()).toEqual(['inactive', 'inactive']);
    await answer();
    expect(client.readQuery(lists[0]!).favorites.favorites).toMatchObject([{ id: '8' }]);
    // Still the one event from adding: a removal isn't reported.
    expect(addAnalyticsEvent).toHaveBeenCalledTimes(1);
  });

  it('takes presses again when its request hangs, and the late answer changes nothing', async () => {
    const { sent, answer } = show(true);
    pressHeart();
    const later = Date.now() + 10_000;
    // Moves the clock ten seconds ahead without waiting, long enough for the card to give up on
    // the first request.
    jest.spyOn(Date, 'now').mockReturnValue(later);
    pressHeart();
    jest.mocked(Date.now).mockRestore();
    expect(sent.map(([operation]) => operation)).toEqual(['UpsertFavorite', 'DeleteFavorites']);

    // The removal is answered first and the older addition after it, which must not mark the
    // hearts again.
    await answer();
    expect(marks()).toEqual(['inactive', 'inactive']);
  });

  it.each([
    ['added', [], 'Eroare la adăugarea anunțului în favorite'],
    ['removed', ['7'], 'Eroare la ștergerea anunțului din favorite'],
  ])('goes back with a message when a favourite can’t be %s', async (_, before, title) => {
    storeFavorites(before);
    const { answer } = show(true);
    pressHeart();
    // Makes sure that the press did change the list, as the check after the refusal would
    // otherwise prove nothing.
    expect(local()).not.toEqual(before);
    await answer('Prea multe cereri');

    expect(local()).toEqual(before);
    expect(showAlert).toHaveBeenCalledWith(title, 'Prea multe cereri');
  });

  it('signed out, waits for the sign-in', () => {
    // The stored list holds 7, yet signed out the hearts are inactive. The press therefore means
    // adding, and after the sign-in an addition is sent, not a removal.
    storeFavorites(['7']);
    const { sent } = show(false);
    expect(marks()).toEqual(['inactive', 'inactive']);
    pressHeart();
    expect(sent).toEqual([]);

    const [name, params] = jest.mocked(openRoute).mock.calls[0]!;
    expect(name).toBe(ScreenNamesEnum.MULTI_ACCOUNTING);
    // the card hasn't re-rendered since the sign-in
    act(() => (params as { onCompleted(): void }).onCompleted());
    expect(sent).toEqual([['UpsertFavorite', { adId: '7', note: '' }]]);
    // The press is completed without asking for the sign-in a second time.
    expect(openRoute).toHaveBeenCalledTimes(1);
  });
});
