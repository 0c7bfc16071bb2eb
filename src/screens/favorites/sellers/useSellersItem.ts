import { useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { AnalyticsActionsEnum } from '@/analytics/events';
import { tryRead } from '@/api/runChecked';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import type { UserSubscriptionFragmentFragment } from '@/graphql/generated';
import { useOneRequest } from '@/hooks/useOneRequest';
import { openRoute } from '@/routes/openRoute';
import { checkFollowing } from '@/sellers/following/useFollowing';
import { subscriptionReporter } from '../subscriptions';

export function useSellersItem({ id, noNotifications, userAds }: UserSubscriptionFragmentFragment) {
  const { mutate: updateSubscriptions } = api.subscription.UpdateSubscriptions();
  const { run, isRunning } = useOneRequest();
  const client = useApolloClient();
  const [wish, setWish] = useState(false);
  const login = userAds?.subjectUser?.login;

  const switchNotifications = () => {
    setWish(!!noNotifications);
    const report = subscriptionReporter();
    run(
      async () => {
        const { data } = await updateSubscriptions({
          variables: { input: { ids: [id], noNotifications: !noNotifications } },
        });
        const updated = data?.updateSubscriptions?.subscriptions?.[0];
        if (!updated) return undefined;
        const { ACTIVATE, DEACTIVATE } = AnalyticsActionsEnum;
        report(noNotifications ? ACTIVATE : DEACTIVATE, { id: updated.id });
        return updated;
      },
      // the switch goes back, unless only the answer was lost
      { showFailure: () => tryRead(() => checkFollowing(client, userAds?.subjectUserId ?? '')) },
    );
  };

  return {
    login,
    /** What was wished shows at once; without an answer the record holds. */
    hasNotifications: isRunning ? wish : !noNotifications,
    switchNotifications,
    openSeller: login ? () => openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: login }) : undefined,
  };
}
