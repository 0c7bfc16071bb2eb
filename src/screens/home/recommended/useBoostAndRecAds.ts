/*
 * Requests promoted and recommended adverts in one query and merges them into one list. A
 * visitor's query waits for a tracking id, while a signed-in user's goes out without one. Rows
 * kept during a sign-in take precedence over the answer and hide its loading state.
 */
import { useApolloClient, useReactiveVar } from '@apollo/client';
import { useState } from 'react';
import { useTrackingId } from '@/account/useTrackingId';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { trackingIdError, userTrackingId } from '@/state/trackingId';
import { repeatFailedRequests } from '../refresh';
import { recommendationsRequest } from '../requests';
import { adsMixer } from './adsMixer';
import { useRowsDuringSignIn } from './useRowsDuringSignIn';

export function useBoostAndRecAds() {
  const client = useApolloClient();
  const { isLogined } = useAuth();
  const askForTrackingId = useTrackingId();
  const trackingId = useReactiveVar(userTrackingId);
  const noIdError = useReactiveVar(trackingIdError);
  const [isRepeating, setIsRepeating] = useState(false);

  const isSkipped = !isLogined && !trackingId;
  const { data, loading, error } = api.homepage_ads.GetHomePageAds({
    ...recommendationsRequest((!isLogined && trackingId) || ''),
    skip: isSkipped,
  });

  const refetch = async () => {
    setIsRepeating(true);
    // A visitor without an id has no query to repeat, so the id is requested again. `allSettled`
    // lets the flag fall back even if one of the two rejects.
    await Promise.allSettled([isSkipped && askForTrackingId(), repeatFailedRequests(client)]);
    setIsRepeating(false);
  };

  // Promoted a, b and recommended 1, 2, 3 become a 1 b 2 3.
  const answered = adsMixer(
    data?.boostersRandomChunks?.chunks?.[0]?.ads ?? [],
    data?.recommendations?.ads ?? [],
  );
  const kept = useRowsDuringSignIn(answered);

  // An undefined id counts as still loading; with another empty value the block stops loading and
  // reports the id's error.
  return {
    ads: kept ?? answered,
    loading: !kept && (loading || (!isLogined && trackingId === undefined)),
    error: isSkipped ? noIdError : error,
    refetch,
    isRepeating,
  };
}
