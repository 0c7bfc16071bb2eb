/*
 * Signs in several users in turn and checks that stored values and in-memory instances stay with
 * their owner, and that a value without an owner goes to the next user.
 */
import { phoneStorage } from '@/platform/storage';
import { signInAs } from '@/testing/signInAs';
import { perUser, userStorage } from './userScope';

const draft = userStorage('adFormVariables');

it('gives what a visitor or an earlier version has stored only to the user who signs in next', async () => {
  await phoneStorage.setItem('adFormVariables', '"left"');
  expect(await draft.read()).toBe('left');

  await signInAs({ id: 'ana' });
  expect(await Promise.all([draft.read(), draft.read()])).toEqual(['left', 'left']);
  await signInAs({ id: 'ion' });
  expect(await draft.read()).toBeNull();

  // a screen that a switch has closed still writes for its own user
  await draft.write('of ana', 'ana');
  // The write has made "ana" the owner of the key again, so this read for "ion" first parks her
  // value under her own key, then finds nothing.
  expect(await draft.read()).toBeNull();
  await signInAs({ id: 'ana' });
  expect(await draft.read()).toBe('of ana');
});

it('keeps one instance for each user', async () => {
  const asked = perUser(() => new Set<string>());
  await signInAs({ id: 'ana' });
  const ofAna = asked();
  ofAna.add('a wish');
  await signInAs({ id: 'ion' });
  expect(asked().size).toBe(0);
  await signInAs({ id: 'ana' });
  expect(asked()).toBe(ofAna);
});
