import type { AnalyticsParams } from '@/analytics/analytics';
import { analyticsPersistData } from '@/analytics/funnels';
import { readPendingPhoto } from '@/components/pictures/pendingPhoto';
import {
  AD_FORM_VARIABLES,
  type AdFormVars,
  ANALYTICS_FORM_VARIABLES,
  initialCreationVars,
} from '@/config/adForm';
import type { AdFormValues } from '@/config/adFormTypes';
import { currentUserId, userStorage } from '@/platform/account/userScope';

const draftStorage = userStorage(AD_FORM_VARIABLES);
const analyticsStorage = userStorage(ANALYTICS_FORM_VARIABLES);

/** The unfinished advert that is stored on this phone, with the form's values. */
export type AdFormDraft = Omit<AdFormVars, 'features'> & { features: AdFormValues };

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : typeof value);

/** Whether a stored value has the type of `model`. Members may be missing, but none may have another type. */
const hasTypeOf = (value: unknown, model: unknown): boolean => {
  if (value === undefined || model === null) return true;
  // ids come as numbers too
  if (typeof model === 'string') return ['string', 'number'].includes(typeof value);
  if (value === null || kindOf(value) !== kindOf(model)) return false;
  return (
    kindOf(model) !== 'object' ||
    Object.entries(model as object).every(([key, member]) =>
      hasTypeOf((value as Record<string, unknown>)[key], member),
    )
  );
};

/** The value as a draft; undefined if it is damaged, since screens would fail to draw it. */
function asDraft(value: unknown): AdFormDraft | undefined {
  const draft = value as AdFormDraft | null | undefined;
  // earlier versions of the app kept a list of features
  const model = { ...initialCreationVars, features: null };
  const hasPlace = draft?.category?.id && draft.subcategory?.id;
  return hasPlace && hasTypeOf(draft, model) ? draft : undefined;
}

const readStoredDraft = async (userId: string) => asDraft(await draftStorage.read(userId));

/** A new advert, with the analytics parameters that its form has collected. */
type DraftRecord = { draft: AdFormDraft; analytics: AnalyticsParams };

export const draftRecord = (variables: AdFormVars, features: AdFormValues): DraftRecord => ({
  draft: { ...variables, features },
  analytics: analyticsPersistData(),
});

/** The new advert in whose form the camera was open when Android ended the app. */
const readPendingDraft = async () => ((await readPendingPhoto())?.typed ?? {}) as Partial<DraftRecord>;

/** The user's unfinished advert. */
export const readDraft = async () =>
  asDraft((await readPendingDraft()).draft) ?? (await readStoredDraft(currentUserId()));

/** The draft, if it belongs to the subcategory of the new advert. */
export async function readMatchingDraft({ subcategory }: AdFormVars): Promise<AdFormDraft | undefined> {
  const draft = await readDraft();
  const isSameSubcategory = String(draft?.subcategory?.id) === String(subcategory.id);
  return isSameSubcategory && kindOf(draft?.features) === 'object' ? draft : undefined;
}

/** Takes the user's id, since a sign-out may have closed the form. */
export async function storeDraft(variables: AdFormVars, features: AdFormValues, userId: string) {
  const { draft, analytics } = draftRecord(variables, features);
  await draftStorage.write(draft, userId);
  await analyticsStorage.write(analytics, userId);
}

export const readDraftAnalytics = async () =>
  (await readPendingDraft()).analytics ?? ((await analyticsStorage.read()) as AnalyticsParams | null);

export const removeDraftValues = () => draftStorage.remove().catch(() => {});

export const removeDraft = (userId = currentUserId()) =>
  Promise.all([draftStorage, analyticsStorage].map((storage) => storage.remove(userId).catch(() => {})));

/**
 * Removes the draft of an advert that the server has saved. The stored draft may be of another advert: a new one, if
 * an existing advert was edited, or one begun after the seller had left the form during the save.
 */
export async function removeDraftOf({ edit, unheard }: AdFormVars, isInForm: boolean, userId: string) {
  if (edit.editAdId) return;
  const draft = isInForm ? undefined : await readStoredDraft(userId);
  const isOtherAdvert =
    draft && !draft.unheard?.some(({ sentAt }) => unheard.some((sent) => sent.sentAt === sentAt));
  if (!isOtherAdvert) await removeDraft(userId);
}
