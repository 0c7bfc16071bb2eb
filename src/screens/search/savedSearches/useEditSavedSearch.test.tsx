/*
 * Tests the edit form's state without its view: how typed, stored and passed values take
 * precedence over each other, and what confirming calls. The service answers only when a test says
 * so, which makes the time before the answer observable.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useEditSavedSearch } from './useEditSavedSearch';

/**
 * Set when the query reaches the service; calling it delivers the stored search.
 */
let answer: () => void;
const service = new ApolloLink(
  () =>
    new Observable((observer) => {
      // The cache adds `__typename` to the objects a query selects, so the answer has it at each
      // level.
      const subscription = {
        __typename: 'Subscription',
        ...{ id: '7', subcategoryId: null, title: 'Octavia', status: null, areNotificationsOn: true },
      };
      const form = { __typename: 'Form', subscription };
      answer = () => observer.next({ data: { userSubscription: { __typename: 'Subscriptions', form } } });
    }),
);

const open = (subscriptionId?: string) => {
  const client = new ApolloClient({ link: service, cache: new InMemoryCache() });
  const wrapper = ({ children }: PropsWithChildren) => (
    <ApolloProvider client={client}>{children}</ApolloProvider>
  );
  const calls = { handleSubscribe: jest.fn(), setToastMessage: jest.fn(), close: jest.fn() };
  const showToast = { value: false } as SharedValue<boolean>;
  const { result } = renderHook(
    () => useEditSavedSearch({ subscriptionId, subscriptionTitle: 'Mașini', showToast, ...calls }),
    { wrapper },
  );
  return { form: () => result.current, ...calls };
};

// Until the answer comes, the passed title is shown and the switch reads as off. The answer then
// turns the switch on but leaves the typed title alone. Saving trims the title, and the `false`
// means that notifications are not turned off.
it('fills in what the user has not changed, and saves only once the switch is known', async () => {
  const { form, handleSubscribe } = open('7');
  expect([form().itemTitle, form().areNotificationsOn, form().canSave]).toEqual(['Mașini', false, false]);
  act(() => form().setItemTitle(' Octavia 2 '));
  await act(async () => answer());
  expect([form().itemTitle, form().areNotificationsOn, form().canSave]).toEqual([' Octavia 2 ', true, true]);
  act(() => form().onConfirm());
  expect(handleSubscribe).toHaveBeenCalledWith('Octavia 2', false);
});

// Without an id nothing is requested, and notifications start as on. Confirming blanks empties the
// field, marks the error and makes none of the three calls, so the form stays open.
it('refuses a blank title without reporting success', () => {
  const { form, handleSubscribe, setToastMessage, close } = open();
  act(() => form().setItemTitle('  '));
  act(() => form().onConfirm());
  expect([form().itemTitle, form().hasError, form().areNotificationsOn]).toEqual(['', true, true]);
  expect([handleSubscribe, setToastMessage, close].map((call) => call.mock.calls.length)).toEqual([0, 0, 0]);
});
