import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { PagedList } from '@/components/list/PagedList';
import { SelectableRow } from '@/components/selection/SelectableRow';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import type { UserSubscriptionFragmentFragment } from '@/graphql/generated';
import { SubscriptionsMultiActionsBar } from '../SubscriptionsMultiActionsBar';
import { SellersItem } from './SellersItem';
import { useSubscriptionsSellers } from './useSubscriptionsSellers';

const keyOf = ({ id }: UserSubscriptionFragmentFragment) => String(id);

/** The followed sellers. */
export function SubscriptionsSellers() {
  const { t } = useTranslation();
  const { list, selection } = useSubscriptionsSellers();
  const { isSelecting, ids, toggle } = selection;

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
    <Page>
      <PagedList
        list={list}
        renderRow={renderRow}
        keyOf={keyOf}
        skeletons={<LoadingIndicator size="large" />}
        foot={<LoadingIndicator size="small" />}
        emptyText="no_favorite_sellers"
        showsErrorOverRows
        refreshing={false}
        topRoom={16}
        bottomRoom={60}
      />
      <SubscriptionsMultiActionsBar
        selection={selection}
        items={list.rows}
        turnOffText={t('remove_ads_subscriptions_confirm')}
        removeText={t('confirm_subscription_users_delete')}
      />
    </Page>
  );
}

const Page = styled.View`
  flex: 1;
`;
