/*
 * Keeps a company's star and notifications switch in step with the server. The shown state is the
 * loaded `response`, unless a later change or check has been noted in `news` for that same
 * response. Successful changes are noted at once and then followed by `reload`, whose new response
 * replaces the note. When a request fails offline, or another person signs in or out, `check` asks
 * the server for the subscription alone.
 */
import { type ApolloError, useApolloClient } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { afterSignIn } from '@/account/requireSignIn';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { type CompanyResponse, GET_COMPANY } from '@/api/rest/companies';
import { SubscriptionTypes } from '@/api/rest/subscriptions';
import { useSubscriptions } from '@/api/rest/useSubscriptions';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { isOffline } from '@/platform/fetch';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { openRoute } from '@/routes/openRoute';

/** Empty after a subscription has ended. */
type NewSubscriptionAnswer = { createSubscriptionResponse?: { subscriptionId: string | null } };
type Subscription = Pick<CompanyResponse, 'isSubscribed' | 'subscriptionId' | 'subscriptionStatus'>;

const ENDED: Subscription = { isSubscribed: false, subscriptionId: null, subscriptionStatus: false };
/**
 * A new subscription starts with notifications on. The id stays null if the answer brings none.
 */
const begunBy = (answer?: NewSubscriptionAnswer): Subscription => ({
  isSubscribed: true,
  subscriptionId: answer?.createSubscriptionResponse?.subscriptionId ?? null,
  subscriptionStatus: true,
});

/** The star and the notifications switch of a company's page. `reload` loads the company again. */
export function useCompanySubscription(companyId: string, response: CompanyResponse, reload: () => void) {
  const client = useApolloClient();
  const { currentUser } = useAuth();
  const { handleSubscription, changeSubscriptionNotifications } = useSubscriptions({
    location: AnalyticsLocationsEnum.POPUP_AD_PAGE,
  });
  // changes since the company was loaded
  const [news, setNews] = useState<{ since: CompanyResponse; subscription: Subscription }>();
  // the switch's new position until the server's answer
  const [pressed, setPressed] = useState<boolean>();

  // The comparison is by identity, so news lapse by themselves. A press noted for response A is
  // shown while A is current; when the reload delivers B, the server's word counts again. No
  // clean-up is needed.
  const subscription: Subscription = news?.since === response ? news.subscription : response;
  const { subscriptionId, subscriptionStatus } = subscription;
  const isSubscribed = !!subscription.isSubscribed;
  const input = { type: SubscriptionTypes.COMPANIES, companyId };

  // The note belongs to the response of the render that made this function. If a newer one has
  // arrived in the meantime, the note is ignored.
  const keep = (next: Subscription) => setNews({ since: response, subscription: next });

  /** Loads only the subscription: the advert that led to the sign-in must stay visible. */
  const check = () =>
    client
      .query({ query: GET_COMPANY, variables: { companyId, ads: 0 }, fetchPolicy: 'no-cache' })
      .then(({ data }) => data.companyResponse?.company && keep(data.companyResponse))
      .catch(() => {});
  // after a lost answer only the server knows the state
  const onError = (error: ApolloError) => isOffline(error) && check();

  // An effect event sees the latest `response` and `companyId`, while the effect below depends on
  // the person alone.
  const checkForPerson = useEffectEvent(() => void check());
  // Starts with the person present at mounting, for whom the response was loaded, so the first run
  // of the effect asks nothing.
  const person = useRef(currentUser?.id);
  useEffect(() => {
    // Signing out counts as a change too: the id becomes undefined and the state is checked for a
    // visitor.
    if (person.current === currentUser?.id) return;
    person.current = currentUser?.id;
    checkForPerson();
  }, [currentUser?.id]);

  const toggleSubscription = () => {
    if (!currentUser) {
      // visitors return to this page and press again
      afterSignIn(() => openRoute(ScreenNamesEnum.COMPANY_PAGE, { companyId }));
      return;
    }
    // The id known at the press decides what success means: with an id the subscription has ended,
    // without one it has begun.
    handleSubscription(subscriptionId, input, {
      onCompleted: (answer?: NewSubscriptionAnswer) => {
        keep(subscriptionId ? ENDED : begunBy(answer));
        reload();
      },
      onError,
    });
  };

  const toggleNotifications = async (isOn: boolean) => {
    // Moves the switch at once, before the server has answered.
    setPressed(isOn);
    await changeSubscriptionNotifications(
      subscriptionId,
      subscriptionStatus,
      {
        // With an id only the notifications flip, say from true to false, and the company stays
        // followed. Without one, the switch has started a subscription.
        onCompleted: (answer?: NewSubscriptionAnswer) => {
          keep(
            subscriptionId ? { ...subscription, subscriptionStatus: !subscriptionStatus } : begunBy(answer),
          );
          return reload();
        },
        onError,
      },
      input,
    );
    // From here the switch follows `subscriptionStatus` again: the noted value after a success, or
    // the former position if nothing was noted.
    setPressed(undefined);
  };

  // `??` matters for the switch: a pressed `false` must show although `subscriptionStatus` is
  // still true.
  return {
    isSubscribed,
    notificationsOn: pressed ?? !!subscriptionStatus,
    toggleSubscription,
    toggleNotifications,
  };
}
