import { useApolloClient } from '@apollo/client';
import { equal } from '@wry/equality';
import { useNavigateAdvertiseNotEnabledServices } from '@/adverts/afterPublication/useNavigateAdvertiseNotEnabledServices';
import { AnalyticsActionsEnum } from '@/analytics/events';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import { Ad_BoosterState } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import type { DetailsOf } from '@/paidServices/actionQueue/actionKinds';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import { toCents } from '@/paidServices/money';
import { openSuccessPage } from '@/paidServices/openSuccessPage';
import { useConfirmedAdverts } from '@/paidServices/useConfirmedAdverts';
import { useRouteBelow } from '@/routes/useRouteBelow';
import { useScreenParams } from '@/routes/useScreenParams';
import { setTrackingAdSuccess } from '@/state/paidServices';
import { isBoosterAllowed, totalPerDay } from './boosterTotal';
import { editMyAdsCache } from './editMyAdsCache';
import { finishBoosterFunnel } from './finishBoosterFunnel';

/** This screen and the settings that led to it. */
const SCREENS = 2;

export function useBoosterConfirmActions() {
  const client = useApolloClient();
  const {
    dailyLimit = 0,
    clickPrice = 0,
    period = 0,
    republish = false,
    ...flow
  } = useScreenParams(ScreenNamesEnum.MY_AD_BOOSTER_CONFIRM);
  const data = useConfirmedAdverts({ flow, screens: SCREENS, skip: { prices: true } });
  const { ads, cash } = data;
  const totalSum = totalPerDay(ads, dailyLimit);
  const { mutate: upsertBoosters } = api.booster.UpsertBoosters();
  const isOffered = useRouteBelow(SCREENS) === ScreenNamesEnum.BOOSTER_PREVIEW;
  const endOffers = useNavigateAdvertiseNotEnabledServices(2);

  const wanted = { period, republish, dailyLimit: toCents(dailyLimit), clickPrice: toCents(clickPrice) };
  // those whose cards are red are sent along: their boosters wait until they can be shown
  const adIds = ads.flatMap(({ id }) => id ?? []);
  const { enqueue, isBusy, isLate, failure } = useActionQueue({
    product: 'booster',
    ids: adIds,
    readAnew: data.readAnew,
    showsFailure: true,
    // the end of an earlier action with other settings doesn't concern this screen
    afterSuccess: ({ action: { kind, successText, details } }) =>
      kind === 'booster' && equal((details as DetailsOf<'booster'>).wanted, wanted)
        ? {
            screens: SCREENS,
            next: () => {
              setTrackingAdSuccess(TrackingAdSuccessFrom.BOOSTER);
              if (isOffered) endOffers(ads);
              else openSuccessPage(successText);
            },
          }
        : undefined,
  });

  const handleBuyBooster = () => {
    const allowedIds = ads.filter(isBoosterAllowed).flatMap(({ id }) => id ?? []);
    enqueue({
      kind: 'booster',
      ids: adIds,
      details: { wanted, allowedIds },
      successText: 'booster_success',
      send: async (context) => {
        const answer = await upsertBoosters({ variables: { input: { ids: adIds, ...wanted } }, context });
        return answer.data?.upsertBoosters?.boosters?.[0];
      },
      onDone: (booster) => {
        editMyAdsCache(client.cache, allowedIds, {
          enable: true,
          state: booster?.state ?? Ad_BoosterState.Running,
          republish: booster?.republish ?? republish,
        });
        finishBoosterFunnel(ads, { dailyLimit, clickPrice, period }, (ad) => ({
          action:
            ad.booster?.enable || ad.package?.booster?.enable
              ? AnalyticsActionsEnum.EDIT
              : AnalyticsActionsEnum.SUCCESS,
          republish,
        }));
      },
    });
  };

  return {
    ...data,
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
