/*
 * Tests how a password change copes with a lost answer. The mocks act as a small server with one
 * password, which can do its work and still fail to answer. The steps build on each other, so
 * their order matters.
 */
import { renderHook } from '@testing-library/react';
import { AccountServiceError } from '@/platform/account/service';
import { changeOwnData, tryPassword } from '@/platform/account/signIn';
import { usePasswordChange } from './usePasswordChange';

jest.mock('@/platform/account/signIn');

/** The password on the server. */
let password = 'parola123';
let losesAnswers = false;

const answer = () => {
  if (losesAnswers) throw new TypeError('Network request failed');
};

beforeEach(() => {
  // The new password is stored before the answer can get lost. In the other order, a lost answer
  // would mean that nothing was saved.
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

it('treats a refused retry as a success if the new password is already valid, and no other refusal', async () => {
  // the user opens the form again for each attempt
  const save = (passwords: Parameters<ReturnType<typeof usePasswordChange>['save']>[0]) =>
    renderHook(usePasswordChange).result.current.save(passwords);
  const typed = { oldPassword: 'parola123', password: 'secret123' };

  // The server now has 'secret123', but the caller sees a network failure.
  losesAnswers = true;
  await expect(save(typed)).rejects.toThrow('Network request failed');
  losesAnswers = false;
  // This new password isn't the one remembered from the lost answer, so the refusal stands.
  await expect(save({ ...typed, password: 'secret456' })).rejects.toThrow('wrong_password');
  // The old password is refused again, but a sign-in with 'secret123' works, so the save resolves.
  await expect(save(typed)).resolves.toBeUndefined();
  await expect(save({ ...typed, oldPassword: 'parola321', password: 'other1234' })).rejects.toThrow(
    'wrong_password',
  );
  expect(password).toBe('secret123');
});
