/*
 * Loads a stored draft through the hook and compares the entire form state, not just the draft's
 * own members.
 */
import { act, renderHook } from '@testing-library/react';
import { AD_FORM_VARIABLES, initialCreationVars } from '@/config/adForm';
import { phoneStorage } from '@/platform/storage';
import { setAdFormVars } from '@/state/adForm';
import { useLocalDraftAd } from './useLocalDraftAd';

it('continues a draft of an earlier version as a new advert, even if another advert was edited before', async () => {
  const place = { id: '659', title: 'Autoturisme', url: 'cars' };
  const draft = { category: place, subcategory: place };
  await phoneStorage.setItem(AD_FORM_VARIABLES, JSON.stringify(draft));
  // This leftover `edit` must be gone after loading: merging the draft into the current values
  // would keep it and continue the draft as an edit.
  setAdFormVars({ ...initialCreationVars, edit: { isEdit: true, editAdId: '90100012', adState: null } });
  const { result } = renderHook(useLocalDraftAd);

  await act(async () => expect(await result.current.isLocalDraftAd()).toBe(true));

  expect(setAdFormVars()).toEqual({ ...initialCreationVars, ...draft });
});
