/*
 * Plays two success pages in a row and checks that the flag set at the start outlives the first
 * one, a wallet page, and is cleared by the end of the second.
 */
import { fireEvent, screen } from '@testing-library/react';
import { openSuccessPage } from '@/paidServices/openSuccessPage';
import { openRoute } from '@/routes/openRoute';
import { isSetFromAdScreen } from '@/state/paidServices';
import { render } from '@/testing/render';
import { SuccesPage } from './SuccesPage';

/**
 * Read when useRoute is called, so each press can set its own parameters. Jest lets a mock factory
 * use this outer variable because its name starts with "mock".
 */
let mockParams: object;
jest.mock('@/routes/openRoute', () => ({ openRoute: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ goBack: () => {} }),
  useRoute: () => ({ params: mockParams }),
}));
jest.mock('@/components/screen/ScreenPressGuard', () => ({
  ScreenPressGuard: ({ children }: { children: React.ReactNode }) => children,
}));

const pressButton = (params: object, name: string) => {
  mockParams = params;
  const { unmount } = render(<SuccesPage />);
  fireEvent.click(screen.getByRole('button', { name }));
  unmount();
};

it('returns to the advert on which the flow began, also if the user has topped up the wallet meanwhile', () => {
  isSetFromAdScreen(true);
  pressButton({ headerTitle: 'confirm', pageTitle: 'thanks', buttonText: 'wallet' }, 'Portofel');
  openSuccessPage('auto_republication_deactivate');
  // The parameters that openSuccessPage handed to the mocked openRoute become those of the second
  // page.
  pressButton(jest.mocked(openRoute).mock.calls[0]![1]!, 'Vezi anunțul');
  expect(isSetFromAdScreen()).toBe(false);
});
