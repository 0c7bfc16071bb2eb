/*
 * Runs useOwnAdverts with a real Apollo cache inside a two-screen stack, to see when a renewed
 * advert moves to the top of the stored list. The link answers the first list request and leaves
 * later ones pending, so a new order can come only from the hook's own edits of the cache. The
 * test renews an advert while the list is visible, covers the list with another screen, then goes
 * back.
 */
import {
  ApolloClient,
  ApolloLink,
  ApolloProvider,
  InMemoryCache,
  Observable,
  type Reference,
} from '@apollo/client';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { typePolicies } from '@/api/client/cachePolicies';
import { outdate } from '@/api/client/changes';
import { Ad_State } from '@/config/schemaTypes';
import { announceOwnAdverts } from '@/state/ownAdverts';
import { ownTabs } from './ownTabs';
import { useOwnAdverts } from './useOwnAdverts';

const state = Ad_State.AdStatePublic;
/**
 * A higher reseted means a later renewal, so 300, 200, 100 starts as newest first.
 */
const advert = (id: string, reseted: number) => ({
  __typename: 'Advert',
  id,
  state,
  isExpired: false,
  reseted,
});

it('moves a renewed advert to the top once the list is covered, and keeps the order of the others', async () => {
  // the cache logs an error for each field that this answer lacks
  jest.spyOn(console, 'error').mockImplementation();
  let asked = 0;
  const ads = [advert('3', 300), advert('2', 200), advert('1', 100)];
  const client = new ApolloClient({
    cache: new InMemoryCache({ typePolicies }),
    link: new ApolloLink(({ operationName }) => {
      // Other operations, such as the one for view counts, get empty data and don't raise the
      // number of list requests.
      if (operationName !== 'CabinetAds') return Observable.of({ data: null });
      asked += 1;
      // A later list request stays open for good, so no answer can overwrite the order under test.
      return asked === 1
        ? Observable.of({ data: { cabinetAds: { __typename: 'Ads_CabinetAds', ads, counters: null } } })
        : new Observable(() => {});
    }),
  });
  const navigation = createNavigationContainerRef();
  const Stack = createNativeStackNavigator();
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="List">{() => children}</Stack.Screen>
          <Stack.Screen name="Advert">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </ApolloProvider>
  );
  renderHook(() => useOwnAdverts(ownTabs[0]!, true), { wrapper });
  // Reads the stored references and not the rendered rows: "Advert:3" becomes "3", so the list
  // reads "3 2 1".
  const rows = () => {
    const cacheContent = client.cache.extract() as {
      ROOT_QUERY?: { 'cabinetAds:CABINET_TAB_ALL'?: { ads: Reference[] } };
    };
    return cacheContent.ROOT_QUERY?.['cabinetAds:CABINET_TAB_ALL']?.ads
      .map(({ __ref }) => __ref.replace('Advert:', ''))
      .join(' ');
  };
  await waitFor(() => expect(rows()).toBe('3 2 1'));

  // after a lost answer, adverts that were not renewed are announced, too
  await act(async () => {
    // Raises advert 1 to 400, above the 300 of the top row. Advert 2 keeps its 200, although it is
    // announced as renewed as well.
    client.cache.modify({
      id: 'Advert:1',
      fields: (value, { fieldName }) => (fieldName === 'reseted' ? 400 : value),
    });
    outdate(['cabinetAds']);
    for (const id of ['2', '1']) announceOwnAdverts({ ids: [id], state, areRenewed: true });
    // The hook handles an announcement in a timeout of its own. This one is queued later, so both
    // announcements have been handled when it ends.
    await new Promise((resolve) => setTimeout(resolve));
  });
  // The list is still focused, so its order must hold.
  expect(rows()).toBe('3 2 1');
  act(() => navigation.dispatch(StackActions.push('Advert')));
  // Losing focus triggers the move. Only 400 beats the former top's 300, so advert 1 goes first
  // and advert 2 stays below 3.
  expect(rows()).toBe('1 3 2');

  // Spies only from here on, so that just the requests caused by going back count.
  const ask = jest.spyOn(client, 'query');
  await act(async () => {
    navigation.goBack();
    await new Promise((resolve) => setTimeout(resolve));
  });
  expect(ask).not.toHaveBeenCalled();
});
