/*
 * Checks the count on stacks listed from the bottom screen up, with the form last. In the second
 * one the conversation at index 1 is the topmost screen that stays, so 4 - 1 - 1 = 2 close.
 */
import { ScreenNamesEnum } from '@/config/screenNames';
import { countScreensToClose } from './countScreensToClose';

const {
  MAIN_TABS,
  MESSAGE_USER,
  SUBCATEGORY_AD,
  AD_CREATION_SELECT_CATEGORY: CATEGORY,
  AD_CREATION_SELECT_SUBCATEGORY: SUBCATEGORY,
  AD_FORM_ALL_STEPS: FORM,
} = ScreenNamesEnum;

it.each([
  ['a new advert', [MAIN_TABS, CATEGORY, SUBCATEGORY, FORM], 3],
  ['one whose category was found by its name', [MAIN_TABS, MESSAGE_USER, CATEGORY, FORM], 2],
  ['an advert that was opened from a conversation', [MAIN_TABS, MESSAGE_USER, SUBCATEGORY_AD, FORM], 1],
])('leaves the form of %s', (_, open, count) => {
  expect(countScreensToClose(open.map((name) => ({ name })))).toBe(count);
});
