import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { PagedList } from '@/components/list/PagedList';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import ConfirmModal from '@/components/windows/ConfirmModal';
import type { SearchSubscriptionFragmentFragment } from '@/graphql/generated';
import { SubscriptionsMultiActionsBar } from '../SubscriptionsMultiActionsBar';
import { SearchItem } from './SearchItem';
import { useSearchSubscriptions } from './useSearchSubscriptions';

const keyOf = ({ id }: SearchSubscriptionFragmentFragment) => String(id);

/** The saved searches. */
export function SubscriptionsSearch() {
  const { t } = useTranslation();
  const { list, openRow, selection, isAsking, ask, cancel, remove, isRemoving } = useSearchSubscriptions();
  const { isSelecting, ids, toggle, startOrEnd } = selection;

  const renderRow = useCallback(
    (subscription: SearchSubscriptionFragmentFragment) => (
      <SearchItem
        key={subscription.id}
        subscription={subscription}
        isSelecting={isSelecting}
        isSelected={ids.includes(subscription.id)}
        openRow={openRow}
        toggle={toggle}
        startOrEnd={startOrEnd}
        remove={ask}
        isRemoving={isRemoving}
      />
    ),
    [isSelecting, ids, openRow, toggle, startOrEnd, ask, isRemoving],
  );

  return (
    <Page>
      <PagedList
        list={list}
        renderRow={renderRow}
        keyOf={keyOf}
        skeletons={<LoadingIndicator size="large" />}
        foot={<LoadingIndicator size="small" />}
        emptyText="no_favorite_search"
        showsErrorOverRows
        refreshing={false}
        topRoom={16}
        bottomRoom={60}
      />
      <ConfirmModal
        visibility={isAsking}
        setVisibility={cancel}
        text={t('delete_subscription')}
        onConfirm={remove}
        loading={isRemoving}
      />
      <SubscriptionsMultiActionsBar
        selection={selection}
        items={list.rows}
        turnOffText={t('remove_subscriptions_confirm')}
        removeText={t('confirm_subscription_searches_delete')}
      />
    </Page>
  );
}

const Page = styled.View`
  flex: 1;
`;
