import { useState } from 'react';
import { OfPerson } from '@/account/OfPerson';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { useAuth } from '@/platform/account/auth';
import { openRules } from '@/routes/openRules';
import { useScreenParams } from '@/routes/useScreenParams';
import { PhoneConfirmationScreen } from '@/screens/account/forms/PhoneConfirmationScreen';

export function PhoneConfirmation() {
  const { step = 1, phone } = useScreenParams(ScreenNamesEnum.PHONE_CONFIRMATION);
  const leaveScreen = useLeaveScreen();
  const personId = useAuth().currentUser?.id;
  const [ownerId] = useState(personId);
  // whoever takes over adds a number of their own
  const asked = personId === ownerId ? { step, phone } : { step: 1 as const };

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="phone_confirm" />
      <OfPerson>
        <PhoneConfirmationScreen {...asked} onPressRules={() => openRules()} onConfirmed={leaveScreen} />
      </OfPerson>
    </SafeAreaViewContainer>
  );
}
