import { equal } from '@wry/equality';
import type { AdFormVars } from '@/config/adForm';
import type { AdForm, AdFormValues } from '@/config/adFormTypes';
import { currentUserId, perUser } from '@/platform/account/userScope';

/** By advert id, in memory only. */
const unsavedEdits = perUser(() => new Map<string, AdFormValues>());

/** Keeps the changes of an existing advert whose form was closed by a link, for example, and not by the seller. */
export const storeEdits = (userId: string, adId: string, changed: AdFormValues) => {
  unsavedEdits(userId).set(adId, changed);
};

/** Returns the advert's changes and forgets them. */
export function takeEdits(adId: string, userId = currentUserId()) {
  const edits = unsavedEdits(userId);
  const changed = edits.get(adId);
  edits.delete(adId);
  return changed;
}

/** The values that differ from the server's. */
export function changedValues({ formState: { defaultValues }, getValues }: AdForm): AdFormValues {
  const changed = Object.entries(getValues()).filter(([id, value]) => !equal(value, defaultValues?.[id]));
  return Object.fromEntries(changed);
}

/** Identifies the advert that a pending photo belongs to: a new one by its subcategory, since it has no id. */
export const photoPlace = ({ edit, subcategory }: AdFormVars) =>
  edit.editAdId ? `advert ${edit.editAdId}` : `new advert in ${subcategory.id}`;
