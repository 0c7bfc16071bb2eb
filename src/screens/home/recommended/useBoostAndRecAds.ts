import { useReactiveVar } from '@apollo/client';
import { useEffect, useState } from 'react';
import { BoosterPlacementData, SOURCE } from '@/config/adverts';
import { HostsName } from '@/config/constants';
import { Recommendations_Placement } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { BOOSTER_RESTRICTED_CATEGORIES } from '@/screens/cards/gateway/useBoosters';
import { readUserTrackingId, userTrackingId } from '@/state/trackingId';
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

export function useBoostAndRecAds() {
  const { isLogined } = useAuth();
  const trackingId = useReactiveVar(userTrackingId);
  const [isRepeating, setIsRepeating] = useState(false);

  useEffect(() => {
    if (!isLogined) readUserTrackingId().catch(() => userTrackingId(''));
  }, [isLogined]);

  const { data, loading, error, refetch } = api.homepage_ads.GetHomePageAds({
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
    skip: !isLogined && !trackingId,
  });

  const repeat = async () => {
    setIsRepeating(true);
    await refetch().finally(() => setIsRepeating(false));
  };

  return {
    ads: adsMixer(data?.boostersRandomChunks?.chunks?.[0]?.ads ?? [], data?.recommendations?.ads ?? []),
    loading: loading || (!isLogined && trackingId === undefined),
    error,
    refetch: repeat,
    isRepeating,
  };
}
