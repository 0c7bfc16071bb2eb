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
import { askAdverts } from '../askAdverts';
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

  /** On another phone the package may have ended, and another one may have been paid for since. */
  const checkSamePackage = async () => {
    const alias = primarySelectedPackage?.alias;
    if (!alias || alias === PackageAlias.PackageAliasBasic) return;
    const [{ package: current } = {}] = await askAdverts(client, [adId]);
    if (isPackageActive(current) && current?.name !== alias)
      throw refusalError(packageEventText('expire', alias));
  };

  const { enqueue, isBusy, isLate } = useActionQueue({
    product: 'placement',
    ids: [adId],
    // the screen below shows what runs, and asks for it
    readAnew: async () => {},
    afterSuccess: ({ action: { kind } }) => {
      if (kind !== 'packageEnd') return undefined;
      // also under another page: the form would buy the package anew
      onStopped();
      return { screens: 0, next: close };
    },
  });

  const onConfirm = () => {
    const advert = setAdFormVars();
    const forget = () => {
      if (primarySelectedPackage) report(primarySelectedPackage, advert);
      // by the time of the answer another advert may be in the form, whose package runs on
      if (setAdFormVars().edit.editAdId === adId)
        changeVariables({ selectedPackage: initialCreationVars.selectedPackage });
    };
    if (!adId) {
      forget();
      onStopped();
      close();
      return;
    }
    // the package is paid for: nothing here says that it is gone before the server does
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
