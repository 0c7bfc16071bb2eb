import { act, renderHook } from '@testing-library/react';
import { changeSignIns } from '@/platform/account/session';
import { useTypedState } from './useTypedState';

const people = ['ana', 'ion'].map((id) => ({ token: id, user: { id } }) as never);
const signIn = (currentId?: string) => changeSignIns({ currentId, connected: people });

/** Opens the form, and types where a text is given. */
const open = (text?: string) => {
  const { result, unmount } = renderHook(() => useTypedState('offer 7', { text: '' }));
  const before = result.current[0].text;
  if (text) act(() => result.current[1]({ text }));
  return { before, close: unmount };
};

test('what a person types waits for them when a sign-in closes their form, and for nobody else', () => {
  signIn('ana');
  open('as she wished').close();
  const { before, close } = open('100');
  expect(before).toBe('');

  // her sign-in has ended
  signIn();
  close();
  signIn('ion');
  expect(open().before).toBe('');
  signIn('ana');
  expect(open().before).toBe('100');
  expect(open().before).toBe('');
});
