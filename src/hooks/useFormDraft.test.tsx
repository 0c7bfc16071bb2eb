/*
 * Follows one form's draft through closing, an expired sign-in and a change of user.
 */
import { act, renderHook } from '@testing-library/react';
import { expireSignIn, signInAs } from '@/testing/signInAs';
import { useFormDraft } from './useFormDraft';

/** Opens the form, and types the text, if any. */
const open = (text?: string) => {
  const { result, unmount } = renderHook(() => useFormDraft('offer 7', { text: '' }));
  // Read after the mount effect, so a restored draft is already in it.
  const before = result.current[0].text;
  if (text) act(() => result.current[1]({ text }));
  return { before, close: unmount };
};

test('restores the draft after an expired sign-in has closed the form, for the same user only', () => {
  signInAs({ id: 'ana' });
  open('as she wished').close();
  const { before, close } = open('100');
  expect(before).toBe('');

  // Must come before closing, since the hook decides on unmount whether to keep the draft.
  expireSignIn();
  close();
  signInAs({ id: 'ion' });
  expect(open().before).toBe('');
  signInAs({ id: 'ana' });
  expect(open().before).toBe('100');
  // The opening before has taken the draft out.
  expect(open().before).toBe('');
});
