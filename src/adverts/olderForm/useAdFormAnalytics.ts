/*
 * Reports the steps of creating an advert to analytics. The events for the offer type and the
 * first field take their parameters from `setAdFormVars`, while the draft event reads
 * `setAdFormVariables`, the state that the older form edits. Both are read at the moment of the
 * call, so an event describes the form as it is then.
 */
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { analyticsPersistData } from '@/analytics/funnels';
import { useAdFormAnalytics as useFormAnalytics } from '@/analytics/useAdFormAnalytics';
import { setAdFormVariables, setAdFormVars } from '@/state/adForm';
import type { FeatureEntry } from './features';

/** Most steps report the values of the current form. */
const advertNow = () => {
  const { offerType, category, subcategory } = setAdFormVars();
  return { offerType, category: category.id, subcategory: subcategory.id };
};

const saveDraft = () => {
  const { offerType, category, subcategory } = setAdFormVariables();
  // `Number` gives 0 for an empty offer type and NaN for text without a number; `||` turns both
  // into `undefined`.
  addAnalyticsEvent(AnalyticsEventsEnum.CREATE_DRAFT, {
    category: Number(category.id),
    subcategory: Number(subcategory.id),
    offer_type: Number(offerType) || undefined,
    location: analyticsPersistData().location,
  });
};

/** Analytics of the advert's creation for the older form. */
export function useAdFormAnalytics() {
  const { sendOfferType, sendFirstField, sendCreationSuccess, addDraftLocation } = useFormAnalytics();

  return {
    sendOfferType: () => sendOfferType({ params: advertNow() }),
    sendFirstField: (entry: FeatureEntry) =>
      sendFirstField({ params: advertNow(), fieldId: Object.keys(entry)[0] ?? '' }),
    saveDraft,
    sendCreationSuccess,
    addDraftLocation,
  };
}
