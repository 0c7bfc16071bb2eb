import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { AccountsContent } from './AccountsContent';

/** The one way to sign in from anywhere; `onCompleted` resumes what the person was doing. */
export function MultiAccounting() {
  const { onCompleted } = useScreenParams(ScreenNamesEnum.MULTI_ACCOUNTING);

  return (
    <SafeAreaViewContainer>
      <AccountsContent afterCallback={onCompleted} />
    </SafeAreaViewContainer>
  );
}
