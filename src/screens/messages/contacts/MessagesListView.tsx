import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { alertFailure } from '@/api/alertWhenOffline';
import type { ChatContact } from '@/api/rest/chat';
import SimpleButton from '@/components/buttons/SimpleButton';
import { RefreshControl } from '@/components/screen/RefreshControl';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import CustomModal from '@/components/windows/CustomModal';
import { ChatView } from './ChatView';
import { ConnectionLoader } from './ConnectionLoader';
import { FoundMessages } from './FoundMessages';
import { ModalElements } from './ModalElements';
import { CHAT_USER_MESSAGE_HEIGHT, CHAT_USER_MESSAGE_MARGIN } from './rowSize';
import { type MessagesListViewProps, useMessagesListView } from './useMessagesListView';

const ROW = CHAT_USER_MESSAGE_HEIGHT + CHAT_USER_MESSAGE_MARGIN;

/** Each row brings its swipe along: more of them at a time would hold up a fast scroll. */
const batches = { maxToRenderPerBatch: 4, windowSize: 9 };

/** What stands below the search field. */
export function MessagesListView(props: MessagesListViewProps) {
  const view = useMessagesListView(props);
  const { openRow, action, isAsking, setIsAsking } = view;

  return (
    <>
      <Content view={view} {...props} />
      {/* the question outlives the row that it is about */}
      <CustomModal modalVisibility={isAsking} setModalVisibility={setIsAsking}>
        <ModalElements actionType={action} setModalVisibility={setIsAsking} prevRef={openRow} />
      </CustomModal>
    </>
  );
}

type ContentProps = MessagesListViewProps & { view: ReturnType<typeof useMessagesListView> };

function Content({ view, ...props }: ContentProps) {
  const { searchText, searchResults, searchSubmited } = props;

  if (view.isLoading) return <LoadingIndicator size="large" />;
  if (!view.contacts.length)
    return view.hasFailed ? (
      <ErrorPage error={view.error} refetch={view.reload} />
    ) : (
      <EmptyPage text="no_messages" />
    );
  if (searchText && searchSubmited && !searchResults.length) return <EmptyPage text="no_messages_found" />;
  if (searchText) return <FoundMessages messages={searchResults} openRow={view.openRow} />;
  return <Contacts view={view} {...props} />;
}

function Contacts({ view, scrollRef }: ContentProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { contacts, typingId, openRow, setAction, setIsAsking } = view;

  const renderItem = useCallback(
    ({ item }: { item: ChatContact }) => (
      <ChatView
        message={item}
        type="simple"
        isSearch={false}
        userIsTyping={item.contactUserId === typingId}
        previousRef={openRow}
        setActionType={setAction}
        setModalVisibility={setIsAsking}
      />
    ),
    [typingId, openRow, setAction, setIsAsking],
  );

  return (
    <>
      <ConnectionLoader loading={view.isConnecting} text={t('connecting')} />
      <FlatList
        ref={scrollRef}
        data={contacts}
        renderItem={renderItem}
        keyExtractor={({ contactUserId }) => contactUserId}
        getItemLayout={(_, index) => ({ index, length: ROW, offset: ROW * index })}
        {...batches}
        onEndReached={view.loadMore}
        onEndReachedThreshold={0.8}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ flexGrow: 1, paddingTop: 8, paddingBottom: 20 }}
        refreshControl={
          <RefreshControl
            refreshing={false}
            onRefresh={() => view.reload().catch(alertFailure)}
            tintColor={colors.labelColor1}
          />
        }
        ListFooterComponent={<NextContacts view={view} />}
        testID="chat-contacts"
      />
    </>
  );
}

function NextContacts({ view }: Pick<ContentProps, 'view'>) {
  const { t } = useTranslation();

  if (!view.hasMore) return null;
  return (
    <NextArea>
      {view.hasFailedToLoadMore ? (
        <SimpleButton type="light" text={t('repeat')} onPress={view.loadMore} />
      ) : (
        <LoadingIndicator size="small" />
      )}
    </NextArea>
  );
}

const NextArea = styled.View`
  height: 40px;
  margin: 20px 16px;
`;
