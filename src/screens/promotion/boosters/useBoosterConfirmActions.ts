import { useApolloClient } from '@apollo/client';
import { useNavigateAdvertiseNotEnabledServices } from '@/adverts/afterPublication/useNavigateAdvertiseNotEnabledServices';
import { AnalyticsActionsEnum } from '@/analytics/events';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import { Ad_BoosterState } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { GetBoostersSettingsDocument, type GetBoostersSettingsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { toCents } from '@/paidServices/money';
import { openSuccessPage } from '@/paidServices/openSuccessPage';
import { useConfirmedAdverts } from '@/paidServices/useConfirmedAdverts';
import { usePayment } from '@/paidServices/usePayment';
import { useRouteBelow } from '@/routes/useRouteBelow';
import { useScreenParams } from '@/routes/useScreenParams';
import { multiactionState, setTrackingAdSuccess } from '@/state/paidServices';
import { runsAs } from './boosterForm';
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
    onBegin,
    ...flow
  } = useScreenParams(ScreenNamesEnum.MY_AD_BOOSTER_CONFIRM);
  const data = useConfirmedAdverts({ flow, screens: SCREENS, skip: { prices: true } });
  const { ads, cash } = data;
  const totalSum = totalPerDay(ads, dailyLimit);
  const { mutate: upsertBoosters } = api.booster.UpsertBoosters();
  const { pay, isPaying, failure } = usePayment('activation');
  const isOffered = useRouteBelow(SCREENS) === ScreenNamesEnum.BOOSTER_PREVIEW;
  const endOffers = useNavigateAdvertiseNotEnabledServices(2);

  const handleBuyBooster = () => {
    // those whose cards are red are sent along: their boosters wait until they can be shown
    const adIds = ads.flatMap(({ id }) => id ?? []);
    const allowedIds = ads.filter(isBoosterAllowed).flatMap(({ id }) => id ?? []);
    const wanted = { period, republish, dailyLimit: toCents(dailyLimit), clickPrice: toCents(clickPrice) };
    pay({
      service: `booster ${JSON.stringify(wanted)}`,
      adIds,
      send: async () => {
        const answer = await upsertBoosters({ variables: { input: { ids: adIds, ...wanted } } });
        return answer.data?.upsertBoosters?.boosters?.[0];
      },
      findPaid: async () => {
        const { data: now } = await client.query<GetBoostersSettingsQuery>(
          onGateway({
            query: GetBoostersSettingsDocument,
            variables: { input: { ids: allowedIds } },
            fetchPolicy: 'no-cache' as const,
          }),
        );
        const boosters = now.getBoostersSettings?.boosters ?? [];
        const isAll =
          boosters.length === allowedIds.length && boosters.every((entry) => runsAs(entry, wanted));
        // of those that wait alone nobody can tell
        return isAll && allowedIds.length > 0 ? adIds : [];
      },
      onPaid: (booster) => {
        onBegin?.();
        setTrackingAdSuccess(TrackingAdSuccessFrom.BOOSTER);
        editMyAdsCache(client.cache, allowedIds, {
          enable: true,
          state: booster?.state ?? Ad_BoosterState.Running,
          republish: booster?.republish ?? republish,
        });
      },
      screens: SCREENS,
      next: () => (isOffered ? endOffers(ads) : openSuccessPage('booster_success')),
      news: 'booster_success',
    });
    finishBoosterFunnel(ads, { dailyLimit, clickPrice, period }, ({ booster, package: pack }) => ({
      action:
        booster?.enable || pack?.booster?.enable ? AnalyticsActionsEnum.EDIT : AnalyticsActionsEnum.SUCCESS,
      republish,
    }));
    multiactionState(false);
  };

  return {
    ...data,
    dailyLimit,
    clickPrice,
    totalSum,
    isEnough: cash >= totalSum,
    isPaying,
    failure,
    handleBuyBooster,
  };
}
