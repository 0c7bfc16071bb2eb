import { equal } from '@wry/equality';
import type { AdFormVars } from '@/config/adForm';
import type { AdForm, AdFormValues } from '@/config/adFormTypes';
import { currentUserId, perUser } from '@/platform/account/userScope';

/** By the advert, as long as the app runs: on the server it stands as it was, so nothing of it is a draft. */
const typedEdits = perUser(() => new Map<string, AdFormValues>());

/** What was changed in the form of an advert that something else than its seller has closed, as a link. */
export const keepEdits = (person: string, adId: string, changed: AdFormValues) => {
  typedEdits(person).set(adId, changed);
};

export function takeEdits(adId: string, person = currentUserId()) {
  const edits = typedEdits(person);
  const changed = edits.get(adId);
  edits.delete(adId);
  return changed;
}

/** What differs from the advert as the server has it. */
export function changedValues({ formState: { defaultValues }, getValues }: AdForm): AdFormValues {
  const changed = Object.entries(getValues()).filter(([id, value]) => !equal(value, defaultValues?.[id]));
  return Object.fromEntries(changed);
}

/** What a photo for the form's advert is asked for as. A new advert has no id, but a draft only fits its subcategory. */
export const photoPlace = ({ edit, subcategory }: AdFormVars) =>
  edit.editAdId ? `advert ${edit.editAdId}` : `new advert in ${subcategory.id}`;
