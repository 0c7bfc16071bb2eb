import type { AdFormValues } from '@/config/adFormTypes';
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
