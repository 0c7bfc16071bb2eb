import { useApolloClient, useReactiveVar } from '@apollo/client';
import { useState } from 'react';
import { useTrackingId } from '@/account/useTrackingId';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { trackingIdError, userTrackingId } from '@/state/trackingId';
import { repeatFailedRequests } from '../refresh';
import { recommendationsRequest } from '../requests';
import { adsMixer } from './adsMixer';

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
    await Promise.allSettled([isSkipped && askForTrackingId(), repeatFailedRequests(client)]);
    setIsRepeating(false);
  };

  return {
    ads: adsMixer(data?.boostersRandomChunks?.chunks?.[0]?.ads ?? [], data?.recommendations?.ads ?? []),
    loading: loading || (!isLogined && trackingId === undefined),
    error: isSkipped ? noIdError : error,
    refetch,
    isRepeating,
  };
}
