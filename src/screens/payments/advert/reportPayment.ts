/*
 * Turns the answer to a payment into analytics events. One payment can produce two of them, one
 * for the creation of the advert and one for the package, built on the same category, advert and
 * transaction. Answers without a transaction id are dropped first.
 */
import { AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { addPersistAnalyticsCreationAdData, finishAnalyticsEventForAdServices } from '@/analytics/funnels';
import { packageParams } from '@/analytics/packageParams';
import { basicPackage } from '@/config/adForm';
import { formatCents } from '@/config/utils/formatCents';
import { getCategories } from '@/config/utils/getCategories';
import type { PublishAdMutation } from '@/graphql/generated';
import { setAdFormVars } from '@/state/adForm';
import type { PaymentParams } from './paymentKind';

export type PaidAnswer = NonNullable<NonNullable<PublishAdMutation['publish']>['adWithTransaction']>;

/**
 * Counts characters or pictures: 'abc' gives 3, a list of two images gives 2, and a missing value
 * gives 0.
 */
const lengthOf = (value: unknown) => (Array.isArray(value) || typeof value === 'string' ? value.length : 0);

/** Finishes the analytics funnels of publishing and packages. They only accept payments with a transaction. */
export function reportPayment(
  adId: string,
  { ad, transactionInfo }: PaidAnswer,
  { selectedPackage, analyticsLocation, analyticsEvent }: PaymentParams,
  isPublication: boolean,
) {
  if (!transactionInfo?.id) return;
  const { category, subcategory } = getCategories(ad?.subCategory);
  const payment = {
    category: Number(category.id),
    subcategory: Number(subcategory.id),
    action: AnalyticsActionsEnum.SUCCESS,
    ad_id: adId,
    transaction_id: `${transactionInfo.id}`,
  };

  // An advert that is being edited has an editAdId and isn't reported as a creation. A package
  // bought on the way through creation does count as one, although its payment is no publication.
  const isNew = !setAdFormVars().edit.editAdId;
  if (isNew && (isPublication || analyticsLocation === AnalyticsLocationsEnum.AD_CREATION)) {
    const description = (ad?.body?.value as { translated?: string } | null)?.translated;
    addPersistAnalyticsCreationAdData(
      (analyticsEvent as AnalyticsEventsEnum | undefined) ?? AnalyticsEventsEnum.AD_PUBLISH,
      {
        ...payment,
        type: 'paid',
        // no single field: earlier steps have reported the last changed one
        field: undefined,
        characters_title: lengthOf(ad?.title),
        characters_description: lengthOf(description),
        photos: lengthOf(ad?.images?.value),
      },
    );
  }

  // Choosing the basic package is no purchase of a package, so its funnel isn't finished.
  if (!selectedPackage || selectedPackage.alias === basicPackage.alias) return;
  // payment is spread after the package's parameters and wins where both name the same field. A
  // budget of zero is sent as null.
  finishAnalyticsEventForAdServices(AnalyticsEventsEnum.BOOST_PACK, [
    {
      ...packageParams(selectedPackage),
      ...payment,
      location: analyticsLocation,
      active_days: ad?.package?.duration,
      budget: formatCents(selectedPackage.price) || null,
      renew: ad?.package?.renewAutomatically ? 1 : 0,
    },
  ]);
}
