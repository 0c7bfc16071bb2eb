/*
 * Takes the step and the phone from the route, shows the confirmation form for them under a
 * header, and leaves the screen once the phone is confirmed.
 */
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { openRules } from '@/routes/openRules';
import { useScreenParams } from '@/routes/useScreenParams';
import { PhoneConfirmationScreen } from '@/screens/account/forms/PhoneConfirmationScreen';

export function PhoneConfirmation() {
  // A route without a step begins at 1; `phone` has no default and is passed on as it came.
  const { step = 1, phone } = useScreenParams(ScreenNamesEnum.PHONE_CONFIRMATION);
  const leaveScreen = useLeaveScreen();

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="phone_confirm" />
      <PhoneConfirmationScreen
        step={step}
        phone={phone}
        onPressRules={() => openRules()}
        onConfirmed={leaveScreen}
      />
    </SafeAreaViewContainer>
  );
}
