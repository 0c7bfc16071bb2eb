/*
 * Combines the stored subscription to a seller with the press that is still on its way, and hands
 * the header and the user details one shared state with its actions. Each action checks for a
 * signed-in user first.
 */
import { useState } from 'react';
import { afterSignIn } from '@/account/requireSignIn';
import { Subscriptions_SubscriptionType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import type { AccountFragmentFragment } from '@/graphql/generated';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { useFollowing } from '@/sellers/following/useFollowing';
import { useSubscriptions } from '@/sellers/following/useSellerSubscription';

/** The star and the notifications switch. Visitors sign in first, return to this profile, and press again. */
export function useSellerFollowing(user: AccountFragmentFragment | undefined) {
  const { isLogined } = useAuth();
  const { id = '', login } = user ?? {};
  const { subscriptionId, noNotifications, isKnown } = useFollowing(id);
  const { handleSubscription, changeSubscriptionNotifications } = useSubscriptions({
    userId: id,
    userLogin: login,
  });
  // the switch's new position until the server's answer
  const [pressed, setPressed] = useState<{ sellerId: string; isOn: boolean }>();

  const isFollowed = subscriptionId !== null;
  // A press counts only for the seller it was made on, so it doesn't show on the next profile.
  const awaited = pressed?.sellerId === id ? pressed.isOn : undefined;
  // The awaited position wins. Otherwise only an explicit `false` means on; an unknown value shows
  // as off.
  const notificationsOn = awaited ?? noNotifications === false;
  const following = { type: Subscriptions_SubscriptionType.TypeUserAds, userId: id, login };

  const signIn = () =>
    afterSignIn(() => openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: login ?? '' }));

  const switchNotifications = async () => {
    // Further presses are ignored until the answer arrives.
    if (awaited !== undefined) return;
    setPressed({ sellerId: id, isOn: !notificationsOn });
    // `hasNotifications` carries the state before the press: turning the switch on sends `false`.
    await changeSubscriptionNotifications(subscriptionId, {
      ...following,
      hasNotifications: notificationsOn,
    });
    // Leaves a press made on another seller in the meantime alone.
    setPressed((latest) => (latest?.sellerId === id ? undefined : latest));
  };

  return {
    isFollowed,
    isKnown,
    notificationsOn,
    toggleFollowing: () =>
      isLogined
        ? handleSubscription(subscriptionId, { ...following, hasNotifications: isFollowed })
        : signIn(),
    toggleNotifications: () => (isLogined ? switchNotifications() : signIn()),
    signIn,
  };
}

export type SellerFollowing = ReturnType<typeof useSellerFollowing>;
