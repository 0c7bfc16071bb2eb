import { useLazyQuery } from '@apollo/client';
import { GET_AD } from '@/api/rest/ads';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { selectAdverts, settingsItem } from '@/state/paidServices';
import { PromoteButton } from '../shared/PromoteButton';
import type { ListItem } from './listItem';
import { transformItemIntoSettingsItem } from './transformItemIntoSettingsItem';

type AdPromoteProps = { item: ListItem; verticalAd?: boolean; isFromMyAds?: boolean };

/** Opens the paid republication of this one advert. */
export function AdPromote({ item, verticalAd = false, isFromMyAds = false }: AdPromoteProps) {
  const [loadAd, { loading }] = useLazyQuery(GET_AD, { fetchPolicy: 'cache-and-network' });
  const id = item.id ?? '';

  const handleNavigateToRepublication = async () => {
    const { data, error } = await loadAd({ variables: { id } });
    const ad = data?.adResponse?.ad;
    if (error || !ad) return;

    // the screen republishes, for money, whatever stands here
    selectAdverts([id]);
    openRoute(ScreenNamesEnum.REPUBLICATION);
    settingsItem({
      visibility: false,
      item: [transformItemIntoSettingsItem(ad)],
      status: !!item.visible,
      filters: {},
      isSetFromAdScreen: false,
      trackingAdSuccess: TrackingAdSuccessFrom.ADS_LIST,
    });
  };

  const openAllPromoteFunctions = () =>
    settingsItem({
      visibility: true,
      item: [transformItemIntoSettingsItem(item)],
      filters: {},
      status: !!item.visible,
      isSetFromAdScreen: false,
      trackingAdSuccess: TrackingAdSuccessFrom.CABINET_BUTTON,
      isPromote: true,
    });

  return (
    <PromoteButton
      title={item.title}
      verticalAd={verticalAd}
      loading={loading}
      onPress={isFromMyAds ? openAllPromoteFunctions : handleNavigateToRepublication}
    />
  );
}
