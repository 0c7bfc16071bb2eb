import { useNavigation, useRoute } from '@react-navigation/native';
import Header from '@/components/Header';
import SafeAreaViewContainer from '@/components/SafeAreaViewContainer';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { AccountPhone } from '@/platform/account/types';
import { openRoute } from '@/routes/openRoute';
import { PhoneConfirmationScreen } from '@/screens/account/forms/PhoneConfirmationScreen';

type Params = { step?: 1 | 2; phone?: AccountPhone };

export function PhoneConfirmation() {
  const { step = 1, phone }: Params = useRoute().params ?? {};
  const navigation = useNavigation();

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="phone_confirm" />
      <PhoneConfirmationScreen
        step={step}
        phone={phone}
        onPressRules={() => openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { title: 'rules', path: 'rules' })}
        onConfirmed={() => navigation.goBack()}
      />
    </SafeAreaViewContainer>
  );
}
