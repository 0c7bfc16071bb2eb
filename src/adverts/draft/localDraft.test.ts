/*
 * Checks which stored values count as a draft, when saving an advert removes the stored draft, and
 * which of two drafts is continued first. Stored values are written as JSON straight to phone
 * storage and read back through readDraft, so parsing and validation are covered too.
 */
import { clearPendingPhoto, storePendingPhoto } from '@/components/pictures/pendingPhoto';
import { AD_FORM_VARIABLES, type AdFormVars, initialCreationVars } from '@/config/adForm';
import { FeatureType } from '@/config/schemaTypes';
import { phoneStorage } from '@/platform/storage';
import { draftRecord, readDraft, removeDraftOf } from './localDraft';

const place = { id: '659', title: 'Autoturisme', url: 'cars' };
const whole = { ...initialCreationVars, category: place, subcategory: place };

// The last member tells whether readDraft accepts the value. Missing members pass, as in the
// second row, whose list of features passes too because asDraft doesn't check their type. A null
// edit fails, since only undefined counts as missing.
test.each<[string, unknown, boolean]>([
  ['a whole draft', whole, true],
  ['one of an earlier version', { category: place, subcategory: place, features: [{ 2: {} }] }, true],
  ['no category', { ...whole, category: { title: 'Transport' } }, false],
  ['no subcategory, and so no form', { category: place }, false],
  ['no advert to edit', { ...whole, edit: null }, false],
  ['a title that is no text', { ...whole, category: { id: '1', title: { ro: 'Transport' } } }, false],
  ['something else', [1], false],
])('%s', async (_, stored, isDraft) => {
  await phoneStorage.setItem(AD_FORM_VARIABLES, JSON.stringify(stored));
  expect(!!(await readDraft())).toBe(isDraft);
});

/**
 * Only sentAt matters here, as removeDraftOf compares nothing else.
 */
const sent = (sentAt: number) => ({ sentAt, subcategoryId: 659, titles: [], price: 0, photos: [] });
const edited = { ...whole, edit: { isEdit: true, editAdId: '1', adState: null } };

// The flags are isInForm and isGone. The stored draft holds sent(1), so a saved advert with
// sent(1) removes it and one with sent(2) doesn't. In the first row nothing is compared because
// the advert is still in the form, and in the last editAdId ends the removal at once.
test.each<[string, AdFormVars, boolean, boolean]>([
  ['of the advert in the form', whole, true, true],
  ['of one whose form was left while it was being sent', { ...whole, unheard: [sent(1)] }, false, true],
  ['of one begun after that', { ...whole, unheard: [sent(2)] }, false, false],
  ['of a new advert while another was edited', edited, true, false],
])('a saved advert and the draft %s', async (_, saved, isInForm, isGone) => {
  await phoneStorage.setItem(AD_FORM_VARIABLES, JSON.stringify({ ...whole, unheard: [sent(1)] }));
  await removeDraftOf(saved, isInForm, '');
  expect(!(await readDraft())).toBe(isGone);
});

test('an advert whose photo is pending is continued first, and the stored draft is kept', async () => {
  await phoneStorage.setItem(AD_FORM_VARIABLES, JSON.stringify(whole));
  const features = { 12: { type: FeatureType.FeatureTitle, value: { ro: 'Dacia' } } };
  await storePendingPhoto('new advert', draftRecord(whole, features));
  // Both places now hold a valid draft, and the features show that the pending one was taken.
  expect(await readDraft()).toMatchObject({ features });
  await clearPendingPhoto();
  expect(await readDraft()).toEqual(whole);
});
