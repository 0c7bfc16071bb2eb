/*
 * Works out which chosen adverts can be republished and what they cost, and sends them through the
 * action queue. The ids, the total and the prices shown come from the same filtered list, so they
 * belong together. republish hands the queue the request, a way to fetch current prices, a check
 * for hidden adverts and the report for analytics. The queue's own options remove finished adverts
 * and choose the page that follows.
 */
import { useApolloClient } from '@apollo/client';
import { useNavigateAdvertiseNotEnabledServices } from '@/adverts/afterPublication/useNavigateAdvertiseNotEnabledServices';
import { advertParams } from '@/analytics/advertParams';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { finishAnalyticsEventForAdServices } from '@/analytics/funnels';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import { Ad_ProductInfoType } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import type { RepublishAdMutation } from '@/graphql/generated';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import type { PaymentContext } from '@/paidServices/actionQueue/sendActions';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import { fetchAdsPrices } from '@/paidServices/adsPrices';
import { cachedAdverts, checkNotHidden } from '@/paidServices/fetchAdverts';
import { shortageOf, sumOfLei } from '@/paidServices/money';
import { openSuccessPage } from '@/paidServices/openSuccessPage';
import { useConfirmedAdverts } from '@/paidServices/useConfirmedAdverts';
import { setTrackingAdSuccess } from '@/state/paidServices';
import { findRepublishable } from './findRepublishable';

type Republished = NonNullable<NonNullable<RepublishAdMutation['republish']>['adWithTransaction']>;

/**
 * Entries without an advert or a transaction id are left out, so a partial answer still reports
 * the rest.
 */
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
  const { ads, adsPrices, cash, refresh } = data;
  const { mutate: republishAd } = api.ad_republish.RepublishAdMutation();
  const { mutate: republishAds } = api.ad_republish.RepublishAdsMutation();
  const leaveScreen = useLeaveScreen();
  const offerNextService = useNavigateAdvertiseNotEnabledServices();
  // only the adverts that the total includes are sent
  const paidAds = findRepublishable(ads, adsPrices);
  const adIds = paidAds.map(({ id }) => id);
  const totalCount = sumOfLei(paidAds.map(({ price }) => price));

  const { enqueue, isBusy, isLate } = useActionQueue({
    product: 'placement',
    ids: adIds,
    refresh,
    removeDone: (ids) => ids.forEach(removeAdvert),
    afterSuccess: ({ action: { kind }, answer }) => {
      if (kind !== 'republication') return undefined;
      // the payment screen also republishes, and has another type of answer
      const [republished] = Array.isArray(answer) ? (answer as Republished[]) : [];
      // Falls back on the cached advert if the answer has none, and on an empty object if the
      // cache has none either.
      const { subCategory } = republished?.ad ?? cachedAdverts(client, adIds)[0] ?? {};
      return {
        next: () => {
          setTrackingAdSuccess(TrackingAdSuccessFrom.REPUBLISH);
          // Depends on all adverts in ads and not just the payable ones: one payable advert among
          // several still leads to the success page.
          if (ads.length === 1) offerNextService(ads, subCategory?.products ?? []);
          else openSuccessPage('republication_activate');
        },
      };
    },
  });

  // Brings the answers of both mutations to one form, a list of adverts with their transactions.
  // An answer with none gives undefined and not an empty list.
  const send = async (context: PaymentContext): Promise<Republished[] | undefined> => {
    if (adIds.length > 1) {
      const answer = await republishAds({ variables: { input: { ids: adIds } }, context });
      const republished = answer.data?.republishAds?.adsWithTransactions?.flatMap((entry) => entry ?? []);
      return republished?.length ? republished : undefined;
    }
    // adIds has one id here, since the screen keeps its button off while the total is 0.
    const answer = await republishAd({ variables: { input: { id: adIds[0] } }, context });
    const republished = answer.data?.republish?.adWithTransaction;
    return republished ? [republished] : undefined;
  };

  return {
    ...data,
    paidAds,
    totalCount,
    debt: shortageOf(totalCount, cash),
    isBusy,
    isLate,
    republish: () =>
      enqueue({
        kind: 'republication',
        ids: adIds,
        details: { adverts: paidAds },
        prices: {
          shown: paidAds.map(({ price }) => price),
          // The result has the order of adIds, as shown has, so the two can be compared by
          // position. If ids 7 and 9 cost 20 and 30 and the second price is gone, this gives [20,
          // undefined].
          fetchCurrent: async () => {
            const pricesNow = await fetchAdsPrices(
              client,
              adIds,
              Ad_ProductInfoType.AdProductInfoTypeRepublish,
            );
            return adIds.map((id) => pricesNow[id]?.price);
          },
        },
        successText: 'republication_activate',
        check: () => checkNotHidden(client, paidAds),
        send,
        // The default lets report run with an empty list when there is no answer to pass.
        onDone: (republished = []) => report(republished),
      }),
    close: () => leaveScreen(),
  };
}
