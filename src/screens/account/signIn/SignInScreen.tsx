/*
 * Puts the login form on a page with a header and hands it the route's parameters: `registration`
 * chooses the kind of form, and `onCompleted` goes on as `afterCallback`.
 */
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { LoginModule } from './LoginModule';

export function SignInScreen() {
  const { registration, onCompleted } = useScreenParams(ScreenNamesEnum.LOGIN);

  return (
    <SafeAreaViewContainer>
      <Header />
      <LoginModule afterCallback={onCompleted} registration={registration} />
    </SafeAreaViewContainer>
  );
}
