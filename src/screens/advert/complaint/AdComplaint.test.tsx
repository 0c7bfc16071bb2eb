/*
 * Runs the complaint form against a fake Apollo link that answers the reasons at once but holds
 * back the answer to the complaint. The test can therefore close the form before or after the
 * refusal and see where the message appears.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { act, fireEvent, screen } from '@testing-library/react';
import type { GraphQLError } from 'graphql';
import { showAlert } from '@/platform/alert';
import { render } from '@/testing/render';
import { signInAs } from '@/testing/signInAs';
import { AdComplaint } from './AdComplaint';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const reason = {
  id: '5',
  title: { ro: 'Alt motiv', ru: null, key: null },
  requiredDescription: false,
  allowedFiles: null,
};

const refusal = { message: 'Prea târziu' } as GraphQLError;
/**
 * Set when the mutation is subscribed to, so call it only after send. Each new complaint replaces
 * it.
 */
let refuse: () => void;
/**
 * The answers carry no __typename, so the cache must not add that field to the queries.
 */
const client = new ApolloClient({
  cache: new InMemoryCache({ addTypename: false }),
  link: new ApolloLink(
    ({ operationName }) =>
      new Observable((observer) => {
        if (operationName === 'AddComplaint') refuse = () => observer.next({ errors: [refusal] });
        else observer.next({ data: { complaints_ReasonsList: { canComplaint: true, reasons: [reason] } } });
      }),
  ),
});

/**
 * The async act lets the answer with the reasons arrive and render before the next step looks for
 * them.
 */
const open = () => act(async () => fireEvent.click(screen.getByTestId('ad-complain')));
const send = async () => {
  fireEvent.click(screen.getByRole('radio', { name: 'Alt motiv' }));
  await act(async () => fireEvent.click(screen.getByRole('button', { name: 'Trimite' })));
};
const close = () => fireEvent.click(screen.getByTestId('modal-close-button'));

beforeAll(() => signInAs({ id: '1' }));

it('reports a failed complaint once, in the form or, if that is closed, in an alert', async () => {
  render(<AdComplaint adId="7" />, { client, user: { id: '1' } });
  await open();
  await send();
  await act(async () => refuse());
  expect(screen.getByRole('alert').textContent).toBe('Prea târziu');

  // Closing the form drops the failure it showed, so it opens again without the old message.
  close();
  await open();
  expect(screen.queryByRole('alert')).toBeNull();

  // This time the form is closed while the request is still running, so the refusal has no form to
  // appear in and goes to showAlert.
  await send();
  close();
  await act(async () => refuse());
  expect(showAlert).toHaveBeenCalledWith('Prea târziu', '', expect.anything());
});
