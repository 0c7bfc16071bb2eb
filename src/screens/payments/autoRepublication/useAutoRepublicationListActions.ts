/*
 * Prepares the purchase of one repeating week of republications for the selected adverts, and
 * gives the list screen its cards, total and activate callback. The week is read from shared state
 * once, while adverts and prices come from useConfirmedAdverts and can change between renders.
 * Available cards decide which adverts are paid for, and the same ids feed the queue, the price
 * comparison and the request. Within activate, check must finish before send, because a local flag
 * tells send whether the week already runs. Navigation after success depends on the tracking
 * source and on the screen below.
 */
import { useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { useNavigateAdvertiseNotEnabledServices } from '@/adverts/afterPublication/useNavigateAdvertiseNotEnabledServices';
import { AnalyticsActionsEnum } from '@/analytics/events';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import { Ad_MultiProductInfoType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { actionKinds, type DetailsOf } from '@/paidServices/actionQueue/actionKinds';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import { type AdsPrices, fetchAdsPrices } from '@/paidServices/adsPrices';
import { checkNotHidden } from '@/paidServices/fetchAdverts';
import { timesLei } from '@/paidServices/money';
import { openSuccessPage } from '@/paidServices/openSuccessPage';
import { useConfirmedAdverts } from '@/paidServices/useConfirmedAdverts';
import { isSameWeek, wholeWeek } from '@/paidServices/weekSchedule';
import { useRouteBelow } from '@/routes/useRouteBelow';
import { useScreenParams } from '@/routes/useScreenParams';
import { setBusinessAutorepubSettings, setSimpleAutorepubSettings } from '@/state/autoRepublication';
import { setTrackingAdSuccess } from '@/state/paidServices';
import { finishFunnel } from './finishFunnel';
import { cardOf, costOf, countPublications, getCurrentAdsPrice, simpleWeek } from './schedule';

const { CREATE, EDIT, CREATE_AUTOREBUBLICATOR, EDIT_AUTOREBUBLICATOR, REPUBLISH_AUTOREBUBLICATOR } =
  TrackingAdSuccessFrom;

/**
 * Not idempotent: CREATE becomes CREATE_AUTOREBUBLICATOR, but passing that result in again gives
 * REPUBLISH_AUTOREBUBLICATOR, so convert a source just once. Null also falls through to the
 * republish value.
 */
const successSource = (before: TrackingAdSuccessFrom | null) => {
  if (before === CREATE) return CREATE_AUTOREBUBLICATOR;
  return before === EDIT ? EDIT_AUTOREBUBLICATOR : REPUBLISH_AUTOREBUBLICATOR;
};

/** This screen and the settings below it. */
const SCREENS = 2;

const PRODUCT_TYPE = Ad_MultiProductInfoType.AdProductInfoTypeAutorepublish;

export function useAutoRepublicationListActions() {
  const client = useApolloClient();
  const { business, ...flow } = useScreenParams(ScreenNamesEnum.AUTO_REPUBLICATION_LIST);
  // the shared state may change while the user edits another advert above this screen
  const [week] = useState(() =>
    business ? wholeWeek(setBusinessAutorepubSettings()) : simpleWeek(setSimpleAutorepubSettings()),
  );
  const data = useConfirmedAdverts({
    flow,
    screens: SCREENS,
    productType: PRODUCT_TYPE,
  });
  const { ads, adsPrices } = data;
  const { mutate } = api.ad_republish.StartAutoRepublishAds();
  const offerNextService = useNavigateAdvertiseNotEnabledServices(1);
  const isOffered = useRouteBelow(SCREENS) === ScreenNamesEnum.AUTO_REPUBLICATION_PREVIEW;

  const publications = countPublications(week);
  const cards = ads.map((advert) => cardOf(advert, ads.length !== 1, adsPrices));
  // only the adverts that the total includes are sent
  const paidAds = ads.filter((_, i) => cards[i]?.isAvailable);
  // An advert without an id becomes an empty array, which flatMap drops, so this list can be
  // shorter than paidAds.
  const paidIds = paidAds.flatMap(({ id }) => id ?? []);

  const { enqueue, isBusy, isLate, failure } = useActionQueue({
    product: 'schedule',
    ids: paidIds,
    refresh: data.refresh,
    showsFailure: true,
    // ignores earlier actions with another week
    afterSuccess: ({ action: { kind, successText, details } }) =>
      kind === 'schedule' && isSameWeek((details as DetailsOf<'schedule'>).week, week)
        ? {
            screens: SCREENS,
            // The source is converted before any navigation, so the page that opens next already
            // finds the new value. A seller who came through the preview is offered another
            // service instead of the success page.
            next: () => {
              setTrackingAdSuccess(successSource(setTrackingAdSuccess()));
              if (isOffered) offerNextService(paidAds);
              else openSuccessPage(successText);
            },
          }
        : undefined,
  });

  // Keeps the order of paidIds, so the shown and the freshly fetched prices line up by position.
  const pricesIn = (prices: AdsPrices) =>
    paidIds.map((adId) => getCurrentAdsPrice({ adId, adsPrices: prices }));

  const activate = () => {
    let isRunning = false;
    enqueue({
      kind: 'schedule',
      ids: paidIds,
      details: { week },
      prices: {
        shown: pricesIn(adsPrices),
        fetchCurrent: async () => pricesIn(await fetchAdsPrices(client, paidIds, PRODUCT_TYPE)),
      },
      successText: 'auto_republication_success',
      // don't send a week that already runs: the check would report it as done at once, and the request, if it is lost,
      // could restart it after the seller has stopped it
      check: async () => {
        // Both requests start together. The result of checkNotHidden is ignored, but its rejection
        // ends the check before isRunning is set.
        const [running] = await Promise.all([
          actionKinds.schedule.findDoneIds(client, paidIds, { week }, []),
          checkNotHidden(client, paidAds),
        ]);
        // All or nothing: if 2 of 3 adverts already run this week, the flag stays false and send
        // passes all 3 ids.
        isRunning = running.length === paidIds.length;
      },
      send: async (context) => {
        if (isRunning) return paidIds;
        const input = { ids: paidIds, autoRepublishSchedule: week };
        const { data: answer } = await mutate({ variables: { input }, context });
        // The answer counts only if the first returned advert has autoRepublish; otherwise the
        // result is falsy.
        return answer?.startAutoRepublishAds?.ads?.[0]?.autoRepublish && answer;
      },
      // Uses the week, adverts and prices of the render in which activate was called. Each advert
      // gets its own budget: at a price of 2 with 14 publications, timesLei receives 2 and 14.
      onDone: () =>
        finishFunnel(paidAds, week, {
          action: AnalyticsActionsEnum.SUCCESS,
          budget: ({ id }) => timesLei(getCurrentAdsPrice({ adId: id, adsPrices }), publications),
        }),
    });
  };

  return {
    ...data,
    cards,
    publications,
    total: costOf(ads, publications, adsPrices),
    isBusy,
    isLate,
    failure,
    activate,
  };
}
