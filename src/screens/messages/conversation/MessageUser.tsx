import { KeyboardAvoidingView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { IS_IOS } from '@/config/device';
import { useIsKeyboardVisible } from '@/hooks/useIsKeyboardVisible';
import { useSoftInputMode } from '@/hooks/useSoftInputMode';
import { useAuth } from '@/platform/account/auth';
import { ChatErrorModal } from './ChatErrorModal';
import { ConversationActionsContext } from './ConversationActions';
import { SuspectUrlModal } from './links/SuspectUrlModal';
import { MessageList } from './MessageList';
import { OnlineDot } from './OnlineDot';
import { SendMessage } from './sending/SendMessage';
import { useMessageUser } from './useMessageUser';

/** One conversation. Mounted anew when another user signs in. */
export const MessageUser = () => <Conversation key={useAuth().currentUser?.id} />;

function Conversation() {
  const { contact, conversation, list, sendBox, actions, failure, isFocused } = useMessageUser();
  const { isLoading, error, retry } = conversation;
  const { top } = useSafeAreaInsets();
  const isKeyboardVisible = useIsKeyboardVisible({ early: true });
  useSoftInputMode('resize');
  const isHeaderHidden = IS_IOS && isKeyboardVisible && !isLoading && !error;

  return (
    <SafeAreaViewContainer>
      {/* not unmounted: a heading that mounts takes the focus, here from the button that sends */}
      <HeaderPlace $isHidden={isHeaderHidden}>
        <Header
          personName={contact.title}
          onTitlePress={contact.gotToProfile}
          badgeComponent={contact.isOnline && <OnlineDot title={contact.title} />}
        />
      </HeaderPlace>
      {error ? (
        <ErrorPage error={error} refetch={retry} />
      ) : (
        <Frame behavior="padding" keyboardVerticalOffset={top}>
          {/* before the list, or the Tab key reaches the field only after all messages */}
          <SendMessage {...sendBox} />
          {isLoading && !list.rows.length ? (
            <LoadingIndicator size="small" />
          ) : (
            <ConversationActionsContext value={actions}>
              <MessageList contact={contact} conversation={conversation} {...list} />
            </ConversationActionsContext>
          )}
        </Frame>
      )}
      {/* two conversations may be mounted, and both would react to a pressed link */}
      {isFocused && <SuspectUrlModal />}
      <ChatErrorModal {...failure} />
    </SafeAreaViewContainer>
  );
}

// the header's shadow lies over the list
const HeaderPlace = styled.View<{ $isHidden: boolean }>`
  z-index: 1;
  display: ${({ $isHidden }) => ($isHidden ? 'none' : 'flex')};
`;

const Frame = styled(KeyboardAvoidingView)`
  flex: 1;
  flex-direction: column-reverse;
`;
