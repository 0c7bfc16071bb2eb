/*
 * Checks that a private page's request to clear Android's shared cookies waits until no page is
 * open, with mocks for the native view and for the clearing itself.
 */
import { render } from '@testing-library/react';
import type { WebViewProps as NativeProps } from 'react-native-webview';

const mockView: { props?: NativeProps } = {};
jest.mock('react-native-webview', () => ({
  WebView: (props: NativeProps) => {
    mockView.props = props;
    return null;
  },
}));
/**
 * Calls back at once, as if the cookies were already gone.
 */
const mockClear = jest.fn((callback: () => void) => callback());
jest.mock('react-native-web/dist/index', () => ({
  ...jest.requireActual('react-native-web/dist/index'),
  Networking: { clearCookies: (callback: () => void) => mockClear(callback) },
}));
jest.mock('./cookies', () => jest.requireActual('./cookies.ts'));

// the browser has files of its own
const { WebView } = jest.requireActual<typeof import('./WebView')>('./WebView.tsx');

it('on Android clears the cookies of a private page only after the other pages have closed', () => {
  const page = { title: '', renderFailure: () => <div /> };
  const bank = render(<WebView {...page} address="https://bank.example" />);
  const tariffs = render(<WebView {...page} address="https://site.example" isPrivate />);
  // The mock keeps the props of the last view rendered, here the private one.
  expect(mockView.props?.incognito).toBe(false);
  tariffs.unmount();
  // The private page has closed, but the bank's page still needs its cookies.
  expect(mockClear).not.toHaveBeenCalled();
  bank.unmount();
  expect(mockClear).toHaveBeenCalled();
});
