/*
 * Lets the seller pick a package for the advert and switch its renewal. The choice lives in
 * usePackageChoice, which works on the package form it is given, and the cards, the renewal switch
 * and the modal all read it from there. While a package is running, a press on a card leads to the
 * modal and leaves the choice as it was.
 */
import { useReactiveVar } from '@apollo/client';
import { memo, useCallback, useState } from 'react';
import { isPackageActive } from '@/adverts/activePackage';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { BASIC_PACKAGE_ID, basicPackage } from '@/config/adForm';
import type { PackageForm } from '@/config/adFormTypes';
import { AutoRenewal } from '@/paidServices/packages/AutoRenewal';
import { Packages } from '@/paidServices/packages/Packages';
import { PackagesConfirmModal } from '@/paidServices/packages/PackagesConfirmModal';
import type { AdPackage } from '@/paidServices/packages/packageList';
import { usePackageChoice } from '@/paidServices/packages/usePackageChoice';
import { setAdFormVars } from '@/state/adForm';

type Props = { packages: AdPackage[]; packageForm: PackageForm };

/** The packages at the end of the advert's form. */
export const CreationPackages = memo(function CreationPackages({ packages, packageForm }: Props) {
  // This subscription redraws the component when the variables change, which memo alone would
  // prevent while the props stay equal.
  const { selectedPackage } = useReactiveVar(setAdFormVars);
  // the variables change when another advert's form is opened above this one
  const [adId] = useState(() => setAdFormVars().edit.editAdId);
  const [modalVisibility, setModalVisibility] = useState(false);
  const { formattedPackages, activePkgId, activePkg, renew, setRenew, choosePackage } = usePackageChoice(
    packageForm,
    packages,
  );
  const isRunning = isPackageActive(selectedPackage);

  // With a running package the pressed card is dropped, not remembered. Once the modal reports the
  // package as stopped, the choice is set to the basic one directly, past this check.
  const handleSelectPackage = useCallback(
    (card: AdPackage) => (isRunning ? setModalVisibility(true) : choosePackage(card)),
    [isRunning, choosePackage],
  );

  return (
    <>
      <Packages
        packages={formattedPackages}
        selectedPackageId={activePkgId}
        onPackageChange={handleSelectPackage}
      />
      <AutoRenewal
        renew={renew}
        isMultiPackages={formattedPackages.length > 1}
        disabled={activePkgId === BASIC_PACKAGE_ID}
        setRenew={setRenew}
      />
      <PackagesConfirmModal
        adId={adId}
        renew={renew}
        modalVisibility={modalVisibility}
        setModalVisibility={setModalVisibility}
        analyticsLocation={adId ? AnalyticsLocationsEnum.AD_EDIT : AnalyticsLocationsEnum.AD_CREATION}
        primarySelectedPackage={activePkg}
        onStopped={() => choosePackage(basicPackage)}
      />
    </>
  );
});
