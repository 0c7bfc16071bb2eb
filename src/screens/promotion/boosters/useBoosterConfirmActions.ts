/*
 * Prepares the last step of buying a booster: it takes the chosen settings from the route, fits
 * them to the current limits and queues the purchase. The amounts are in lei here and turn into
 * bani only in the settings that are sent. The list of boostable adverts feeds the total, the
 * request, the cache update and the analytics, so they all cover the same adverts. After a success
 * the flow leads either to the remaining offers or to the success page.
 */
import { useApolloClient } from '@apollo/client';
import { equal } from '@wry/equality';
import { useState } from 'react';
import { useNavigateAdvertiseNotEnabledServices } from '@/adverts/afterPublication/useNavigateAdvertiseNotEnabledServices';
import { AnalyticsActionsEnum } from '@/analytics/events';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import { Ad_BoosterState } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import type { DetailsOf } from '@/paidServices/actionQueue/actionKinds';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import { fetchBoosters } from '@/paidServices/boosters';
import { checkNotHidden } from '@/paidServices/fetchAdverts';
import { toCents } from '@/paidServices/money';
import { openSuccessPage } from '@/paidServices/openSuccessPage';
import { useConfirmedAdverts } from '@/paidServices/useConfirmedAdverts';
import { useRouteBelow } from '@/routes/useRouteBelow';
import { useScreenParams } from '@/routes/useScreenParams';
import { setTrackingAdSuccess } from '@/state/paidServices';
import { type BoosterLimits, limitsOf, withinLimits } from './boosterForm';
import { findBoostable, totalPerDay } from './boosterTotal';
import { editMyAdsCache } from './editMyAdsCache';
import { finishBoosterFunnel } from './finishBoosterFunnel';

/** This screen and the settings below it. */
const SCREENS = 2;

export function useBoosterConfirmActions() {
  const client = useApolloClient();
  const {
    dailyLimit: chosenLimit = 0,
    clickPrice: chosenClickPrice = 0,
    period = 0,
    republish = false,
    ...flow
  } = useScreenParams(ScreenNamesEnum.MY_AD_BOOSTER_CONFIRM);
  const data = useConfirmedAdverts({ flow, screens: SCREENS, skip: { prices: true } });
  const { ads, cash } = data;
  const chosen = { dailyLimit: chosenLimit, clickPrice: chosenClickPrice };
  /** Loaded after the prices may have changed. Until then the prices from the settings screen are valid. */
  const [limits, setLimits] = useState<BoosterLimits>();
  // Starts from the seller's choice each time, not from an earlier adjusted value. With a choice
  // of 1.2, a minimum of 1.5 gives 1.5, and if the minimum falls back to 1, the price is 1.2
  // again.
  const { dailyLimit, clickPrice } = limits ? withinLimits(chosen, limits) : chosen;
  // One day's budget for all boostable adverts: two of them at 20 lei make 40. The balance is
  // compared with this sum, not with the whole period.
  const totalSum = totalPerDay(ads, dailyLimit);
  const { mutate: upsertBoosters } = api.booster.UpsertBoosters();
  // Looks under both booster screens, to learn whether the flow began on the preview that offers
  // the booster.
  const isOffered = useRouteBelow(SCREENS) === ScreenNamesEnum.BOOSTER_PREVIEW;
  const endOffers = useNavigateAdvertiseNotEnabledServices(2);

  // Serves both as the input of the request and as the mark by which afterSuccess recognises its
  // own action.
  const wanted = { period, republish, dailyLimit: toCents(dailyLimit), clickPrice: toCents(clickPrice) };
  // only the adverts that the total includes are sent
  const boostableAds = findBoostable(ads);
  const boostableIds = boostableAds.flatMap(({ id }) => id ?? []);
  // The first entry's limits are used for all the adverts.
  const fetchLimits = async (ids = boostableIds) => limitsOf((await fetchBoosters(client, ids))[0]);
  const { enqueue, isBusy, isLate, failure } = useActionQueue({
    product: 'booster',
    ids: boostableIds,
    // The adverts come first, because the limits are then requested for the ids that this refresh
    // returned.
    refresh: async () => {
      const existingIds = await data.refresh();
      setLimits(await fetchLimits(existingIds));
    },
    showsFailure: true,
    // ignores earlier actions with other settings
    afterSuccess: ({ action: { kind, successText, details } }) =>
      kind === 'booster' && equal((details as DetailsOf<'booster'>).wanted, wanted)
        ? {
            screens: SCREENS,
            next: () => {
              setTrackingAdSuccess(TrackingAdSuccessFrom.BOOSTER);
              if (isOffered) endOffers(boostableAds);
              else openSuccessPage(successText);
            },
          }
        : undefined,
  });

  const handleBuyBooster = () =>
    enqueue({
      kind: 'booster',
      ids: boostableIds,
      details: { wanted },
      prices: {
        shown: [totalSum, clickPrice],
        // Keeps the order of the shown prices: the daily total, then the click price. The limits
        // are fetched anew here, so a minimum raised from 1 to 1.5 turns a chosen 1.2 into 1.5.
        fetchCurrent: async () => {
          const now = withinLimits(chosen, await fetchLimits());
          return [totalPerDay(ads, now.dailyLimit), now.clickPrice];
        },
      },
      successText: 'booster_success',
      check: () => checkNotHidden(client, boostableAds),
      send: async (context) => {
        const input = { ids: boostableIds, ...wanted };
        const answer = await upsertBoosters({ variables: { input }, context });
        // Just the first booster is passed on, and onDone applies its state and republish to all
        // the cards.
        return answer.data?.upsertBoosters?.boosters?.[0];
      },
      onDone: (booster) => {
        editMyAdsCache(client.cache, boostableIds, {
          enable: true,
          state: booster?.state ?? Ad_BoosterState.Running,
          republish: booster?.republish ?? republish,
        });
        // These adverts were captured at the press, before the cache was edited, so an enabled
        // booster here means that an existing one was changed.
        finishBoosterFunnel(boostableAds, { dailyLimit, clickPrice, period }, (ad) => ({
          action:
            ad.booster?.enable || ad.package?.booster?.enable
              ? AnalyticsActionsEnum.EDIT
              : AnalyticsActionsEnum.SUCCESS,
          republish,
        }));
      },
    });

  return {
    ...data,
    boostableAds,
    dailyLimit,
    clickPrice,
    totalSum,
    isEnough: cash >= totalSum,
    isBusy,
    isLate,
    failure,
    handleBuyBooster,
  };
}
