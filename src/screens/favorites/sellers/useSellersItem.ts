/*
 * Supplies a followed seller's row with the login, the state of its notification switch and the
 * press that opens the profile. A press on the switch stores the wanted setting and then sends the
 * update through the one-request hook. While that request runs the wanted setting is shown, and
 * afterwards the one in the subscription counts again.
 */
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
  const [pendingSetting, setPendingSetting] = useState(false);
  const login = userAds?.subjectUser?.login;

  const switchNotifications = () => {
    // The stored flag is negative, so its old value is also the new position of the switch. With
    // `noNotifications` true, the switch shows on at once and the request sends `noNotifications:
    // false`.
    setPendingSetting(!!noNotifications);
    const report = subscriptionReporter();
    run(
      async () => {
        const { data } = await updateSubscriptions({
          variables: { input: { ids: [id], noNotifications: !noNotifications } },
        });
        const updated = data?.updateSubscriptions?.subscriptions?.[0];
        // An answer without the changed subscription is not reported to analytics.
        if (!updated) return undefined;
        const { ACTIVATE, DEACTIVATE } = AnalyticsActionsEnum;
        report(noNotifications ? ACTIVATE : DEACTIVATE, { id: updated.id });
        return updated;
      },
      // the reloaded state shows whether the change has worked
      { showFailure: () => tryRead(() => checkFollowing(client, userAds?.subjectUserId ?? '')) },
    );
  };

  return {
    login,
    /** The new setting is shown at once. After a failure the stored one is shown again. */
    hasNotifications: isRunning ? pendingSetting : !noNotifications,
    switchNotifications,
    openSeller: login ? () => openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: login }) : undefined,
  };
}
