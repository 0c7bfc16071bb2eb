/*
 * Supplies the handlers of the log-out confirmation. Accepting hides the window, runs the caller's
 * onClose and schedules the log-out; the analytics event and the request for a tracking id go out
 * meanwhile, without waiting for it.
 */
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { BOTTOM_SHEET_ANIMATION_DURATION } from '@/components/sheet/CustomBottomSheet';
import { IS_IOS } from '@/config/device';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { setBadge } from '@/platform/notifications';
import { openRoute } from '@/routes/openRoute';
import { useTrackingId } from './useTrackingId';

/**
 * Passed to logOut as its callback, not called directly on acceptance.
 */
const showSignedOut = () => {
  if (IS_IOS) setBadge(0);
  openRoute(ScreenNamesEnum.MULTI_ACCOUNTING);
};

type Options = { setShowLogOutModal: (show: boolean) => void; allAccounts: boolean; onClose?: () => void };

export function useLogOutModal({ setShowLogOutModal, allAccounts, onClose }: Options) {
  const { logOut } = useAuth();
  const askForTrackingId = useTrackingId();

  const closeLogOutModal = () => setShowLogOutModal(false);

  const acceptLogout = () => {
    closeLogOutModal();
    onClose?.();
    // Delayed by the length of the sheet's animation. The timer isn't cleared on unmount, so the
    // log-out still happens if the window is removed meanwhile.
    setTimeout(
      () => logOut({ silent: true, allAccounts, callback: showSignedOut }),
      BOTTOM_SHEET_ANIMATION_DURATION,
    );
    addAnalyticsEvent(AnalyticsEventsEnum.CABINET_CLICK, {
      button_location: AnalyticsLocationsEnum.CABINET_EXIT_SUCCESS,
    });
    // the next log-out or start asks again
    askForTrackingId().catch(() => {});
  };

  return { closeLogOutModal, acceptLogout };
}
