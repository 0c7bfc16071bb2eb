import { useRoute } from '@react-navigation/native';
import Header from '@/components/Header';
import SafeAreaViewContainer from '@/components/SafeAreaViewContainer';
import { LoginModule } from './LoginModule';

type Params = { registration?: boolean; onCompleted?: () => void };

export function SignInScreen() {
  const { registration, onCompleted }: Params = useRoute().params ?? {};

  return (
    <SafeAreaViewContainer>
      <Header />
      <LoginModule afterCallback={onCompleted} registration={registration} />
    </SafeAreaViewContainer>
  );
}
