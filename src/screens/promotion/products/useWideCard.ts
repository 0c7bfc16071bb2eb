/*
 * Offers, buys and stops the wide card of one advert, with its own query and mutations instead of
 * `useAdProduct`. The settings and the chosen days give the budget, which is compared with the
 * balance to find the debt. Both actions go through the queue; when one is done, the advert's
 * record in the cache is adjusted by hand, so that the cabinet's list agrees, and the result is
 * reported to analytics.
 */
import { useApolloClient, useMutation, useQuery } from '@apollo/client';
import { equal } from '@wry/equality';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ListItem } from '@/adverts/cards/rest/listItem';
import { AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { finishAnalyticsEventForAdServices } from '@/analytics/funnels';
import { DELETE_AD_PRODUCT, GET_AD_PRODUCT_SETTINGS_INFO, UPDATE_AD_PRODUCT } from '@/api/rest/adProduct';
import { AdProductType, BoosterProductId } from '@/config/adverts';
import { ONE_DAY_IN_MINUTES } from '@/config/limits';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import { shortageOf, timesLei } from '@/paidServices/money';
import { openSuccessPage } from '@/paidServices/openSuccessPage';
import { useFreshMoney } from '@/paidServices/useFreshMoney';
import { fetchWideCard, isWide, wideCardPrice } from '@/paidServices/wideCard';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { initialDays } from './days';
import { updateMyAd } from './updateMyAd';
import { useStopDialog } from './useStopDialog';

const { WIDE_CARD, EMPTY } = AdProductType;
const productId = BoosterProductId.WIDE_CARD;

export function useWideCard() {
  const client = useApolloClient();
  const lang = useTranslation().i18n.language;
  const { id = '' } = useScreenParams(ScreenNamesEnum.WIDE_CARD);
  // Price and balance must be current, so the query goes to the network even if the cache has an
  // answer. `as const` keeps the policy a literal type, which the query's options require.
  const queryOptions = {
    query: GET_AD_PRODUCT_SETTINGS_INFO,
    variables: { adId: id, productId, lang },
    fetchPolicy: 'network-only',
    context: { needs: 'adProductInfo.settings' },
  } as const;
  const { data, error, loading, refetch: ask } = useQuery(queryOptions.query, { ...queryOptions, skip: !id });
  const { refetch, isOutdated } = useFreshMoney(ask, { queryField: 'adProductInfo', skip: !id });
  const [buy] = useMutation(UPDATE_AD_PRODUCT);
  const [remove] = useMutation(DELETE_AD_PRODUCT);
  const ids = [id];
  // The product is the same as for highlights in `useAdProduct`, with which a wide card can't be
  // combined. Success is therefore filtered by kind, and only the two wide card actions open a
  // page from here.
  const { enqueue, isBusy, isLate, failure } = useActionQueue({
    product: 'highlight',
    ids,
    // Resolves to true if the new answer equals the one on the screen in every field, so a changed
    // balance gives false just as a changed price does.
    refresh: async () => equal((await refetch()).data, data),
    showsFailure: true,
    afterSuccess: ({ action: { kind, successText } }) =>
      kind === 'wideCard' || kind === 'wideCardEnd'
        ? { next: () => openSuccessPage(successText) }
        : undefined,
  });
  const { openDialog, ...dialog } = useStopDialog();
  const [chosenDays, setDays] = useState<number>();

  const settings = data?.adProductInfo?.settings;
  const { enabled, duration, remainingMinutesStr } = settings?.adProductSettings ?? {};
  const isActive = isWide(settings);
  // A running card shows its own duration, or 1 if that is unknown. Otherwise the user's choice
  // counts, then an earlier duration that is still on sale: 7 stays 7, but 30 becomes 1, not the 3
  // used for highlights and labels.
  const days = isActive ? (duration ?? 1) : (chosenDays ?? initialDays(duration, 1));
  const budget = timesLei(wideCardPrice(settings), days);
  const debt = shortageOf(budget, settings?.cash ?? 0);

  // `params` come last, so a caller could override the common fields. Days and budget are those of
  // the render in which the action was started.
  const report = (params: object) =>
    finishAnalyticsEventForAdServices(AnalyticsEventsEnum.ADD_WIDECARD, [
      { ad_id: id, duration: days, budget, ...params },
    ]);

  const activate = () => {
    if (debt > 0) {
      openRoute(ScreenNamesEnum.MY_CREDIT_CARDS);
      return;
    }
    enqueue({
      kind: 'wideCard',
      ids,
      details: undefined,
      prices: {
        shown: [budget],
        // Repeats the calculation of `budget` with a newly fetched price but the same days, so the
        // two sums differ only if the price has changed.
        fetchCurrent: async () => [timesLei(wideCardPrice(await fetchWideCard(client, id)), days)],
      },
      successText: 'widecard_activate',
      // The server can answer without having made the purchase, so anything but `success` gives
      // null.
      send: async (context) => {
        const variables = { adId: id, input: { duration: days, product_id: productId } };
        const answer = (await buy({ variables, context })).data?.updateAdProduct;
        return answer?.success ? answer : null;
      },
      onDone: (answer) => {
        // The record is adjusted even if there is no answer; only the report needs one, for its
        // transaction. Minutes above 0 also make `updateMyAd` mark the highlights as unavailable.
        updateMyAd(client.cache, id, { product: WIDE_CARD, remainingMinutes: ONE_DAY_IN_MINUTES });
        if (!answer) return;
        // An absent id is passed on as it is, so it doesn't become the text 'null' or 'undefined'.
        const transaction_id = answer.transactionId && String(answer.transactionId);
        report({ action: AnalyticsActionsEnum.SUCCESS, transaction_id });
      },
    });
  };

  const deactivate = () =>
    enqueue({
      kind: 'wideCardEnd',
      ids,
      details: undefined,
      successText: 'widecard_deactivate',
      send: async (context) =>
        (await remove({ variables: { adId: id, productId }, context })).data?.deleteAdProduct.success,
      onDone: () => {
        // With 0 minutes the highlights in the list become available again.
        updateMyAd(client.cache, id, { product: EMPTY, remainingMinutes: 0 });
        report({ action: AnalyticsActionsEnum.CANCEL, type: productId });
      },
    });

  // An error is returned only if there are no current settings to show. Outdated settings count as
  // loading until an error arrives, so a failed reload ends the loading state. `isOtherActive`
  // means that an enabled product is not a wide card.
  return {
    loading: loading || (isOutdated && !error),
    error: settings && !isOutdated ? undefined : error,
    refetch,
    isEmpty: !settings,
    preview:
      settings?.ad &&
      ({
        ...settings.ad,
        images: settings.images,
        widecard: WIDE_CARD,
        subcategoryId: settings.subcategory,
      } as ListItem),
    isActive,
    isOtherActive: !!enabled && !isActive,
    notEnoughPhotos: (settings?.images ?? []).length < 2,
    remaining: isActive ? (remainingMinutesStr ?? '') : '',
    days,
    setDays,
    budget,
    debt,
    isBusy,
    isLate,
    failure,
    activate,
    dialog: {
      ...dialog,
      open: dialog.open && isActive,
      onStop: deactivate,
      isStopping: isBusy,
      isLate,
      failure,
    },
    openDialog,
  };
}
