/*
 * Opens and closes one form under changing users, to show when its typed state comes back. A
 * normal close drops the text, an expired sign-in keeps it for its owner, and opening the form
 * takes it out of the store.
 */
import { act, renderHook } from '@testing-library/react';
import { expireSignIn, signInAs } from '@/testing/signInAs';
import { useTypedState } from './useTypedState';

/** Opens the form, and types the text, if any. */
const open = (text?: string) => {
  const { result, unmount } = renderHook(() => useTypedState('offer 7', { text: '' }));
  const before = result.current[0].text;
  if (text) act(() => result.current[1]({ text }));
  return { before, close: unmount };
};

test('the state of a form that a sign-in has closed is restored for the same user only', () => {
  signInAs({ id: 'ana' });
  open('as she wished').close();
  const { before, close } = open('100');
  expect(before).toBe('');

  // Must come before `close`, because the hook decides while unmounting whether to keep the state.
  expireSignIn();
  close();
  signInAs({ id: 'ion' });
  expect(open().before).toBe('');
  signInAs({ id: 'ana' });
  expect(open().before).toBe('100');
  expect(open().before).toBe('');
});
