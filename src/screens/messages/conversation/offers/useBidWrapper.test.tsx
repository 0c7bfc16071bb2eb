/*
 * Checks how useBidWrapper behaves when the response to an answer is lost or slow. Each Apollo
 * link here plays the service, and draw renders the hook with that client and stub conversation
 * actions. The pending answers live outside the component and both tests use message 5, so each
 * run has to finish its answer before the next one starts.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import { ConversationActionsContext } from '../ConversationActions';
import { useBidWrapper } from './useBidWrapper';

type Props = Parameters<typeof useBidWrapper>[0];

const bid = { id: '7', status: 'STARTED_BID', active: true } as Props['bid'];
/**
 * An incoming message makes its sender, user 2, the contact to whom the answer goes.
 */
const message = { id: 5, direction: 'incoming', senderUserId: '2', bid } as Props['message'];

/** A conversation with many messages after the offer. */
const chat = (hasArrived: boolean) =>
  new ApolloLink(
    ({ operationName, variables }) =>
      new Observable((observer) => {
        // The mutation fails as if the connection broke, which leaves the result to the follow-up
        // query.
        if (operationName !== 'UserMessage') return observer.error(new Error('Network request failed'));
        const status = hasArrived ? 'ACCEPTED_BID' : 'STARTED_BID';
        const around = [{ id: 5, bid: { ...bid, status } }];
        // The offer is returned only to a query around message 5. Any other query gets message 99,
        // so a check that looked just at the newest messages would miss the accepted offer.
        observer.next({
          data: { userMessage: { messages: variables.aroundMsgId === 5 ? around : [{ id: 99, bid: null }] } },
        });
        observer.complete();
      }),
  );

/**
 * The cached messages are empty and catching up does nothing, so the outcome can come only from
 * the link.
 */
const draw = (client: ApolloClient<object>, showFailure = jest.fn()) => {
  const actions = { showFailure, goToEnd: () => {}, catchUp: async () => {}, readCached: () => [] };
  return renderHook(() => useBidWrapper({ bid, message }), {
    wrapper: ({ children }) => (
      <ApolloProvider client={client}>
        <ConversationActionsContext value={actions}>{children}</ConversationActionsContext>
      </ApolloProvider>
    ),
  });
};

test.each([true, false])(
  'an accepted offer far above the newest messages is found: %s',
  async (hasArrived) => {
    const client = new ApolloClient({ link: chat(hasArrived), cache: new InMemoryCache() });
    const showFailure = jest.fn();
    const { result } = draw(client, showFailure);
    expect(await act(() => result.current.accept())).toBe(hasArrived);
    expect(showFailure).toHaveBeenCalledTimes(hasArrived ? 0 : 1);
  },
);

test('a reopened conversation sends no second answer while the first is pending', async () => {
  const sent: string[] = [];
  let reply = () => {};
  const slow = new ApolloLink(
    ({ operationName }) =>
      new Observable((observer) => {
        // Records each operation that reaches the link, to prove at the end that the refusal never
        // did.
        sent.push(operationName);
        reply = () => {
          observer.next({ data: { acceptBid: { message: 'ok' } } });
          observer.complete();
        };
      }),
  );
  const client = new ApolloClient({ link: slow, cache: new InMemoryCache() });
  const before = draw(client);
  // Not awaited, because the request stays open until reply is called.
  act(() => void before.result.current.accept());
  before.unmount();

  // A second hook with the same client stands for the reopened conversation. It must find the
  // answer that the unmounted one started.
  const { result } = draw(client);
  expect(result.current.pending).toBe('accept');
  expect(await act(() => result.current.refuse())).toBe(false);
  // The reply reaches the request of the unmounted hook, which still has to clear the pending
  // answer for the new one.
  await act(async () => reply());
  expect(result.current.pending).toBeUndefined();
  expect(sent).toEqual(['AcceptBid']);
});
