/*
 * Picks one of four mutations for a purchase and returns the advert with its transaction, or
 * nothing if the answer doesn't confirm the payment. The mutations share the context that the
 * caller passes in and a refetch of the advert, which brings its new state into the cache.
 */
import { Ad_ProductInfoType as Kind } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { AdvertDocument } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import type { PaymentContext } from '@/paidServices/actionQueue/sendActions';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';
import { hasStarted, isPackageChanged, type PaymentParams } from './paymentKind';
import type { PaidAnswer } from './reportPayment';

type Purchase = { kind: Kind; advert: PaidAdvert; params: PaymentParams };

/** Sends the payment. Each kind has its own request. */
export function usePaymentRequest(adId: string) {
  const variables = { input: { id: adId } };
  const refetchQueries = [onGateway({ query: AdvertDocument, variables })];
  const options = { variables, refetchQueries };
  const { mutate: publishAd } = api.pay_ad.PublishAd(options);
  const { mutate: republishAd } = api.pay_ad.RepublishAd(options);
  const { mutate: payPackage } = api.pay_ad.PayPackage(options);
  const { mutate: startPackage } = api.ad_packages.StartPackage({ refetchQueries });

  return async (
    { kind, advert, params }: Purchase,
    context: PaymentContext,
  ): Promise<PaidAnswer | null | undefined> => {
    if (kind === Kind.AdProductInfoTypePublish)
      return (await publishAd({ context })).data?.publish?.adWithTransaction;
    if (kind !== Kind.AdProductInfoTypePackage)
      return (await republishAd({ context })).data?.republish?.adWithTransaction;
    // A package that already waits is paid for by the advert's id alone. The advert's own package,
    // which has no offer id, ends up here as well.
    if (!isPackageChanged(advert, params))
      return (await payPackage({ context })).data?.payPackage?.adWithTransaction;
    // isPackageChanged is true only if there is an id, so the fallback merely satisfies the type.
    const packageId = params.selectedPackage?.id ?? '';
    const input = { adId, packageId, renewAutomatically: !!params.renew };
    const answer = await startPackage({ variables: { input }, context });
    // A started package is accepted with a transaction id, or without one if the advert now runs
    // the package that was chosen.
    const started = answer.data?.upsertPackage?.adWithTransaction;
    // if the package is no longer sold, the answer has no error and no package
    return started?.transactionInfo?.id || hasStarted(started?.ad?.package, params) ? started : undefined;
  };
}
