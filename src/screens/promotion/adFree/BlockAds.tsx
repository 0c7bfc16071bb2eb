import { useQuery } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { GET_BLOCK_ADS_INFO } from '@/api/rest/adFree';
import { useFreshOnReturn } from '@/hooks/useFreshOnReturn';
import { PaidScreen } from '@/paidServices/PaidScreen';
import { List } from './List';

/** A subscription without the banners of advertising networks. */
export function BlockAds() {
  const lang = useTranslation().i18n.language;
  const { data, error, loading, refetch } = useQuery(GET_BLOCK_ADS_INFO, {
    variables: { lang },
    fetchPolicy: 'network-only',
    context: { needs: 'blockAdsInfo.productInfo' },
  });
  useFreshOnReturn(refetch);
  const info = data?.blockAdsInfo?.productInfo ? data.blockAdsInfo : undefined;

  return (
    <PaidScreen
      title="block_ads_screen"
      loading={loading}
      error={info ? undefined : error}
      refetch={refetch}
      isEmpty={!info}
    >
      {info && <List blockAdsInfo={info} />}
    </PaidScreen>
  );
}
