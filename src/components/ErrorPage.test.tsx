/*
 * Checks how ErrorPage words a failure: one exact message, case included, gets the texts about the
 * network, and others follow a general introduction.
 */
import { render, screen } from '@testing-library/react';
import { ThemeProvider } from 'styled-components/native';
import { i18n } from '@/i18n/i18n';
import { lightTheme } from '@/theme/themes';
import ErrorPage from './ErrorPage';

// The texts are functions, so that they are translated when the test runs, not while the table is
// built.
it.each([
  ['Network request failed', () => [i18n.t('no_network'), i18n.t('network_failed')]],
  ['network request failed', () => [i18n.t('error'), `${i18n.t('error_happened')}network request failed`]],
  ['No such advert', () => [i18n.t('error'), `${i18n.t('error_happened')}No such advert`]],
])('words the failure "%s"', (message, texts) => {
  const { container } = render(
    <ThemeProvider theme={lightTheme}>
      <ErrorPage error={{ message }} />
    </ThemeProvider>,
  );
  // textContent has no separator between elements, hence the plain join.
  expect(container.textContent).toContain(texts().join(''));
  expect(screen.queryByTestId('error-page-repeat-button')).toBeNull();
});
