import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum, type AnalyticsLocationsEnum } from '@/analytics/events';

/** Reports a press in the cabinet by the place of the button. */
export const reportCabinetClick = (button_location: AnalyticsLocationsEnum) =>
  addAnalyticsEvent(AnalyticsEventsEnum.CABINET_CLICK, { button_location });
