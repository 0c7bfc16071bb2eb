import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum, type AnalyticsLocationsEnum } from '@/analytics/events';
import { useAuth } from '@/platform/account/auth';

/** Reports a press in the cabinet by the place of the button. */
export function useCabinetClick() {
  const { currentUser } = useAuth();

  return (button_location: AnalyticsLocationsEnum) =>
    addAnalyticsEvent(AnalyticsEventsEnum.CABINET_CLICK, {
      custom_user_id: currentUser?.userId ?? null,
      button_location,
    });
}
