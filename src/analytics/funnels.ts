import { uuid } from '@/platform/uuid';
import { sessionVar } from '@/state/scopedVars';
import { type AnalyticsParams, addAnalyticsEvent } from './analytics';
import { AnalyticsActionsEnum, type AnalyticsEventsEnum } from './events';

type PaidServiceFunnel = { eventName: AnalyticsEventsEnum | ''; adsWithEventParams: AnalyticsParams[] };

const noFunnel: PaidServiceFunnel = { eventName: '', adsWithEventParams: [] };

/** The open funnel. Starting another one replaces it. */
const openFunnel = sessionVar(noFunnel);

const batchType = (ads: unknown[]) => (ads.length > 1 ? 'multiaction' : 'single');

/** `ads` has a record for each advert, with its `ad_id` as a string. A deferred start is stored, but not sent. */
export function startAnalyticsEventForAdServices(
  eventName: AnalyticsEventsEnum,
  ads: AnalyticsParams[],
  isDeferred = false,
) {
  const shared = { type: batchType(ads), action: AnalyticsActionsEnum.START, event_uuid: uuid() };
  const adsWithEventParams = ads.map((ad) => ({ ...shared, ...ad }));

  openFunnel({ eventName, adsWithEventParams });
  if (isDeferred) return;
  for (const params of adsWithEventParams) addAnalyticsEvent(eventName, params);
}

/** Reports each advert with the parameters of its start, overridden by the given ones. */
export function finishAnalyticsEventForAdServices(
  eventName: AnalyticsEventsEnum,
  ads: AnalyticsParams[],
  keepOpen = false,
) {
  const { eventName: openName, adsWithEventParams } = openFunnel();
  if (eventName !== openName) return;

  for (const ad of ads) {
    const started = adsWithEventParams.find((params) => params.ad_id === ad.ad_id);
    addAnalyticsEvent(eventName, {
      ...started,
      type: batchType(ads),
      action: AnalyticsActionsEnum.SUCCESS,
      ...ad,
    });
  }
  if (!keepOpen) openFunnel(noFunnel);
}

/** Parameters that are passed on from step to step of a flow. The advert's form stores them with a local draft. */
export const analyticsPersistData = sessionVar<AnalyticsParams>({});

/** Merges the parameters into those of the flow, or replaces them, and sends the result. */
export function addPersistAnalyticsCreationAdData(
  eventName: AnalyticsEventsEnum,
  params: AnalyticsParams,
  replace = false,
) {
  addAnalyticsEvent(
    eventName,
    analyticsPersistData(replace ? params : { ...analyticsPersistData(), ...params }),
  );
}

/** Merges the parameters into those of the flow without sending them: the next step will. */
export const savePersistAnalyticsCreationAdData = (
  _eventName: AnalyticsEventsEnum,
  params: AnalyticsParams,
) => {
  analyticsPersistData({ ...analyticsPersistData(), ...params });
};
