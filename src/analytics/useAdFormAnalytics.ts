/*
 * Reports the seller's way through the advert form, with parameters that gather in the shared flow
 * state. Some operations only store figures or a location there; others merge their own values in
 * and send the whole, so a value must be stored before the event that should include it. The draft
 * event stands apart: it reads just the location from that state and adds nothing to it.
 */
import { type AnalyticsParams, addAnalyticsEvent } from './analytics';
import {
  AnalyticsActionsEnum,
  AnalyticsEventsEnum,
  AnalyticsLocationsEnum,
  YandexAnalitycsEventType,
} from './events';
import {
  addPersistAnalyticsCreationAdData,
  analyticsPersistData,
  savePersistAnalyticsCreationAdData,
} from './funnels';
import { stillUnknown, triggerYandexAnalyticsEvent } from './steps';

type Id = string | number | null | undefined;
type ReportedAdvert = { category?: Id; subcategory?: Id; offerType?: Id };

const { AD_PUBLISH, CREATE_DRAFT } = AnalyticsEventsEnum;

/**
 * A missing, zero or non-numeric offer type becomes undefined, which also replaces one stored
 * earlier. Figures from `stillUnknown` and the first field go back to null.
 */
const sendOfferType = ({ params: { offerType } }: { params: ReportedAdvert }) => {
  const params = {
    action: AnalyticsActionsEnum.OFFER_TYPE,
    offer_type: Number(offerType) || undefined,
    ...stillUnknown,
    field: null,
  };
  addPersistAnalyticsCreationAdData(AD_PUBLISH, params);
  triggerYandexAnalyticsEvent(YandexAnalitycsEventType.CREATE_AD, params);
};

const sendFirstField = ({ params, fieldId }: { params: ReportedAdvert; fieldId: number | string }) =>
  addPersistAnalyticsCreationAdData(AD_PUBLISH, {
    action: AnalyticsActionsEnum.FIELD,
    offer_type: Number(params.offerType) || undefined,
    field: fieldId,
    category: Number(params.category),
    subcategory: Number(params.subcategory),
    ...stillUnknown,
  });

/** Stores figures about the form, which the next events of the funnel report. */
const saveFigures = (figures: AnalyticsParams) => savePersistAnalyticsCreationAdData(AD_PUBLISH, figures);

const addLocation = (location: AnalyticsLocationsEnum) =>
  savePersistAnalyticsCreationAdData(AD_PUBLISH, { location });

/**
 * Missing ids are reported as 0 here, and the location is null if none was stored.
 */
const saveDraft = ({ params: { category, subcategory, offerType } }: { params: ReportedAdvert }) =>
  addAnalyticsEvent(CREATE_DRAFT, {
    category: Number(category) || 0,
    subcategory: Number(subcategory) || 0,
    offer_type: Number(offerType) || undefined,
    location: analyticsPersistData().location ?? null,
  });

/**
 * `stillUnknown` isn't spread here, so stored figures such as `photos` are sent along. `more`
 * comes last and can override the type 'free' or the action.
 */
const sendCreationSuccess = (
  adId: string,
  { category, subcategory, ...more }: AnalyticsParams & Omit<ReportedAdvert, 'offerType'>,
) =>
  addPersistAnalyticsCreationAdData(AD_PUBLISH, {
    action: AnalyticsActionsEnum.SUCCESS,
    type: 'free',
    ad_id: adId,
    category: Number(category),
    subcategory: Number(subcategory),
    ...more,
  });

/**
 * Created once, outside the hook, so components get the same functions on each render and can list
 * them as effect dependencies.
 */
const operations = {
  sendOfferType,
  sendFirstField,
  saveFigures,
  saveDraft,
  sendCreationSuccess,
  addPayLocation: () => addLocation(AnalyticsLocationsEnum.PAY),
  addDraftLocation: () => addLocation(AnalyticsLocationsEnum.DRAFT),
};

/** Reports the seller's steps through the form. Each event includes the parameters of the earlier ones. */
export const useAdFormAnalytics = () => operations;
