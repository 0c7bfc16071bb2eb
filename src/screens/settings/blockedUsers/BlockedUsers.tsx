/*
 * Shows the users whom the current user has blocked, as a paged list with rows that can be swiped
 * to unblock. Rows report back here: a success renews the list, and a failure opens one error
 * window that belongs to the page. The window is kept outside the list, so it doesn't depend on
 * the row that failed.
 */
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import type { BlockedUser } from '@/api/rest/chat';
import { PagedList } from '@/components/list/PagedList';
import { useOpenRow } from '@/components/rows/SwipedRow';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Body1 } from '@/components/text/Typography';
import CustomModal from '@/components/windows/CustomModal';
import { BlockedUserRow } from './BlockedUserRow';
import { useBlockedUsers } from './useBlockedUsers';

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const keyOf = ({ userId }: BlockedUser) => userId;

export function BlockedUsers() {
  const { t } = useTranslation();
  const list = useBlockedUsers();
  // Taken out of list so that renderRow can depend on this function alone and not on the whole
  // list object.
  const { renew } = list;
  const [hasFailed, setHasFailed] = useState(false);
  const openRow = useOpenRow();

  // Keeps its identity until openRow or renew changes, so opening the error window doesn't hand
  // the list a new renderer. setHasFailed is stable in React and needs no place among the
  // dependencies.
  const renderRow = useCallback(
    (user: BlockedUser) => (
      <BlockedUserRow
        key={user.userId}
        user={user}
        openRow={openRow}
        onUnblocked={renew}
        onFailed={() => setHasFailed(true)}
      />
    ),
    [openRow, renew],
  );

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="blocked_users" />
      <ScreenPressGuard isReadyOnReturn>
        <PagedList
          list={list}
          renderRow={renderRow}
          keyOf={keyOf}
          threshold={0.4}
          topRoom={16}
          skeletons={<LoadingIndicator size="small" />}
          loadingFooter={<LoadingIndicator size="small" />}
          emptyText="no_blocked_users"
          emptyTextWidth={320}
          showsErrorOverRows
          bottomRoom={8}
        />
      </ScreenPressGuard>
      <CustomModal
        name={t('error')}
        modalVisibility={hasFailed}
        setModalVisibility={setHasFailed}
        withCloseButton
      >
        <Failure role="alert">{t('error')}</Failure>
      </CustomModal>
    </SafeAreaViewContainer>
  );
}

/**
 * The minimum height keeps the window from shrinking to a single line of text.
 */
const Failure = styled(Body1)`
  min-height: 50px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
