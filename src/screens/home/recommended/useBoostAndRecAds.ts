import { useApolloClient, useReactiveVar } from '@apollo/client';
import { useEffect, useState } from 'react';
import { BoosterPlacementData, SOURCE } from '@/config/adverts';
import { HostsName } from '@/config/constants';
import { networkFailedError } from '@/config/errorTexts';
import { Recommendations_Placement } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { useIsConnected } from '@/platform/reachability';
import { BOOSTER_RESTRICTED_CATEGORIES } from '@/screens/cards/gateway/useBoosters';
import { readUserTrackingId, userTrackingId } from '@/state/trackingId';
import { repeatFailedRequests } from '../refresh';
import { adsMixer } from './adsMixer';

const { placement, size } = BoosterPlacementData.HOMEPAGE_TOP;

const BoostersInput = {
  source: SOURCE,
  placement,
  limit: size,
  filter: {
    excludedCategoryIds: BOOSTER_RESTRICTED_CATEGORIES,
    excludedSubcategoryIds: BOOSTER_RESTRICTED_CATEGORIES,
  },
};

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
    variables: {
      BoostersInput,
      RecommendationsInput: {
        source: SOURCE,
        placement: Recommendations_Placement.Homepage,
        size,
        userTrackingId: isLogined ? '' : trackingId,
      },
    },
    context: { host: HostsName.master },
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
