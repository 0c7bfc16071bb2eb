/*
 * Carries one payment from the screen to the action queue and back. The advert and the kind of
 * payment are kept in state from the moment the advert arrives, and the price, the balance and the
 * shortage are worked out for them. handlePay enqueues a purchase with its own check, price
 * lookup, request and report. The queue also gets refresh, which compares the screen with the
 * server, and afterSuccess, which decides what follows. The kind selects the texts, the test for
 * an earlier payment and the details of the action.
 */
import { useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { isPackageActive, packageEventText } from '@/adverts/activePackage';
import { useNavigateAdvertiseNotEnabledServices } from '@/adverts/afterPublication/useNavigateAdvertiseNotEnabledServices';
import { showReviewPopup } from '@/analytics/storeReview';
import { emptyAnswerError, refusalError } from '@/api/failures';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import type { FinishedAdvert, OfferedProducts } from '@/config/finishedAdvert';
import { Ad_ProductInfoType as Kind } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { i18n } from '@/i18n/i18n';
import { type DetailsOf, isPublished } from '@/paidServices/actionQueue/actionKinds';
import type { NewAction } from '@/paidServices/actionQueue/sendActions';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import { cachedAdverts, fetchAdverts, isHiddenSince } from '@/paidServices/fetchAdverts';
import { shortageOf } from '@/paidServices/money';
import { type PaidAdvert, useGetCachedData } from '@/paidServices/useGetCachedData';
import { useGetWalletBalance } from '@/paidServices/useGetWalletBalance';
import { showAlert } from '@/platform/alert';
import { openRoute } from '@/routes/openRoute';
import { useOpenOrReturn } from '@/routes/useRouteBelow';
import { selectAdverts, setTrackingAdSuccess } from '@/state/paidServices';
import { canChangePackage, chosenAlias, getProductType, type PaymentParams } from './paymentKind';
import { type PaidAnswer, reportPayment } from './reportPayment';
import { fetchPaidPrice, usePaidProduct } from './usePaidProduct';
import { usePaymentRequest } from './usePaymentRequest';

const { AdProductInfoTypePackage: PACKAGE, AdProductInfoTypePublish: PUBLISH } = Kind;

/** Adverts from the cabinet have no products, so no further services are offered for them. */
const productsOf = ({ subCategory }: PaidAdvert): OfferedProducts =>
  subCategory && 'products' in subCategory ? subCategory.products : [];

const successTexts = {
  package: 'package_updated_successfully',
  publication: 'success_add_ad_Tavlo',
  republication: 'republication_activate',
} as const;

const { PACKAGE_UPDATED_SUCCESSFULLY, CREATE } = TrackingAdSuccessFrom;

export function usePayAdActions(adId: string, params: PaymentParams) {
  const client = useApolloClient();
  const goToPackages = useOpenOrReturn(ScreenNamesEnum.EDIT_PACKAGES);
  const leaveScreen = useLeaveScreen();
  const adverts = useGetCachedData({ ids: adId ? [adId] : [] });
  const [advert] = adverts.cachedItems;

  // the payment changes the advert, but the screen has to go on showing what is being paid for
  const [shown, setShown] = useState<{ advert: PaidAdvert; kind: Kind }>();
  // Set during render and guarded by shown, so it happens once and React renders again straight
  // away. After a payment for publication the advert leaves AdStateNeedPay, and a kind worked out
  // anew would turn from publication into republication.
  if (!shown && advert) setShown({ advert, kind: getProductType(advert, params) });
  const kind = shown?.kind;
  const isPackage = kind === PACKAGE;
  const actionKind = isPackage ? 'package' : kind === PUBLISH ? 'publication' : 'republication';

  const balance = useGetWalletBalance();
  // fetchPrice is kept apart so that spreading product into the result passes on just the values
  // to show.
  const { fetchPrice, ...product } = usePaidProduct(adId, shown, params);
  const { price } = product;
  const debt = shortageOf(price, balance.cash);

  const sendPayment = usePaymentRequest(adId);
  const offerNextService = useNavigateAdvertiseNotEnabledServices();

  const alias = chosenAlias(params);
  const allowPackageChange = canChangePackage(kind, params);

  const successText = successTexts[actionKind];

  /** Reloads the advert, and tells whether it was already paid for on another screen or phone. */
  const fetchAdvert = async () => {
    const [now] = await fetchAdverts(client, [adId]);
    if (!now) throw emptyAnswerError();
    // Being published doesn't rule out a republication, so none counts as done here; refresh
    // notices one by a changed reseted.
    const isDone = {
      package: isPackageActive(now.package),
      publication: isPublished(now),
      republication: false,
    };
    return { now, isPaid: isDone[actionKind] };
  };

  /** The running package may differ from the one on this screen. */
  const paidText = (now: PaidAdvert) =>
    isPackage ? packageEventText('buy', now.package?.name) : successText;

  const checkAdvert = async () => {
    // An earlier payment is refused first, with the text of its success, and then an advert that
    // was hidden after it had been shown. Both refusals are thrown, as is the error for an advert
    // that can't be loaded.
    const { now, isPaid } = await fetchAdvert();
    if (isPaid) throw refusalError(paidText(now));
    if (shown && isHiddenSince(shown.advert, now.state)) throw refusalError('hidden_meanwhile');
  };

  // Tells whether the screen still shows the truth. A paid advert closes the screen and gives
  // false. Otherwise the new advert is shown, and the result is true if the kind, reseted and the
  // price are unchanged: a price that went from 50 to 60 gives false.
  const refresh = async ({ isOutcomeShown }: { isOutcomeShown: boolean }) => {
    const { now, isPaid } = await fetchAdvert();
    if (isPaid) {
      leaveScreen();
      // If no outcome is on display, the user needs this alert to learn why the screen has closed.
      if (!isOutcomeShown) showAlert(i18n.t(paidText(now)), now.title ?? '', [{ text: 'OK' }]);
      return false;
    }
    // kind, price and shown below are still those of the render that made this function, so the
    // new state doesn't affect the comparison.
    setShown({ advert: now, kind: getProductType(now, params) });
    // The new advert is passed on because fetchPrice would otherwise read the price from the one
    // before setShown.
    const [priceNow] = await Promise.all([fetchPrice(now), balance.refetch()]);
    return (
      getProductType(now, params) === kind &&
      Number(now.reseted) === Number(shown?.advert.reseted) &&
      priceNow === price
    );
  };

  const { enqueue, isBusy, isLate } = useActionQueue({
    product: 'placement',
    ids: [adId],
    refresh,
    afterSuccess: ({ action: done, answer }) => {
      // An action of another kind isn't what this screen shows, so nothing follows it here.
      if (done.kind !== actionKind || !shown) return undefined;
      // the payment was for another package, which the user had left to buy this one
      if (isPackage && (done.details as DetailsOf<'package'>).alias !== alias) return undefined;
      // The advert in the answer has priority; the cached one, then the one on the screen, stand
      // in if the answer has none.
      const found = cachedAdverts(client, [adId])[0] ?? shown.advert;
      const paid: FinishedAdvert = (answer as PaidAnswer | undefined)?.ad ?? found;
      return {
        next: () => {
          setTrackingAdSuccess(allowPackageChange ? PACKAGE_UPDATED_SUCCESSFULLY : CREATE);
          openRoute([ScreenNamesEnum.MAIN_TABS, ScreenNamesEnum.PROFILE_TAB, ScreenNamesEnum.MY_ADS]);
          offerNextService([paid], productsOf(shown.advert));
          showReviewPopup();
        },
      };
    },
  });

  const handlePay = () => {
    if (!shown) return;
    const { reseted } = shown.advert;
    // These fields are common to the three kinds. ids and the prices run in parallel, here one
    // advert and one price.
    const purchase = {
      ids: [adId],
      successText,
      check: checkAdvert,
      prices: {
        shown: [price],
        // Uses the client and not the hook's fetchPrice, so the lookup doesn't depend on the
        // screen being open.
        fetchCurrent: async () => [await fetchPaidPrice(client, adId, shown, params)],
      },
      // Sends the advert as it was when the button was pressed, since the package that waited then
      // decides which request is made.
      send: (context) => sendPayment({ ...shown, params }, context),
      onDone: (answer) => answer && reportPayment(adId, answer, params, kind === PUBLISH),
    } satisfies Partial<NewAction<'package', PaidAnswer>>;
    // The alias lets afterSuccess tell this package from another one bought for the same advert.
    if (isPackage) enqueue({ ...purchase, kind: 'package', details: { alias } });
    else if (kind === PUBLISH) enqueue({ ...purchase, kind: 'publication', details: undefined });
    else {
      const details = { adverts: [{ id: adId, reseted, price }] };
      enqueue({ ...purchase, kind: 'republication', details });
    }
  };

  // The spread comes first, so that the combined loading and error below replace those of the
  // product.
  return {
    ...product,
    isEmpty: !adId || (!adverts.loading && !advert),
    loading: adverts.loading || balance.loading || product.loading || isBusy,
    isLate,
    error: adverts.error ?? balance.error ?? product.error,
    // Adverts are loaded again only if they failed, the price once the kind is known, and the
    // balance in any case.
    refetch: () => Promise.all([adverts.error && adverts.refetch(), kind && fetchPrice(), balance.refetch()]),
    cash: balance.cash,
    debt,
    allowPackageChange,
    handlePay,
    replenish: () => openRoute(ScreenNamesEnum.MY_CREDIT_CARDS),
    changePackage: () => {
      // The selection is set before the package screen opens, which is also given the present
      // choice and renewal.
      selectAdverts([adId]);
      goToPackages({
        id: adId,
        packageLabel: params.selectedPackage?.alias ?? undefined,
        analyticsLocation: params.analyticsLocation,
        renew: !!params.renew,
      });
    },
  };
}
