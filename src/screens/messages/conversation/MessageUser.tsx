import { KeyboardAvoidingView } from 'react-native';
import styled from 'styled-components/native';
import ErrorPage from '@/components/ErrorPage';
import Header from '@/components/Header';
import { LoadingIndicator } from '@/components/LoadingIndicator';
import SafeAreaViewContainer from '@/components/SafeAreaViewContainer';
import { IS_IOS, KEYBOARD_BEHAVIOR } from '@/config/device';
import { useIsKeyboardVisible } from '@/hooks/useIsKeyboardVisible';
import { ChatErrorModal } from './ChatErrorModal';
import { ConversationActionsContext } from './ConversationActions';
import { SuspectUrlModal } from './links/SuspectUrlModal';
import { MessageList } from './MessageList';
import { OnlineDot } from './OnlineDot';
import { SendMessage } from './sending/SendMessage';
import { useMessageUser } from './useMessageUser';

/** One conversation. */
export function MessageUser() {
  const conversation = useMessageUser();
  const { title, isOnline, gotToProfile, isLoading, error, retry, rows, isFocused } = conversation;
  const isKeyboardVisible = useIsKeyboardVisible({ early: true });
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
        <Frame behavior={KEYBOARD_BEHAVIOR}>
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
            readHeld={conversation.readHeld}
            catchUp={conversation.catchUp}
            {...conversation.actions}
          />
        </Frame>
      )}
      {/* two conversations may lie over each other, and both hear of a pressed link */}
      {isFocused && <SuspectUrlModal />}
      <ChatErrorModal text={conversation.errorText} setText={conversation.setErrorText} />
    </SafeAreaViewContainer>
  );
}

const Frame = styled(KeyboardAvoidingView)`
  flex: 1;
`;
