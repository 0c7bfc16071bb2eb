/*
 * Listens to the form of a new advert until a field that the form doesn't fill itself changes,
 * reports that field once to analytics and stops listening. An advert being edited is not watched.
 */
import { useEffect } from 'react';
import { useAdFormAnalytics } from '@/analytics/useAdFormAnalytics';
import { FeatureTypeId } from '@/config/adForm';
import type { AdForm } from '@/config/adFormTypes';
import { OfferTypeEnum } from '@/config/features';
import { setAdFormVars } from '@/state/adForm';

/** Filled by the form itself. */
const givenFeatures: (number | string)[] = [FeatureTypeId.COUNTRY, FeatureTypeId.CONTACTS];

/** Reports which feature of a new advert the seller fills in first. */
export function useFirstField(form: AdForm) {
  const { sendFirstField } = useAdFormAnalytics();

  useEffect(() => {
    const { edit, category, subcategory } = setAdFormVars();
    if (edit.editAdId) return undefined;

    const subscription = form.watch((values, { name }) => {
      // A change at "30.value.unit" belongs to feature 30. A change without a name, as after a
      // reset of the whole form, gives NaN and is skipped below.
      const fieldId = Number(name?.split('.')[0]);
      if (!fieldId || givenFeatures.includes(fieldId)) return;
      // Done before sending, so later changes can't cause a second report.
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
