import { uuid } from '@/platform/uuid';
import { sessionVar } from '@/state/scopedVars';
import { type AnalyticsParams, addAnalyticsEvent } from './analytics';
import { AnalyticsActionsEnum, type AnalyticsEventsEnum } from './events';

type PaidServiceFunnel = { eventName: AnalyticsEventsEnum | ''; adsWithEventParams: AnalyticsParams[] };

const noFunnel: PaidServiceFunnel = { eventName: '', adsWithEventParams: [] };

/** The one open funnel: opening another drops it. */
const openFunnel = sessionVar(noFunnel);

const batchType = (ads: unknown[]) => (ads.length > 1 ? 'multiaction' : 'single');

/** `ads` holds one record an advert, each with its `ad_id` as text; a deferred start is remembered but not sent. */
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

/** Repeats what the start said of each advert, with the caller's fields over it. */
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

/** Parameters that the steps of one flow carry on; the ad form stores them with a local draft. */
export const analyticsPersistData = sessionVar<AnalyticsParams>({});

/** Sends the whole carried record after the given one was merged into it, or took its place. */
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

/** Merges without sending, so that a later step reports it. */
export const savePersistAnalyticsCreationAdData = (
  _eventName: AnalyticsEventsEnum,
  params: AnalyticsParams,
) => {
  analyticsPersistData({ ...analyticsPersistData(), ...params });
};
