import { KeyboardAvoidingView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import styled from 'styled-components/native';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { IS_IOS } from '@/config/device';
import { useIsKeyboardVisible } from '@/hooks/useIsKeyboardVisible';
import { useWindowBehaviour } from '@/hooks/useWindowBehaviour';
import { useAuth } from '@/platform/account/auth';
import { ChatErrorModal } from './ChatErrorModal';
import { ConversationActionsContext } from './ConversationActions';
import { SuspectUrlModal } from './links/SuspectUrlModal';
import { MessageList } from './MessageList';
import { OnlineDot } from './OnlineDot';
import { SendMessage } from './sending/SendMessage';
import { useMessageUser } from './useMessageUser';

/** One conversation. Whoever signs in over it finds nothing of the former person's. */
export const MessageUser = () => <Conversation key={useAuth().currentUser?.id} />;

function Conversation() {
  const conversation = useMessageUser();
  const { title, isOnline, gotToProfile, isLoading, error, retry, rows, isFocused } = conversation;
  const { top } = useSafeAreaInsets();
  const isKeyboardVisible = useIsKeyboardVisible({ early: true });
  useWindowBehaviour('shrink');
  const isHeaderHidden = IS_IOS && isKeyboardVisible && !isLoading && !error;

  return (
    <SafeAreaViewContainer>
      {!isHeaderHidden && (
        <Header
          pageTitle={title}
          onTitlePress={gotToProfile}
          badgeComponent={isOnline && <OnlineDot title={title} />}
        />
      )}
      {error ? (
        <ErrorPage error={error} refetch={retry} />
      ) : (
        <Frame behavior="padding" keyboardVerticalOffset={top}>
          {isLoading && !rows.length ? (
            <LoadingIndicator size="small" />
          ) : (
            <ConversationActionsContext value={conversation.actions}>
              <MessageList conversation={conversation} />
            </ConversationActionsContext>
          )}
          <SendMessage
            token={conversation.token}
            contactUserId={conversation.contactUserId}
            contactLogin={title}
            topic={conversation.topic}
            setUnsent={conversation.setUnsent}
            noteSent={conversation.noteSent}
            {...conversation.actions}
          />
        </Frame>
      )}
      {/* two conversations may lie over each other, and both hear of a pressed link */}
      {isFocused && <SuspectUrlModal />}
      <ChatErrorModal {...conversation.failure} onClose={conversation.closeFailure} />
    </SafeAreaViewContainer>
  );
}

const Frame = styled(KeyboardAvoidingView)`
  flex: 1;
`;
