/*
 * Holds the state and the purchase of one advert's cadastral report. The offer and the cash come
 * from a query, and the id of an earlier purchase is read separately through readReport. Buying
 * goes through the action queue, which gets the shown price, a way to fetch the current one, and
 * purchase as the sender. An answer with a report id reaches showBought of useReportFile, which
 * makes isBought true and starts creating the file.
 */
import { useApolloClient, useMutation, useQuery } from '@apollo/client';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { BUY_CADASTR_REPORT, GET_CADASTR_INFO } from '@/api/rest/cadastre';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { PaymentContext } from '@/paidServices/actionQueue/sendActions';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import { readReport } from '@/paidServices/boughtReports';
import { useFreshMoney } from '@/paidServices/useFreshMoney';
import { showAlert } from '@/platform/alert';
import { useScreenParams } from '@/routes/useScreenParams';
import { useReportFile } from './useReportFile';

export function useCadastralBuyInfo() {
  const { id: adId = '', report = '' } = useScreenParams(ScreenNamesEnum.CADASTRAL_BUY);
  const { t, i18n } = useTranslation();
  const client = useApolloClient();
  const queryOptions = { query: GET_CADASTR_INFO, variables: { adId, lang: i18n.language } };
  const {
    data,
    error,
    loading,
    refetch: ask,
  } = useQuery(queryOptions.query, {
    variables: queryOptions.variables,
    context: { needs: 'cadastrInfo' },
    fetchPolicy: 'cache-and-network',
  });
  const { refetch, isOutdated } = useFreshMoney(ask, { queryField: 'cadastrInfo' });
  const info = data?.cadastrInfo;
  const { cash, product } = info ?? {};
  const price = product?.price ?? 0;

  // undefined until the list of bought reports is read: before that nothing can be bought
  const [stored, setStored] = useState<{ reportId?: string }>();
  useEffect(() => {
    // Stores an object even when no id is found. That object marks the reading as finished, which
    // canBuy requires.
    readReport(adId).then((reportId) => setStored({ reportId }));
  }, [adId]);
  // An empty id differs from an undefined one: it changes the note and makes handleBuy ask for
  // confirmation first.
  const isLost = stored?.reportId === '';
  // The id from the route comes before the stored one, and useReportFile puts an id bought on this
  // screen before both.
  const { showBought, ...file } = useReportFile(adId, report || stored?.reportId || '');
  const [buyReport] = useMutation(BUY_CADASTR_REPORT);

  const { enqueue, isBusy, isLate, failure } = useActionQueue({
    product: 'report',
    ids: [adId],
    // True only if the report id, cash and price all equal those of the render that made this
    // callback. If cash was 100 and is now 80, the result is false. A missing price also gives
    // false, because undefined is not the fallback 0.
    refresh: async () => {
      const [{ data: now }, reportId] = await Promise.all([refetch(), readReport(adId)]);
      setStored({ reportId });
      const { cash: cashNow, product: offer } = now.cadastrInfo ?? {};
      return reportId === stored?.reportId && cashNow === cash && offer?.price === price;
    },
    afterSuccess: ({ answer }) => {
      const { reportId } = (answer ?? {}) as { reportId?: string };
      return reportId ? { screens: 0, next: () => showBought(reportId) } : undefined;
    },
  });

  const reportPurchase = (transactionId: string | null) => {
    const { category, subcategory } = info?.ad?.categories ?? {};
    addAnalyticsEvent(AnalyticsEventsEnum.CADASTRAL_REPORT, {
      price: product?.price,
      ad_id: adId,
      category: Number(category),
      subcategory: Number(subcategory),
      location: AnalyticsLocationsEnum.AD_PAGE,
      transaction_id: transactionId,
      action: AnalyticsActionsEnum.SUCCESS,
    });
  };

  // A transaction without a report id is still recorded in analytics, but returns undefined, so
  // only an answer with a report id leads to showBought.
  const purchase = async (context: PaymentContext) => {
    const answer = await buyReport({ variables: { adId, input: { adId } }, context });
    const bought = answer.data?.buyCadastrReport;
    if (bought?.reportId || bought?.transactionId) reportPurchase(bought.transactionId);
    return bought?.reportId ? { ...bought, reportId: bought.reportId } : undefined;
  };

  const buy = () =>
    enqueue({
      kind: 'report',
      ids: [adId],
      details: { price },
      prices: {
        shown: [price],
        // Bypasses the cache, so the shown price is compared with one just fetched, and the query
        // behind the screen is left as it is.
        fetchCurrent: async () => {
          const answer = await client.query({ ...queryOptions, fetchPolicy: 'no-cache' });
          return [answer.data.cadastrInfo?.product?.price];
        },
      },
      successText: 'cadastr_success',
      // the report can't be reached from any other screen
      link: { route: ScreenNamesEnum.CADASTRAL_BUY, params: { id: adId } },
      send: purchase,
    });

  // the buyer has to decide: the app can't tell whether the money was returned
  const confirmAndBuy = () =>
    showAlert(t('cadastr_no_report'), '', [
      { text: t('cancel'), style: 'cancel' },
      { text: t('cadastr_buy_info_button'), onPress: buy },
    ]);

  // A failed refresh keeps the loaded offer visible, since the error is passed on only without
  // data. Outdated data counts as loading until it is refreshed or the refresh fails.
  return {
    adId,
    info,
    error: data ? undefined : error,
    loading: (loading && !data) || (isOutdated && !error),
    refetch,
    price,
    note: isLost ? t('cadastr_no_report') : (product?.note ?? ''),
    isShort: (cash ?? 0) < price,
    // nothing can be bought without a known price
    canBuy: product?.price != null && (cash ?? 0) >= price && !!stored,
    isBusy,
    isLate,
    ...file,
    hasFailed: !!failure,
    handleBuy: isLost ? confirmAndBuy : buy,
  };
}
