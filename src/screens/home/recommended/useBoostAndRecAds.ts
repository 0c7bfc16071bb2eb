import { useApolloClient, useReactiveVar } from '@apollo/client';
import { useEffect, useState } from 'react';
import { networkFailedError } from '@/config/errorTexts';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { useIsConnected } from '@/platform/reachability';
import { readUserTrackingId, userTrackingId } from '@/state/trackingId';
import { repeatFailedRequests } from '../refresh';
import { recommendationsRequest } from '../requests';
import { adsMixer } from './adsMixer';

const offline = { message: networkFailedError };

export function useBoostAndRecAds() {
  const client = useApolloClient();
  const { isLogined } = useAuth();
  const isConnected = useIsConnected();
  const trackingId = useReactiveVar(userTrackingId);
  const [isRepeating, setIsRepeating] = useState(false);

  useEffect(() => {
    if (!isLogined) readUserTrackingId().catch(() => userTrackingId(''));
  }, [isLogined]);

  const isSkipped = !isLogined && !trackingId;
  const { data, loading, error } = api.homepage_ads.GetHomePageAds({
    ...recommendationsRequest((!isLogined && trackingId) || ''),
    skip: isSkipped,
  });

  const refetch = async () => {
    setIsRepeating(true);
    await repeatFailedRequests(client);
    setIsRepeating(false);
  };

  return {
    ads: adsMixer(data?.boostersRandomChunks?.chunks?.[0]?.ads ?? [], data?.recommendations?.ads ?? []),
    loading: loading || (!isLogined && trackingId === undefined),
    // a new phone gets its id as soon as there is a network
    error: isSkipped && !isConnected ? offline : error,
    refetch,
    isRepeating,
  };
}
