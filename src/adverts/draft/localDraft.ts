import { analyticsPersistData } from '@/analytics/funnels';
import {
  AD_FORM_VARIABLES,
  type AdFormVars,
  ANALYTICS_FORM_VARIABLES,
  initialCreationVars,
} from '@/config/adForm';
import type { AdFormValues } from '@/config/adFormTypes';
import { currentUserId, userStorage } from '@/platform/account/userScope';

const keptDraft = userStorage(AD_FORM_VARIABLES);
const keptAnalytics = userStorage(ANALYTICS_FORM_VARIABLES);

/** The advert in the making as it was left on this phone, with the form's values. */
export type AdFormDraft = Omit<AdFormVars, 'features'> & { features: AdFormValues };

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** Whether a stored value can stand in the place of another: its members too, as far as it has them. */
const fits = (value: unknown, model: unknown): boolean => {
  if (value === undefined || model === null) return true;
  // ids come as numbers too
  if (typeof model === 'string') return ['string', 'number'].includes(typeof value);
  if (value === null || kindOf(value) !== kindOf(model)) return false;
  return (
    kindOf(model) !== 'object' ||
    Object.entries(model as object).every(([key, member]) =>
      fits((value as Record<string, unknown>)[key], member),
    )
  );
};

/** The person's draft as it was left. One that was damaged counts as none: it would fail wherever it is shown. */
export async function readDraft(person = currentUserId()): Promise<AdFormDraft | undefined> {
  const draft = (await keptDraft.read(person)) as AdFormDraft | null;
  // earlier versions of the app kept a list of features
  const model = { ...initialCreationVars, features: null };
  const hasPlace = draft?.category?.id && draft.subcategory?.id;
  return hasPlace && fits(draft, model) ? draft : undefined;
}

/** The draft for the form of a new advert. What was typed in another subcategory has no place there. */
export async function readDraftOf({ subcategory }: AdFormVars): Promise<AdFormDraft | undefined> {
  const draft = await readDraft();
  const isForIt = String(draft?.subcategory?.id) === String(subcategory.id);
  return isForIt && kindOf(draft?.features) === 'object' ? draft : undefined;
}

/** A form that a log-out closes stores for the person who has filled it in. */
export async function storeDraft(variables: AdFormVars, features: AdFormValues, person: string) {
  const draft: AdFormDraft = { ...variables, features };
  const analytics = analyticsPersistData();
  await keptDraft.write(draft, person);
  await keptAnalytics.write(analytics, person);
}

export const readDraftAnalytics = () => keptAnalytics.read();

export const removeDraftValues = () => keptDraft.remove().catch(() => {});

export const removeDraft = (person = currentUserId()) =>
  Promise.all([keptDraft, keptAnalytics].map((kept) => kept.remove(person).catch(() => {})));

/**
 * For an advert that the server has. The draft may be another one: of a new advert while an older one was edited, or of
 * what was begun after the form had been left on the way.
 */
export async function removeDraftOf({ edit, unheard }: AdFormVars, isInForm: boolean, person: string) {
  if (edit.editAdId) return;
  const draft = isInForm ? undefined : await readDraft(person);
  const isOther =
    draft && !draft.unheard?.some(({ sentAt }) => unheard.some((sent) => sent.sentAt === sentAt));
  if (!isOther) await removeDraft(person);
}
