/*
 * Gives the login form its surroundings: leaving after a success, the pages with rules, and the
 * analytics. `onSignIn` and `onSignUp` only report, and `onSuccess` only announces and leaves, so
 * the form has to call both kinds.
 */
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AppsFlyerLogEvent } from '@/analytics/attribution';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { announceDone } from '@/i18n/announceDone';
import { openRoute } from '@/routes/openRoute';
import { openRules } from '@/routes/openRules';

export function useLogin(afterCallback?: () => void) {
  const leaveScreen = useLeaveScreen();

  // `afterCallback` is handed to `leaveScreen` and not called here, so that it belongs to the
  // leaving of the screen.
  const onSuccess = () => {
    announceDone('signed_in');
    leaveScreen(afterCallback);
  };

  const onPressSignUpRules = () => openRules();
  const onPressConfidentialRules = () =>
    openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { title: 'rules', path: 'privacy-policy' });

  const onSignIn = (type: string) => {
    addAnalyticsEvent(AnalyticsEventsEnum.SIGN_IN, { type });
    AppsFlyerLogEvent.login(type);
  };
  // Both analytics services hear of a sign-up, but only the first gets its `type`.
  const onSignUp = (type: string) => {
    addAnalyticsEvent(AnalyticsEventsEnum.SIGN_UP, { type });
    AppsFlyerLogEvent.signUp();
  };

  return { onSuccess, onPressSignUpRules, onPressConfidentialRules, onSignIn, onSignUp };
}
