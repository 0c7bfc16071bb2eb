import { useRoute } from '@react-navigation/native';
import Header from '@/components/Header';
import SafeAreaViewContainer from '@/components/SafeAreaViewContainer';
import { LoginModule } from './LoginModule';

type Params = { registration?: boolean; onCompleted?: (() => void) | string };

export function SignInScreen() {
  const { registration, onCompleted }: Params = useRoute().params ?? {};
  // a link to this screen fills any parameter with text
  const afterCallback = typeof onCompleted === 'function' ? onCompleted : undefined;

  return (
    <SafeAreaViewContainer>
      <Header />
      <LoginModule afterCallback={afterCallback} registration={registration} />
    </SafeAreaViewContainer>
  );
}
