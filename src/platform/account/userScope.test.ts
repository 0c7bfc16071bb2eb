import { phoneStorage } from '@/platform/storage';
import { changeSignIns } from './session';
import { perUser, userStorage } from './userScope';

const people = ['ana', 'ion'].map((id) => ({ token: id, user: { id } }) as never);
const signIn = (currentId?: string) => changeSignIns({ currentId, connected: people });

const draft = userStorage('adFormVariables');

it('gives what a visitor or an earlier version has left to whoever signs in next, and to nobody else', async () => {
  await signIn();
  await phoneStorage.setItem('adFormVariables', '"left"');
  expect(await draft.read()).toBe('left');

  await signIn('ana');
  expect(await Promise.all([draft.read(), draft.read()])).toEqual(['left', 'left']);
  await signIn('ion');
  expect(await draft.read()).toBeNull();

  // a screen that a switch has closed stores for its own person
  await draft.write('of ana', 'ana');
  expect(await draft.read()).toBeNull();
  await signIn('ana');
  expect(await draft.read()).toBe('of ana');
});

it('remembers for each person apart', async () => {
  const asked = perUser(() => new Set<string>());
  await signIn('ana');
  const ofAna = asked();
  ofAna.add('a wish');
  await signIn('ion');
  expect(asked().size).toBe(0);
  await signIn('ana');
  expect(asked()).toBe(ofAna);
});
