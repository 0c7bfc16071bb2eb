/*
 * Chooses what is shown below the search field, and holds the dialog for the actions of a row.
 * `useMessagesListView` supplies the conversations, the connection state and the dialog's state.
 * `Content` picks one view from these and the search props, and `Contacts` draws the
 * conversations. A row changes the dialog's state through the setters it is given, and the dialog
 * reads that same state.
 */
import type { ApolloError } from '@apollo/client';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { sameUserFailureAlert } from '@/api/failures';
import type { ChatContact } from '@/api/rest/chat';
import { PagedList } from '@/components/list/PagedList';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import CustomModal from '@/components/windows/CustomModal';
import { ChatView } from './ChatView';
import { ConnectionLoader } from './ConnectionLoader';
import { FoundMessages } from './FoundMessages';
import { ModalElements } from './ModalElements';
import { type MessagesListViewProps, useMessagesListView } from './useMessagesListView';

const keyOf = ({ contactUserId }: ChatContact) => contactUserId;

/** The content below the search field. */
export function MessagesListView(props: MessagesListViewProps) {
  const view = useMessagesListView(props);
  const { openRow, action, isModalOpen, setIsModalOpen } = view;

  return (
    <>
      <Content view={view} {...props} />
      {/* outside the list, so that the dialog stays open when its row is removed */}
      <CustomModal modalVisibility={isModalOpen} setModalVisibility={setIsModalOpen}>
        <ModalElements actionType={action} setModalVisibility={setIsModalOpen} prevRef={openRow} />
      </CustomModal>
    </>
  );
}

type ContentProps = MessagesListViewProps & { view: ReturnType<typeof useMessagesListView> };

/**
 * The first matching case wins. Loading is checked before the empty pages, so that a list whose
 * first answer is pending isn't called empty.
 */
function Content({ view, ...props }: ContentProps) {
  const { searchText, searchResults, searchError, searchSubmited, refetchSearch } = props;

  if (searchError) return <ErrorPage error={searchError} refetch={refetchSearch} />;
  if (view.isLoading) return <LoadingIndicator size="large" />;
  // Applies during a search, too: without conversations the search results aren't reached. If
  // there are rows, an error of the list doesn't replace them.
  if (!view.list.rows.length)
    return view.list.error ? (
      <ErrorPage error={view.list.error} refetch={view.list.refresh} loading={view.list.isRefreshing} />
    ) : (
      <EmptyPage text="no_messages" />
    );
  // Only a submitted search is reported as having no results. With text that is still being typed,
  // zero hits just give an empty list.
  if (searchText && searchSubmited && !searchResults.length) return <EmptyPage text="no_messages_found" />;
  if (searchText) return <FoundMessages messages={searchResults} openRow={view.openRow} />;
  return <Contacts view={view} {...props} />;
}

function Contacts({ view, scrollRef }: ContentProps) {
  const { t } = useTranslation();
  const { list, typingId, openRow, setAction, setIsModalOpen } = view;

  const [isMoving, setIsMoving] = useState(false);

  // `refresh` returns its failure instead of throwing it. The alert function is created before the
  // wait, so whatever it captures stems from the moment of the pull.
  const handlePull = async () => {
    const alertForSameUser = sameUserFailureAlert();
    const failure = await list.refresh();
    if (failure) alertForSameUser(failure as ApolloError);
  };

  // Changes with `typingId`. If typing moves from one contact to another, `userIsTyping` changes
  // for these two rows only, and the memoized `ChatView` can skip the others as long as their
  // remaining props are the same.
  const renderRow = useCallback(
    (contact: ChatContact) => (
      <ChatView
        message={contact}
        type="simple"
        isSearch={false}
        userIsTyping={contact.contactUserId === typingId}
        previousRef={openRow}
        setActionType={setAction}
        setModalVisibility={setIsModalOpen}
      />
    ),
    [typingId, openRow, setAction, setIsModalOpen],
  );

  return (
    <>
      <ConnectionLoader loading={view.isConnecting} text={t('connecting')} onMove={setIsMoving} />
      <PagedList
        list={list}
        renderRow={renderRow}
        keyOf={keyOf}
        margin={0}
        gap={0}
        topRoom={8}
        bottomRoom={20}
        loadingFooter={<LoadingIndicator size="small" />}
        isMoving={isMoving}
        refreshing={false}
        onRefresh={handlePull}
        scrollRef={scrollRef}
        testID="chat-contacts"
      />
    </>
  );
}
