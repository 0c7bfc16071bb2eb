/*
 * Renders the followed sellers as a list whose rows can be ticked. The hook supplies the paged
 * list and the selection, the row callback turns one subscription into a selectable row, and the
 * shared list component gets both, together with the texts for an empty list and for the two bulk
 * questions.
 */
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { SelectableRow } from '@/components/selection/SelectableRow';
import type { UserSubscriptionFragmentFragment } from '@/graphql/generated';
import { SubscriptionsList } from '../SubscriptionsList';
import { SellersItem } from './SellersItem';
import { useSubscriptionsSellers } from './useSubscriptionsSellers';

/** The followed sellers. */
export function SubscriptionsSellers() {
  const { t } = useTranslation();
  const { list, selection } = useSubscriptionsSellers();
  const { isSelecting, ids, toggle } = selection;

  // Every value that a row reads from the selection is a dependency. Without `ids` here, a ticked
  // row would go on showing its old state.
  const renderRow = useCallback(
    (subscription: UserSubscriptionFragmentFragment) => (
      <SelectableRow
        key={subscription.id}
        isSelecting={isSelecting}
        isSelected={ids.includes(subscription.id)}
        onToggle={() => toggle(subscription.id)}
        label={subscription.userAds?.subjectUser?.login ?? undefined}
      >
        <SellersItem subscription={subscription} />
      </SelectableRow>
    ),
    [isSelecting, ids, toggle],
  );

  return (
    <SubscriptionsList
      list={list}
      renderRow={renderRow}
      emptyText="no_favorite_sellers"
      selection={selection}
      turnOffText={t('remove_ads_subscriptions_confirm')}
      removeText={t('confirm_subscription_users_delete')}
    />
  );
}
