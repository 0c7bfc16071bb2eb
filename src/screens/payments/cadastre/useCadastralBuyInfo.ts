import { useApolloClient, useMutation, useQuery } from '@apollo/client';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { alertFailure, unanswered } from '@/api/alertWhenOffline';
import { isRefusal } from '@/api/lostAnswers';
import { BUY_CADASTR_REPORT, GET_CADASTR_INFO } from '@/api/rest/cadastre';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { useOneRequest } from '@/hooks/useOneRequest';
import { shortageOf } from '@/paidServices/money';
import { payOnce } from '@/paidServices/payOnce';
import { refreshOffers, refreshWallet } from '@/paidServices/refreshWallet';
import { showAlert } from '@/platform/alert';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { useReportFile } from './useReportFile';

export function useCadastralBuyInfo() {
  const { id: adId = '', report = '' } = useScreenParams(ScreenNamesEnum.CADASTRAL_BUY);
  const client = useApolloClient();
  const { t, i18n } = useTranslation();
  const { data, error, loading, refetch } = useQuery(GET_CADASTR_INFO, {
    variables: { adId, lang: i18n.language },
    context: { needs: 'cadastrInfo' },
    fetchPolicy: 'cache-and-network',
  });
  useFreshAnswer(refetch, { onEachReturn: true });
  const info = data?.cadastrInfo;
  const { cash, product } = info ?? {};
  const price = product?.price ?? 0;

  const { begin, ...file } = useReportFile(adId, report);
  const [hasFailed, setHasFailed] = useState(false);
  /** The money is gone, and nothing tells which report it was for. */
  const [isLost, setIsLost] = useState(false);
  const [buyReport] = useMutation(BUY_CADASTR_REPORT);
  const { run, isRunning: isBuying } = useOneRequest();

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

  const purchase = async () => {
    const answer = await buyReport({ variables: { adId, input: { adId } } });
    const bought = answer.data?.buyCadastrReport;
    if (bought?.reportId || bought?.transactionId) reportPurchase(bought.transactionId);
    return bought?.reportId ? { ...bought, reportId: bought.reportId } : undefined;
  };

  const handleBuy = async () => {
    setHasFailed(false);
    const payment = {
      service: 'cadastral report',
      adIds: [adId],
      send: purchase,
      findPaid: async () => {
        const now = (await refetch()).data.cadastrInfo?.cash;
        if (now == null) throw unanswered();
        return shortageOf(price, shortageOf(cash ?? 0, now)) === 0 ? [adId] : [];
      },
    };
    const outcome = await run(() => payOnce(payment), {
      showFailure: (failure) => {
        setHasFailed(true);
        if (isRefusal(failure)) refreshOffers(client);
        alertFailure(failure);
      },
    });
    if (!outcome) return;
    refreshWallet(client);

    const bought = outcome.answer?.answer;
    if (!bought) {
      setIsLost(true);
      showAlert(t('error'), t('cadastr_no_report'), [{ text: 'OK' }]);
      return;
    }
    begin(bought.reportId);
    // no other way leads to what was bought
    if (outcome.isLate)
      showAlert(t('cadastr_success'), '', [
        { text: t('close'), style: 'cancel' },
        {
          text: t('display'),
          onPress: () => openRoute(ScreenNamesEnum.CADASTRAL_BUY, { id: adId, report: bought.reportId }),
        },
      ]);
  };

  return {
    adId,
    info,
    error: data ? undefined : error,
    loading: loading && !data,
    refetch,
    price,
    note: product?.note ?? '',
    isShort: (cash ?? 0) < price,
    // nobody buys at a price that isn't known
    canBuy: product?.price != null && (cash ?? 0) >= price && !isBuying && !isLost,
    ...file,
    hasFailed,
    handleBuy,
  };
}
