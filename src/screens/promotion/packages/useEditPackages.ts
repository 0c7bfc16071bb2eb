import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { startAnalyticsEventForAdServices } from '@/analytics/funnels';
import { packageParams } from '@/analytics/packageParams';
import { BASIC_PACKAGE_ID, basicPackage } from '@/config/adForm';
import { Ad_ProductState } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { formatCents } from '@/config/utils/formatCents';
import { getCategories } from '@/config/utils/getCategories';
import { api } from '@/graphql/api';
import { useOneRequest } from '@/hooks/useOneRequest';
import type { AdPackage } from '@/paidServices/packages/packageList';
import { usePackageChoice } from '@/paidServices/packages/usePackageChoice';
import { usePackageForm } from '@/paidServices/packages/usePackageForm';
import { showAlert } from '@/platform/alert';
import { useOpenOrReturn } from '@/routes/useRouteBelow';
import { useScreenParams } from '@/routes/useScreenParams';
import { setAdFormVars } from '@/state/adForm';
import { adsMultiActionIds } from '@/state/paidServices';

const NO_PACKAGES: AdPackage[] = [];

const { AdProductStateActive, AdProductStateUnpaid } = Ad_ProductState;

export function useEditPackages() {
  const { id, analyticsLocation } = useScreenParams(ScreenNamesEnum.EDIT_PACKAGES);
  const { t } = useTranslation();
  const goToPayment = useOpenOrReturn(ScreenNamesEnum.PAY_AD);
  const [ids] = useState(() => (id ? [id] : adsMultiActionIds()));
  const [modalVisibility, setModalVisibility] = useState(false);

  const adverts = api.ad_page.AdsByIds({
    variables: { input: { ids } },
    fetchPolicy: 'network-only',
    context: { needs: 'getAdsByIds' },
  });
  const ad = adverts.data?.getAdsByIds?.ads?.[0];
  const categoryId = Number(ad?.subCategory?.id ?? setAdFormVars().subcategory.id);
  const offers = api.ad_packages.GetPackages({
    variables: { input: { adId: ad?.id, categoryId } },
    fetchPolicy: 'network-only',
    context: { needs: 'getPackages' },
    skip: !ad?.id,
  });
  const offered = offers.data?.getPackages?.packages ?? NO_PACKAGES;

  // What the opener knew of the package is as old as its list: the loaded advert says what runs, until it is given up.
  const { name, state, renewAutomatically } = ad?.package ?? {};
  const isRunning = state === AdProductStateActive;
  const isSettled = !state || isRunning || state === AdProductStateUnpaid;
  const { formattedPackages, choosePackage, setRenew, ...choice } = usePackageChoice(
    usePackageForm(),
    offered,
  );
  const runningId = offered.find(({ alias }) => alias === name)?.id ?? BASIC_PACKAGE_ID;
  const activePkgId = isRunning ? runningId : choice.activePkgId;
  const activePkg = formattedPackages.find(({ id }) => id === activePkgId);

  const { mutate: upsertPackage } = api.ad_packages.StartPackage();
  const { run, isRunning: isRenewing } = useOneRequest();
  const [wantedRenewal, setWantedRenewal] = useState<boolean>();
  const renew = isRunning ? (wantedRenewal ?? !!renewAutomatically) : choice.renew;

  const renewRunning = async (isRenewed: boolean) => {
    setWantedRenewal(isRenewed);
    const input = { adId: ad?.id, packageId: activePkgId, renewAutomatically: isRenewed };
    const done = await run(async () => (await upsertPackage({ variables: { input } })).data?.upsertPackage);
    const news = isRenewed ? 'renew_automatically_saved' : 'renew_automatically_removed';
    if (done) showAlert(t(news), '', [{ text: 'OK' }]);
    setWantedRenewal(undefined);
  };

  const openPayment = (chosen: AdPackage) => {
    // whoever came from the payment to choose anew would find the former choice under it, ready to be paid
    goToPayment({
      adIds: ids,
      from: ScreenNamesEnum.EDIT_PACKAGES,
      isMultiPackages: formattedPackages.length > 1,
      selectedPackage: chosen,
      renew,
      analyticsLocation,
    });
    const { category, subcategory } = getCategories(ad?.subCategory);
    startAnalyticsEventForAdServices(AnalyticsEventsEnum.BOOST_PACK, [
      {
        ...packageParams(chosen),
        ad_id: ad?.id,
        location: analyticsLocation,
        category: Number(category.id) || null,
        subcategory: Number(subcategory.id) || null,
        action: AnalyticsActionsEnum.START,
        transaction_id: null,
        budget: formatCents(chosen.price) || null,
        renew: null,
      },
    ]);
  };

  return {
    ad,
    error: offers.error ?? adverts.error,
    loading: adverts.loading || offers.loading,
    refetch: async () => {
      await adverts.refetch();
      if (ad) await offers.refetch();
    },
    analyticsLocation,
    formattedPackages,
    activePkgId,
    activePkg,
    renew,
    isRenewing,
    isRunning,
    isActiveBtn: activePkgId !== BASIC_PACKAGE_ID || !isSettled,
    modalVisibility,
    setModalVisibility,
    handleSelectPackage: (card: AdPackage) => (isRunning ? setModalVisibility(true) : choosePackage(card)),
    handleSetRenew: (isRenewed: boolean) => (isRunning ? renewRunning(isRenewed) : setRenew(isRenewed)),
    handleSave: () => {
      if (isRunning) setModalVisibility(true);
      else if (activePkg) openPayment(activePkg);
    },
    handleStopped: () => choosePackage(basicPackage),
  };
}
