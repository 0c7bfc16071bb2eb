import { AD_FORM_VARIABLES, initialCreationVars } from '@/config/adForm';
import { storage } from '@/platform/storage';
import { readDraft } from './localDraft';

const place = { id: '659', title: 'Autoturisme', url: 'cars' };
const whole = { ...initialCreationVars, category: place, subcategory: place };

test.each<[string, unknown, boolean]>([
  ['a whole draft', whole, true],
  ['one of an earlier version', { category: place, subcategory: place, features: [{ 2: {} }] }, true],
  ['no category', { ...whole, category: { title: 'Transport' } }, false],
  ['no subcategory, and so no form', { category: place }, false],
  ['no advert to edit', { ...whole, edit: null }, false],
  ['a title that is no text', { ...whole, category: { id: '1', title: { ro: 'Transport' } } }, false],
  ['something else', [1], false],
])('%s', async (_, stored, isDraft) => {
  await storage.setItem(AD_FORM_VARIABLES, JSON.stringify(stored));
  expect(!!(await readDraft())).toBe(isDraft);
});
