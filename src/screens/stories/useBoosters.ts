/*
 * Sends both reports without waiting for them, so callers get no result and need no error
 * handling.
 */
import { useApolloClient } from '@apollo/client';
import { useRef } from 'react';
import { BOOSTER_REGISTER_CLICK, BOOSTER_REGISTER_IMPRESSION } from '@/api/rest/boosterMutations';

const ignore = () => {};

/** Reports impressions and clicks of promoted adverts to the site. Failures are ignored. */
export function useBoosters() {
  const client = useApolloClient();
  // Only the latest token is remembered: A, A, B, A reports A, B, A. It is stored before sending,
  // so a failed report isn't repeated.
  const lastImpression = useRef('');

  const registerClick = (token: string) => {
    client.mutate({ mutation: BOOSTER_REGISTER_CLICK, variables: { boosterToken: token } }).catch(ignore);
  };

  const registerBoosterImpression = (token: string) => {
    if (token === lastImpression.current) return;
    lastImpression.current = token;
    client.mutate({ mutation: BOOSTER_REGISTER_IMPRESSION, variables: { input: { token } } }).catch(ignore);
  };

  return { registerClick, registerBoosterImpression };
}
