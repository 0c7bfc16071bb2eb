import { useApolloClient } from '@apollo/client';
import { useNavigateAdvertiseNotEnabledServices } from '@/adverts/afterPublication/useNavigateAdvertiseNotEnabledServices';
import { advertParams } from '@/analytics/advertParams';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { finishAnalyticsEventForAdServices } from '@/analytics/funnels';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import { api } from '@/graphql/api';
import type { RepublishAdMutation } from '@/graphql/generated';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { findRepublished, REPUBLICATION } from '@/paidServices/findRepublished';
import { shortageOf } from '@/paidServices/money';
import { openSuccessPage } from '@/paidServices/openSuccessPage';
import { useConfirmedAdverts } from '@/paidServices/useConfirmedAdverts';
import { usePayment } from '@/paidServices/usePayment';
import { setTrackingAdSuccess } from '@/state/paidServices';

type Republished = NonNullable<NonNullable<RepublishAdMutation['republish']>['adWithTransaction']>;

const report = (republished: Republished[]) =>
  finishAnalyticsEventForAdServices(
    AnalyticsEventsEnum.REPUBLISH_SUCCESS,
    republished.flatMap(({ ad, transactionInfo }) => {
      if (!ad || !transactionInfo?.id) return [];
      return { ...advertParams(ad), transaction_id: `${transactionInfo.id}` };
    }),
  );

export function useRepublication() {
  const client = useApolloClient();
  const { removeAdvert, ...data } = useConfirmedAdverts({});
  const { ads, adsPrices, totalCount, cash } = data;
  const { mutate: republishAd } = api.ad_republish.RepublishAdMutation();
  const { mutate: republishAds } = api.ad_republish.RepublishAdsMutation();
  const { pay, isPaying } = usePayment();
  const leaveScreen = useLeaveScreen();
  const offerNextService = useNavigateAdvertiseNotEnabledServices();
  // what is sent is what the sum counts: an answer may lack a price
  const paidAds = ads.filter(({ id }) => adsPrices[id ?? '']);
  const adIds = paidAds.flatMap(({ id }) => id ?? []);

  const send = async (): Promise<Republished[] | undefined> => {
    if (adIds.length > 1) {
      const answer = await republishAds({ variables: { input: { ids: adIds } } });
      const republished = answer.data?.republishAds?.adsWithTransactions?.flatMap((entry) => entry ?? []);
      return republished?.length ? republished : undefined;
    }
    const answer = await republishAd({ variables: { input: { id: adIds[0] } } });
    const republished = answer.data?.republish?.adWithTransaction;
    return republished ? [republished] : undefined;
  };

  const republish = () => {
    let products: Parameters<typeof offerNextService>[1] = [];
    pay({
      service: REPUBLICATION,
      adIds,
      send,
      findPaid: () =>
        findRepublished(client, { ads: paidAds, cash, priceOf: (adId) => adsPrices[adId]?.price ?? 0 }),
      onPartlyPaid: (paidIds) => paidIds.forEach(removeAdvert),
      onPaid: (republished = []) => {
        setTrackingAdSuccess(TrackingAdSuccessFrom.REPUBLISH);
        products = republished[0]?.ad?.subCategory?.products ?? [];
        report(republished);
      },
      next: () => {
        if (ads.length === 1) offerNextService(ads, products);
        else openSuccessPage('republication_activate');
      },
      news: 'republication_activate',
    });
  };

  return {
    ...data,
    debt: shortageOf(totalCount, cash),
    isPaying,
    republish,
    close: () => leaveScreen(),
  };
}
