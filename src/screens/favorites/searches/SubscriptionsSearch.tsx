/*
 * Shows the saved searches and asks before one of them is deleted. The delete button of a swiped
 * row hands its subscription to `ask`, which opens the confirmation, and only confirming there
 * calls `remove`.
 */
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import ConfirmModal from '@/components/windows/ConfirmModal';
import type { SearchSubscriptionFragmentFragment } from '@/graphql/generated';
import { SubscriptionsList } from '../SubscriptionsList';
import { SearchItem } from './SearchItem';
import { useSearchSubscriptions } from './useSearchSubscriptions';

/** The saved searches. */
export function SubscriptionsSearch() {
  const { t } = useTranslation();
  const { list, openRow, selection, isAsking, ask, cancel, remove, isRemoving } = useSearchSubscriptions();
  const { isSelecting, ids, toggle, startOrEnd } = selection;

  // The function changes exactly when something that the rows show or call has changed. A value
  // used in the row but left out of the array would go stale, for example a row that still looks
  // selected after `ids` has lost its id.
  const renderRow = useCallback(
    (subscription: SearchSubscriptionFragmentFragment) => (
      <SearchItem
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
    <SubscriptionsList
      list={list}
      renderRow={renderRow}
      emptyText="no_favorite_search"
      selection={selection}
      turnOffText={t('remove_subscriptions_confirm')}
      removeText={t('confirm_subscription_searches_delete')}
    >
      <ConfirmModal
        visibility={isAsking}
        setVisibility={cancel}
        text={t('delete_subscription')}
        onConfirm={remove}
        loading={isRemoving}
      />
    </SubscriptionsList>
  );
}
