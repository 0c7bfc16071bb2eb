import { packageNews } from '@/adverts/activePackage';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { packageParams } from '@/analytics/packageParams';
import { initialCreationVars } from '@/config/adForm';
import { PackageAlias } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { setAdFormVars } from '@/state/adForm';
import { useAdFormChangeVars } from '@/state/useAdFormChangeVars';
import { useWishes } from '../wishes/useWishes';
import type { AdPackage } from './packageList';

export type StopPackageOptions = {
  /** "" for an advert that doesn't exist yet. */
  adId: string;
  renew: boolean;
  setModalVisibility: (isVisible: boolean) => void;
  analyticsLocation?: string;
  primarySelectedPackage?: AdPackage;
  /** The advert has the free package now. */
  onStopped: () => void;
};

export function usePackagesConfirmModal({
  adId,
  renew,
  setModalVisibility,
  analyticsLocation,
  primarySelectedPackage,
  onStopped,
}: StopPackageOptions) {
  const { changeVariables } = useAdFormChangeVars();
  const { mutate } = api.ad_packages.StopPackage();

  const report = (stopped: AdPackage) => {
    if (!stopped.alias || stopped.alias === PackageAlias.PackageAliasBasic) return;
    const { category, subcategory } = setAdFormVars();
    addAnalyticsEvent(AnalyticsEventsEnum.BOOST_PACK, {
      ...packageParams(stopped),
      location: analyticsLocation,
      ad_id: adId,
      category: Number(category.id),
      subcategory: Number(subcategory.id),
      action: AnalyticsActionsEnum.CANCEL,
      renew: Number(renew),
      transaction_id: null,
    });
  };

  const goOn = () => {
    setModalVisibility(false);
    onStopped();
  };

  const { wish, isBusy, isLate } = useWishes({
    product: 'placement',
    ids: [adId],
    // the screen below shows what runs, and asks for it
    readAnew: async () => {},
    leadOn: ({ wish: { kind } }) => (kind === 'packageEnd' ? { screens: 0, next: goOn } : undefined),
  });

  const forget = () => {
    if (primarySelectedPackage) report(primarySelectedPackage);
    changeVariables({ selectedPackage: initialCreationVars.selectedPackage });
  };

  const onConfirm = () => {
    if (!adId) {
      forget();
      goOn();
      return;
    }
    // the package is paid for: nothing here says that it is gone before the server does
    wish({
      kind: 'packageEnd',
      ids: [adId],
      before: undefined,
      news: packageNews('cancel', primarySelectedPackage?.alias),
      send: async (context) => (await mutate({ variables: { input: { adId } }, context })).data?.stopPackage,
      onDone: forget,
    });
  };

  return { loading: isBusy, isLate, onConfirm };
}
