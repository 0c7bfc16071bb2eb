import { renderHook } from '@testing-library/react';
import { AccountServiceError } from '@/platform/account/service';
import { changeOwnData, tryPassword } from '@/platform/account/signIn';
import { usePasswordChange } from './usePasswordChange';

jest.mock('@/platform/account/signIn');

/** The service, whose answers may get lost on their way. */
let password = 'parola123';
let isCutOff = false;

const answer = () => {
  if (isCutOff) throw new TypeError('Network request failed');
};

beforeEach(() => {
  jest.mocked(changeOwnData).mockImplementation(async (_part, data) => {
    const { oldPassword, newPassword } = data as { oldPassword: string; newPassword: string };
    if (oldPassword !== password) throw new AccountServiceError('wrong_password', 422);
    password = newPassword;
    answer();
  });
  jest.mocked(tryPassword).mockImplementation(async (_login, tried) => {
    answer();
    if (tried !== password) throw new AccountServiceError('wrong_credentials', 403);
  });
});

it('takes a refusal for a success once the new password holds, and never another one', async () => {
  // each time in a new form
  const save = (passwords: Parameters<ReturnType<typeof usePasswordChange>['save']>[0]) =>
    renderHook(usePasswordChange).result.current.save(passwords);
  const typed = { oldPassword: 'parola123', password: 'secret123' };

  isCutOff = true;
  await expect(save(typed)).rejects.toThrow('Network request failed');
  isCutOff = false;
  await expect(save({ ...typed, password: 'secret456' })).rejects.toThrow('wrong_password');
  await expect(save(typed)).resolves.toBeUndefined();
  await expect(save({ ...typed, oldPassword: 'parola321', password: 'other1234' })).rejects.toThrow(
    'wrong_password',
  );
  expect(password).toBe('secret123');
});
