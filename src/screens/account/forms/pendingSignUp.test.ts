/*
 * Checks on a fake clock what a kept sign-up gives back.
 */
import { keepSignUp, keptSignUp } from './pendingSignUp';

it('offers a pending sign-up again without the typed password, while its code is valid', () => {
  jest.useFakeTimers();
  const registration = { login: 'mihai', phone: '069555444', password: 'secret123' };
  keepSignUp({ registrationId: '7', data: registration, typed: registration });

  expect(keptSignUp()).toMatchObject({ data: registration, typed: { login: 'mihai', password: '' } });
  // An age equal to the lifetime has already expired, as `keptSignUp` asks for a smaller one.
  jest.advanceTimersByTime(15 * 60_000);
  expect(keptSignUp()).toBeUndefined();
});
