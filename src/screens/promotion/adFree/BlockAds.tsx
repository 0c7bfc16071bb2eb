import { useQuery } from '@apollo/client';
import { equal } from '@wry/equality';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { GET_BLOCK_ADS_INFO } from '@/api/rest/adFree';
import { PaidScreen } from '@/paidServices/PaidScreen';
import { useFreshMoney } from '@/paidServices/useFreshMoney';
import { List } from './List';

/** Sells the subscription without advertising: it hides the banners of advertising networks, and no adverts. */
export function BlockAds() {
  const lang = useTranslation().i18n.language;
  const {
    data,
    error,
    loading,
    refetch: ask,
  } = useQuery(GET_BLOCK_ADS_INFO, {
    variables: { lang },
    fetchPolicy: 'network-only',
    context: { needs: 'blockAdsInfo.productInfo' },
  });
  const { refetch, isOutdated } = useFreshMoney(ask, { queryField: 'blockAdsInfo' });
  const info = data?.blockAdsInfo?.productInfo ? data.blockAdsInfo : undefined;

  // kept here, since the list is unmounted while the balance reloads after a top-up
  const [isIntro, setIsIntro] = useState<boolean>();
  const [hasAccepted, setHasAccepted] = useState(false);
  // the introduction is only for users without a subscription
  if (info && isIntro === undefined) setIsIntro(!info.subscription);

  return (
    <PaidScreen
      title="block_ads_screen"
      loading={loading || (isOutdated && !error)}
      error={info && !isOutdated ? undefined : error}
      refetch={refetch}
      isEmpty={!info}
    >
      {info && (
        <List
          blockAdsInfo={info}
          refresh={async () => equal((await refetch()).data, data)}
          isIntro={!!isIntro}
          endIntro={() => setIsIntro(false)}
          hasAccepted={hasAccepted}
          setHasAccepted={setHasAccepted}
        />
      )}
    </PaidScreen>
  );
}
