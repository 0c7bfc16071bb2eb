import { useApolloClient } from '@apollo/client';
import { isPackageActive, packageEventText } from '@/adverts/activePackage';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { packageParams } from '@/analytics/packageParams';
import { refusalError } from '@/api/failures';
import { type AdFormVars, initialCreationVars } from '@/config/adForm';
import { PackageAlias } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { setAdFormVars } from '@/state/adForm';
import { useAdFormChangeVars } from '@/state/useAdFormChangeVars';
import { useActionQueue } from '../actionQueue/useActionQueue';
import { fetchAdverts } from '../fetchAdverts';
import type { AdPackage } from './packageList';

export type StopPackageOptions = {
  /** "" for an advert that doesn't exist yet. */
  adId: string;
  renew: boolean;
  setModalVisibility: (isVisible: boolean) => void;
  analyticsLocation?: string;
  primarySelectedPackage?: AdPackage;
  /** Called once the advert has the free package. */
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
  const client = useApolloClient();
  const { changeVariables } = useAdFormChangeVars();
  const { mutate } = api.ad_packages.StopPackage();

  const report = (stopped: AdPackage, { category, subcategory }: AdFormVars) => {
    if (!stopped.alias || stopped.alias === PackageAlias.PackageAliasBasic) return;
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

  const close = () => setModalVisibility(false);

  /** The package may have ended, and the seller may have bought another one on another phone. */
  const checkSamePackage = async () => {
    const alias = primarySelectedPackage?.alias;
    if (!alias || alias === PackageAlias.PackageAliasBasic) return;
    const [{ package: current } = {}] = await fetchAdverts(client, [adId]);
    if (isPackageActive(current) && current?.name !== alias)
      throw refusalError(packageEventText('expire', alias));
  };

  const { enqueue, isBusy, isLate } = useActionQueue({
    product: 'placement',
    ids: [adId],
    // the screen below shows the package and refreshes it
    refresh: async () => {},
    afterSuccess: ({ action: { kind } }) => {
      if (kind !== 'packageEnd') return undefined;
      // also while another page covers the form: otherwise the form would buy the package again
      onStopped();
      return { screens: 0, next: close };
    },
  });

  const onConfirm = () => {
    const advert = setAdFormVars();
    const forget = () => {
      if (primarySelectedPackage) report(primarySelectedPackage, advert);
      // the form may hold another advert by now, whose package goes on
      if (setAdFormVars().edit.editAdId === adId)
        changeVariables({ selectedPackage: initialCreationVars.selectedPackage });
    };
    if (!adId) {
      forget();
      onStopped();
      close();
      return;
    }
    // the package is paid for, so it is shown until the server has stopped it
    enqueue({
      kind: 'packageEnd',
      ids: [adId],
      details: undefined,
      successText: packageEventText('cancel', primarySelectedPackage?.alias),
      check: checkSamePackage,
      send: async (context) => (await mutate({ variables: { input: { adId } }, context })).data?.stopPackage,
      onDone: forget,
    });
  };

  return { loading: isBusy, isLate, onConfirm };
}
