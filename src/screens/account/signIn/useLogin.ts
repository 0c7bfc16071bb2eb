import { addAnalyticsEvent } from '@/analytics/analytics';
import { AppsFlyerLogEvent } from '@/analytics/attribution';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { getInMemoryUser } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';

const logEvent = async (event: AnalyticsEventsEnum, type: string) => {
  const userId = (await getInMemoryUser())?.userId;
  addAnalyticsEvent(event, { type, ...(userId && { custom_user_id: userId }) });
};

export function useLogin(afterCallback?: () => void) {
  const leaveScreen = useLeaveScreen();

  const onSuccess = () => leaveScreen(afterCallback);

  const onPressSignUpRules = () =>
    openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { title: 'rules', path: 'rules' });
  const onPressConfidentialRules = () =>
    openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { title: 'rules', path: 'privacy-policy' });

  const onSignIn = async (type: string) => {
    await logEvent(AnalyticsEventsEnum.SIGN_IN, type);
    AppsFlyerLogEvent.login(type);
  };
  const onSignUp = async (type: string) => {
    await logEvent(AnalyticsEventsEnum.SIGN_UP, type);
    AppsFlyerLogEvent.signUp();
  };

  return { onSuccess, onPressSignUpRules, onPressConfidentialRules, onSignIn, onSignUp };
}
