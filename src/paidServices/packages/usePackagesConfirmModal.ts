import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { packageParams } from '@/analytics/packageParams';
import { initialCreationVars } from '@/config/adForm';
import { PackageAlias } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { useOneRequest } from '@/hooks/useOneRequest';
import { setAdFormVars } from '@/state/adForm';
import { useAdFormChangeVars } from '@/state/useAdFormChangeVars';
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
  const { run, isRunning } = useOneRequest();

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

  /** The package is paid for: nothing here says that it is gone before the server does. */
  const stop = async () => {
    if (!adId) return true;
    return !!(await run(async () => (await mutate({ variables: { input: { adId } } })).data?.stopPackage));
  };

  const onConfirm = async () => {
    if (!(await stop())) return;
    if (primarySelectedPackage) report(primarySelectedPackage);
    changeVariables({ selectedPackage: initialCreationVars.selectedPackage });
    setModalVisibility(false);
    onStopped();
  };

  return { loading: isRunning, onConfirm };
}
