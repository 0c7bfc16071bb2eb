import { act, renderHook } from '@testing-library/react';
import { accountService } from './service';
import { useDeviceRegistration } from './useDeviceRegistration';

jest.mock('@/platform/firstDrawing', () => ({ firstDrawing: Promise.resolve() }));

it('leaves the phone with who signed in last, however slow the request before is', async () => {
  const settle: (() => void)[] = [];
  const register = jest
    .spyOn(accountService, 'registerDevice')
    .mockImplementation(() => new Promise((resolve) => settle.push(() => resolve({}))));
  const owners = () => register.mock.calls.map(([, owner]) => owner);
  const settings = { appId: 'tavlo', projectId: 'tavlo', ignoreUserToken: false };

  const { rerender } = renderHook(({ token }) => useDeviceRegistration(settings, token), {
    initialProps: { token: 'ana' },
  });
  await act(async () => {});
  rerender({ token: 'ion' });
  rerender({ token: 'vlad' });
  await act(async () => {});
  expect(owners()).toEqual(['ana']);

  await act(async () => settle[0]?.());
  expect(owners()).toEqual(['ana', 'vlad']);
});
