import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { AccountsContent } from './AccountsContent';

/** The sign-in for all parts of the app. `onCompleted` continues what needed the sign-in. */
export function MultiAccounting() {
  const { onCompleted } = useScreenParams(ScreenNamesEnum.MULTI_ACCOUNTING);

  return (
    <SafeAreaViewContainer>
      <AccountsContent afterCallback={onCompleted} />
    </SafeAreaViewContainer>
  );
}
