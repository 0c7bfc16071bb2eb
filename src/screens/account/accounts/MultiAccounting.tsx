import { useRoute } from '@react-navigation/native';
import SafeAreaViewContainer from '@/components/SafeAreaViewContainer';
import { AccountsContent } from './AccountsContent';

/** The one way to sign in from anywhere; `onCompleted` resumes what the person was doing. */
export function MultiAccounting() {
  const { onCompleted } = (useRoute().params ?? {}) as { onCompleted?: () => void };

  return (
    <SafeAreaViewContainer>
      <AccountsContent afterCallback={onCompleted} />
    </SafeAreaViewContainer>
  );
}
