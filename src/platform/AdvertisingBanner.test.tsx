/*
 * Renders the native banner with a mocked `WebView` that draws nothing and records its props,
 * which the tests then read or call as the platform would.
 */
import { render } from '@testing-library/react';
import type { WebViewProps } from 'react-native-webview';
import { openUrl } from './links';

/**
 * Jest lifts `jest.mock` above the other statements and lets its factory use outer variables only
 * if their names begin with `mock`.
 */
const mockView: { props?: WebViewProps } = {};
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockView.props = props;
    return null;
  },
}));
// It has to return a promise: the banner calls `.catch` on the result.
jest.mock('./links', () => ({ openUrl: jest.fn(async () => {}) }));

// by its full name: tests resolve to the browser's file otherwise
const { AdvertisingBanner } = jest.requireActual('./AdvertisingBanner.tsx');

it('keeps the cookies of other web pages on Android', () => {
  render(<AdvertisingBanner config={{ zoneId: 'top', sizes: [] }} title="" onFailure={() => {}} />);
  expect(mockView.props?.incognito).toBe(false);
});

it('opens the links of a banner in the browser, and loads its frames itself', () => {
  render(<AdvertisingBanner config={{ zoneId: 'top', sizes: [] }} title="" onFailure={() => {}} />);
  const mayOpen = (request: object) => mockView.props?.onShouldStartLoadWithRequest?.(request as never);
  // Before `onLoad` every request passes as a redirect, so both `false` expectations below would
  // fail.
  mockView.props?.onLoad?.({} as never);

  expect(mayOpen({ url: 'https://frame.example', isTopFrame: false })).toBe(true);
  expect(mayOpen({ url: 'https://shop.example/iphone', isTopFrame: true })).toBe(false);
  // Android doesn't name the frame
  expect(mayOpen({ url: 'https://shop.example/android' })).toBe(false);
  // `flat` joins the arguments of all calls, so this also proves that the frame's address wasn't
  // opened.
  expect(jest.mocked(openUrl).mock.calls.flat()).toEqual([
    'https://shop.example/iphone',
    'https://shop.example/android',
  ]);
});
