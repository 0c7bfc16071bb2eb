import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum, type AnalyticsLocationsEnum } from '@/analytics/events';

/** Reports which button of the cabinet was pressed. */
export const reportCabinetClick = (button_location: AnalyticsLocationsEnum) =>
  addAnalyticsEvent(AnalyticsEventsEnum.CABINET_CLICK, { button_location });
