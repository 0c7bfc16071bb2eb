import { analyticsPersistData } from '@/analytics/funnels';
import { AD_FORM_VARIABLES, type AdFormVars, ANALYTICS_FORM_VARIABLES } from '@/config/adForm';
import type { AdFormValues } from '@/config/adFormTypes';
import { storage } from '@/platform/storage';

/** The advert in the making as it was left on this phone, with the form's values. */
export type AdFormDraft = Omit<AdFormVars, 'features'> & { features: AdFormValues };

/** A stored value, or nothing when there is none or it can't be read. */
export async function readStored(key: string) {
  try {
    return JSON.parse((await storage.getItem(key)) ?? 'null');
  } catch {
    return null;
  }
}

/** The draft for the form of a new advert. What was typed in another subcategory has no place there. */
export async function readDraftOf({ subcategory }: AdFormVars): Promise<AdFormDraft | undefined> {
  const draft = await readStored(AD_FORM_VARIABLES);
  const isForIt = String(draft?.subcategory?.id) === String(subcategory.id);
  // earlier versions of the app kept a list
  return isForIt && draft.features && !Array.isArray(draft.features) ? draft : undefined;
}

export async function storeDraft(variables: AdFormVars, features: AdFormValues) {
  const draft: AdFormDraft = { ...variables, features };
  const analytics = JSON.stringify(analyticsPersistData());
  await storage.setItem(AD_FORM_VARIABLES, JSON.stringify(draft));
  await storage.setItem(ANALYTICS_FORM_VARIABLES, analytics);
}

const remove = (key: string) => storage.removeItem(key).catch(() => {});

export const removeDraftValues = () => remove(AD_FORM_VARIABLES);

export const removeDraft = () => Promise.all([AD_FORM_VARIABLES, ANALYTICS_FORM_VARIABLES].map(remove));
