/*
 * Runs the hook against a mocked push-token source and a spied `registerDevice`, then compares the
 * owners or tokens that reached the service. The first test settles each request by hand to
 * control their order; the second lets them succeed at once.
 */
import { act, renderHook } from '@testing-library/react';
import { accountService } from './service';
import { useDeviceRegistration } from './useDeviceRegistration';

jest.mock('@/platform/firstScreen', () => ({ firstScreenShown: Promise.resolve() }));
/**
 * Jest hoists `jest.mock` above this line and lets its factory use outer variables only if their
 * names begin with `mock`. The fields are read later, when the hook calls the functions.
 */
const mockPhone = { token: 'first', tell: (_token: string) => {} };
jest.mock('@/platform/notifications', () => ({
  getPushToken: async () => mockPhone.token,
  onPushToken: (listener: (token: string) => void) => {
    mockPhone.tell = listener;
    return () => {};
  },
}));

const settings = { appId: 'tavlo', projectId: 'tavlo', ignoreUserToken: false };

it('registers the phone for the user who signed in last, even if the request before is slow', async () => {
  const settle: (() => void)[] = [];
  const register = jest
    .spyOn(accountService, 'registerDevice')
    .mockImplementation(() => new Promise((resolve) => settle.push(() => resolve({}))));
  const owners = () => register.mock.calls.map(([, owner]) => owner);
  const { rerender } = renderHook(({ token }) => useDeviceRegistration(settings, token), {
    initialProps: { token: 'ana' },
  });
  await act(async () => {});
  rerender({ token: 'ion' });
  rerender({ token: 'vlad' });
  await act(async () => {});
  // The request for "ana" is still pending, so the one for "vlad" waits behind it. "ion" was
  // replaced before its registration could start.
  expect(owners()).toEqual(['ana']);

  await act(async () => settle[0]?.());
  expect(owners()).toEqual(['ana', 'vlad']);
  // Requests queue behind one promise of the module, so one left pending here would also hold up
  // the next test.
  await act(async () => settle[1]?.());
});

it('registers a new push token once', async () => {
  const register = jest.spyOn(accountService, 'registerDevice').mockReset().mockResolvedValue({});
  renderHook(() => useDeviceRegistration(settings, 'ana'));
  await act(async () => {});
  // Set before the listener is told, because the hook asks `getPushToken` again instead of using
  // the token it hears.
  mockPhone.token = 'second';
  for (const token of ['first', 'second', 'second']) await act(async () => mockPhone.tell(token));
  expect(register.mock.calls.map(([{ deviceToken }]) => deviceToken)).toEqual(['first', 'second']);
});
