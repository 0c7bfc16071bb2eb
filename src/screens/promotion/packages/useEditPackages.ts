/*
 * Holds the state and handlers for choosing an advert's package, in two modes picked by whether
 * the loaded advert has a running package. Without one, the choice and its renewal switch stay
 * local, and saving opens the payment. With one, the advert decides which package is shown, a
 * renewal change goes through the action queue, and choosing or saving opens the modal instead.
 * The advert has to load first, because the offers query needs its id.
 */
import { type ApolloClient, useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { isPackageActive, packageEndTime, packageEventText } from '@/adverts/activePackage';
import { AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { startAnalyticsEventForAdServices } from '@/analytics/funnels';
import { packageParams } from '@/analytics/packageParams';
import { refusalError } from '@/api/failures';
import { BASIC_PACKAGE_ID, basicPackage } from '@/config/adForm';
import { Ad_ProductState, type PackageAlias } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { formatCents } from '@/config/utils/formatCents';
import { getCategories } from '@/config/utils/getCategories';
import { api } from '@/graphql/api';
import type { PendingAction } from '@/paidServices/actionQueue/pendingAction';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import { fetchAdverts } from '@/paidServices/fetchAdverts';
import type { AdPackage } from '@/paidServices/packages/packageList';
import { usePackageChoice } from '@/paidServices/packages/usePackageChoice';
import { usePackageForm } from '@/paidServices/packages/usePackageForm';
import { PAYMENT_LIMIT } from '@/platform/fetch';
import { useOpenOrReturn } from '@/routes/useRouteBelow';
import { useScreenParams } from '@/routes/useScreenParams';
import { setAdFormVars } from '@/state/adForm';
import { adsMultiActionIds } from '@/state/paidServices';

/**
 * A single shared array keeps the same reference between renders while no offers are loaded, so
 * code that compares the list by reference sees no change.
 */
const NO_PACKAGES: AdPackage[] = [];

/** Rejects if the package ends soon: after its end the request for its renewal would buy it again. */
async function checkRunning(client: ApolloClient<object>, adId: string, alias: PackageAlias) {
  // An empty answer falls back to an empty object, so a missing advert leaves own undefined and
  // ends in the refusal below.
  const [{ package: own } = {}] = await fetchAdverts(client, [adId]);
  // The comparison is strict: a package that ends exactly PAYMENT_LIMIT from now is already
  // refused. A package with another name is refused too, however long it still runs.
  if (own?.name === alias && packageEndTime(own) > Date.now() + PAYMENT_LIMIT) return;
  throw refusalError(packageEventText(isPackageActive(own) ? 'expire' : 'cancel', alias));
}

export function useEditPackages() {
  const client = useApolloClient();
  const { id, analyticsLocation } = useScreenParams(ScreenNamesEnum.EDIT_PACKAGES);
  const goToPayment = useOpenOrReturn(ScreenNamesEnum.PAY_AD);
  // The initializer runs once, so the ids stay fixed while the screen is mounted, even if the
  // multi-action selection changes later.
  const [ids] = useState(() => (id ? [id] : adsMultiActionIds()));
  const [modalVisibility, setModalVisibility] = useState(false);

  const adverts = api.ad_page.AdsByIds({
    variables: { input: { ids } },
    fetchPolicy: 'network-only',
    context: { needs: 'getAdsByIds' },
  });
  const ad = adverts.data?.getAdsByIds?.ads?.[0];
  // The offers query is skipped until an advert is loaded, so for that query the form's
  // subcategory matters only when the loaded advert has none.
  const categoryId = Number(ad?.subCategory?.id ?? setAdFormVars().subcategory.id);
  const offers = api.ad_packages.GetPackages({
    variables: { input: { adId: ad?.id, categoryId } },
    fetchPolicy: 'network-only',
    context: { needs: 'getPackages' },
    skip: !ad?.id,
  });
  const offered = offers.data?.getPackages?.packages ?? NO_PACKAGES;

  // The package from the screen's parameters may be outdated, so the loaded advert decides which one runs.
  const { name, state, renewAutomatically } = ad?.package ?? {};
  const hasRunning = isPackageActive(ad?.package);
  // A state that is neither running nor unpaid leaves this false, which keeps the button active
  // even while the basic package is chosen.
  const isSettled = !state || hasRunning || state === Ad_ProductState.AdProductStateUnpaid;
  const { formattedPackages, choosePackage, setRenew, ...choice } = usePackageChoice(
    usePackageForm(),
    offered,
  );
  const runningId = offered.find(({ alias }) => alias === name)?.id ?? BASIC_PACKAGE_ID;
  const activePkgId = hasRunning ? runningId : choice.activePkgId;
  const activePkg = formattedPackages.find(({ id }) => id === activePkgId);

  // Here ad belongs to the render that created this function. If no advert was loaded then, the
  // offers aren't refetched: their query starts by itself once an advert arrives and skip turns
  // false.
  const refetch = async () => {
    await adverts.refetch();
    if (ad) await offers.refetch();
  };
  const { enqueue, pending, isBusy, isLate } = useActionQueue({
    product: 'placement',
    ids,
    refresh: refetch,
    endsAt: packageEndTime(ad?.package),
  });
  const { mutate: upsertPackage } = api.ad_packages.StartPackage();
  // While a renewal change is pending, the switch shows the requested value. If the advert has
  // renewal on and the user turns it off, this is false, and the ?? below keeps that false instead
  // of falling back to the advert's true. Once nothing is pending, it is undefined and the
  // advert's value counts again.
  const wantedRenewal =
    pending?.kind === 'renewal' ? (pending as PendingAction<'renewal'>).details.renew : undefined;
  const renew = hasRunning ? (wantedRenewal ?? !!renewAutomatically) : choice.renew;

  const renewRunning = (isRenewed: boolean) => {
    // The mutation needs the advert's id and the check needs the package's name, so without either
    // nothing is queued.
    if (!ad || !name) return;
    const input = { adId: ad.id, packageId: activePkgId, renewAutomatically: isRenewed };
    enqueue({
      kind: 'renewal',
      ids: [ad.id],
      details: { alias: name, renew: isRenewed },
      successText: isRenewed ? 'renew_automatically_saved' : 'renew_automatically_removed',
      check: () => checkRunning(client, ad.id, name),
      send: async (context) => {
        const { data } = await upsertPackage({ variables: { input }, context });
        const { ad } = data?.upsertPackage?.adWithTransaction ?? {};
        // The answer counts only if it confirms the requested value; a missing advert or the
        // opposite value gives undefined.
        return ad?.package?.renewAutomatically === isRenewed ? ad : undefined;
      },
    });
  };

  const openPayment = (chosen: AdPackage) => {
    // if the payment is already open below, return to it: otherwise going back would show the payment for the previous
    // choice
    goToPayment({
      adIds: ids,
      from: ScreenNamesEnum.EDIT_PACKAGES,
      isMultiPackages: formattedPackages.length > 1,
      selectedPackage: chosen,
      renew,
      analyticsLocation,
    });
    // Without a usable id, Number gives NaN or 0, and the || below turns both into null for
    // analytics.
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
    refetch,
    analyticsLocation,
    formattedPackages,
    activePkgId,
    activePkg,
    renew,
    isBusy,
    isLate,
    isRunning: hasRunning,
    isActiveBtn: activePkgId !== BASIC_PACKAGE_ID || !isSettled,
    modalVisibility,
    setModalVisibility,
    handleSelectPackage: (card: AdPackage) => (hasRunning ? setModalVisibility(true) : choosePackage(card)),
    handleSetRenew: (isRenewed: boolean) => (hasRunning ? renewRunning(isRenewed) : setRenew(isRenewed)),
    handleSave: () => {
      if (hasRunning) setModalVisibility(true);
      else if (activePkg) openPayment(activePkg);
    },
    // The local choice takes effect only when the loaded advert no longer has a running package;
    // until then activePkgId still comes from the advert.
    handleStopped: () => choosePackage(basicPackage),
  };
}
