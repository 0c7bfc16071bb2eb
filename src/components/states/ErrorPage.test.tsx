/*
 * Checks the texts that the error page derives from a failure, and the course of a retry that
 * fails: spinner, button text, announcement.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { i18n } from '@/i18n/i18n';
import { render } from '@/testing/render';
import ErrorPage from './ErrorPage';

// The first two rows differ only in one capital letter: just the exact message counts as a network
// failure. The texts are functions, so they are translated when the test runs.
it.each([
  ['Network request failed', () => [i18n.t('no_network'), i18n.t('network_failed')]],
  ['network request failed', () => [i18n.t('error'), `${i18n.t('error_happened')}network request failed`]],
  ['No such advert', () => [i18n.t('error'), `${i18n.t('error_happened')}No such advert`]],
])('shows texts for the failure "%s"', (message, texts) => {
  const { container } = render(<ErrorPage error={{ message }} />);
  expect(container.textContent).toContain(texts().join(''));
  expect(screen.queryByTestId('error-page-repeat-button')).toBeNull();
});

it('shows a spinner during a retry, and announces when it has failed again', async () => {
  // Calling `refetch` replaces this, so the test decides when the pending request fails.
  let fail = () => {};
  const refetch = () => new Promise((_, reject) => (fail = () => reject(new Error())));
  render(<ErrorPage refetch={refetch} />);
  const button = screen.getByTestId('error-page-repeat-button');
  fireEvent.click(button);
  expect(button.textContent).toBe('');
  await act(async () => fail());
  expect(button.textContent).toBe(i18n.t('repeat'));
  // One is the title, the other the announcement, which comes 300 ms after the failure; `waitFor`
  // waits longer than that by default.
  await waitFor(() => expect(screen.getAllByText(i18n.t('error'))).toHaveLength(2));
});
