/*
 * Listens to the form's changes until the first one in a feature that isn't prefilled, reports it
 * and stops listening. Edited adverts are never listened to.
 */
import { useEffect } from 'react';
import { useAdFormAnalytics } from '@/analytics/useAdFormAnalytics';
import { FeatureTypeId } from '@/config/adForm';
import type { AdForm } from '@/config/adFormTypes';
import { OfferTypeEnum } from '@/config/features';
import { setAdFormVars } from '@/state/adForm';

/** The form fills these in itself. */
const prefilledFeatures: (number | string)[] = [FeatureTypeId.COUNTRY, FeatureTypeId.CONTACTS];

/** Reports which feature of a new advert the seller fills in first. */
export function useReportFirstField(form: AdForm) {
  const { sendFirstField } = useAdFormAnalytics();

  useEffect(() => {
    const { edit, category, subcategory } = setAdFormVars();
    if (edit.editAdId) return undefined;

    const subscription = form.watch((values, { name }) => {
      // A change at "12.value" gives 12. A change without a name, as after a reset of the whole
      // form, gives NaN and is skipped.
      const fieldId = Number(name?.split('.')[0]);
      if (!fieldId || prefilledFeatures.includes(fieldId)) return;
      // Unsubscribing before the report keeps later changes from sending a second one.
      subscription.unsubscribe();
      const offerType = values[FeatureTypeId.OFFER_TYPE]?.value?.value ?? OfferTypeEnum.SELL;
      sendFirstField({
        params: { offerType, category: category.id, subcategory: subcategory.id },
        fieldId,
      });
    });
    return () => subscription.unsubscribe();
  }, [form, sendFirstField]);
}
