/*
 * Joins the reading and the changing of a subscription to one seller. useFollowing gives the
 * current subscription's id, which serves both as the followed state and as the argument that
 * tells handleSubscription what exists now.
 */
import { requireSignIn } from '@/account/requireSignIn';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { Subscriptions_SubscriptionType } from '@/config/schemaTypes';
import { useFollowing } from '@/sellers/following/useFollowing';
import { useSubscriptions } from '@/sellers/following/useSellerSubscription';
import type { AdvertPageData } from '../data/useAdViewData';

export type AuthorAdvert = Pick<AdvertPageData, 'contactUserId' | 'login' | 'categoryId' | 'subcategoryId'>;

/** Whether the user follows the seller, and a function to change that. */
export function useAdAuthor({ contactUserId, login, categoryId, subcategoryId }: AuthorAdvert) {
  const { subscriptionId, isKnown } = useFollowing(contactUserId);
  const { handleSubscription } = useSubscriptions({
    location: AnalyticsLocationsEnum.AD_PAGE,
    userId: contactUserId,
    userLogin: login,
    category: categoryId,
    subcategory: subcategoryId,
  });

  // One handler covers both directions: subscriptionId is falsy for a seller who isn't followed.
  // The change runs inside requireSignIn, because a subscription belongs to an account.
  const handleSubscribe = () =>
    requireSignIn(() =>
      handleSubscription(subscriptionId, {
        type: Subscriptions_SubscriptionType.TypeUserAds,
        hasNotifications: !!subscriptionId,
        userId: contactUserId,
        login,
      }),
    );

  return { isFollowed: !!subscriptionId, isKnown, handleSubscribe };
}
