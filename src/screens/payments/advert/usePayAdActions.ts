import { useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigateAdvertiseNotEnabledServices } from '@/adverts/afterPublication/useNavigateAdvertiseNotEnabledServices';
import { showReviewPopup } from '@/analytics/storeReview';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import { PackageTypeByAlias } from '@/config/adverts';
import type { FinishedAdvert, OfferedProducts } from '@/config/finishedAdvert';
import { Ad_ProductState, Ad_State, Ad_ProductInfoType as Kind, PackageAlias } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { formatCents } from '@/config/utils/formatCents';
import { api } from '@/graphql/api';
import { askAdverts } from '@/paidServices/askAdverts';
import { findRepublished, REPUBLICATION } from '@/paidServices/findRepublished';
import { shortageOf } from '@/paidServices/money';
import { type PaidAdvert, useGetCachedData } from '@/paidServices/useGetCachedData';
import { useGetWalletBalance } from '@/paidServices/useGetWalletBalance';
import { usePayment } from '@/paidServices/usePayment';
import { openRoute } from '@/routes/openRoute';
import { useOpenOrReturn } from '@/routes/useRouteBelow';
import { selectAdverts, setTrackingAdSuccess } from '@/state/paidServices';
import { canChangePackage, chosenAlias, getProductType, type PaymentParams } from './paymentKind';
import { reportPayment } from './reportPayment';
import { usePaymentRequest } from './usePaymentRequest';

const { AdProductInfoTypePackage: PACKAGE, AdProductInfoTypePublish: PUBLISH } = Kind;

/** A cabinet's advert knows no products: who pays from there is offered none. */
const productsOf = ({ subCategory }: PaidAdvert): OfferedProducts =>
  subCategory && 'products' in subCategory ? subCategory.products : [];

export function usePayAdActions(adId: string, params: PaymentParams) {
  const client = useApolloClient();
  const { t } = useTranslation();
  const goToPackages = useOpenOrReturn(ScreenNamesEnum.EDIT_PACKAGES);
  const adverts = useGetCachedData({ ids: adId ? [adId] : [] });
  const [advert] = adverts.cachedItems;

  // the payment itself changes the advert: what was shown stays what is paid for
  const [shown, setShown] = useState<{ advert: PaidAdvert; kind: Kind }>();
  if (!shown && advert) setShown({ advert, kind: getProductType(advert, params) });
  const kind = shown?.kind;
  const isPackage = kind === PACKAGE;
  const isRepublication = kind === Kind.AdProductInfoTypeRepublish;

  const balance = useGetWalletBalance();
  const info = api.ad_product_info.GetProductInfo({
    variables: { input: { adId, productType: kind } },
    fetchPolicy: 'no-cache',
    skip: !kind,
  });
  const product = info.data?.productInfo?.product?.[0];
  const price = formatCents(isPackage ? params.selectedPackage?.price : product?.price);
  const debt = shortageOf(price, balance.cash);

  const sendPayment = usePaymentRequest(adId);
  const { pay, isPaying } = usePayment();
  const offerNextService = useNavigateAdvertiseNotEnabledServices();

  const alias = chosenAlias(params);
  const allowPackageChange = canChangePackage(kind, params);

  const findPaid = async () => {
    if (!shown) return [];
    if (isRepublication)
      return findRepublished(client, { ads: [shown.advert], cash: balance.cash, priceOf: () => price });
    const [now] = await askAdverts(client, [adId]);
    const { name, state } = now?.package ?? {};
    const isPaid = isPackage
      ? state === Ad_ProductState.AdProductStateActive && name === alias
      : !!now && now.state !== Ad_State.AdStateNeedPay;
    return isPaid ? [adId] : [];
  };

  const handlePay = () => {
    if (!shown) return;
    // for when its answer gets lost
    let paid: FinishedAdvert = isPackage
      ? { ...shown.advert, package: { state: Ad_ProductState.AdProductStateActive } }
      : shown.advert;
    pay({
      service: isRepublication ? REPUBLICATION : `payment ${kind}`,
      adIds: [adId],
      send: () => sendPayment({ ...shown, params }),
      findPaid,
      onPaid: (answer) => {
        const { PACKAGE_UPDATED_SUCCESSFULLY, CREATE } = TrackingAdSuccessFrom;
        setTrackingAdSuccess(allowPackageChange ? PACKAGE_UPDATED_SUCCESSFULLY : CREATE);
        if (!answer) return;
        paid = answer.ad ?? paid;
        reportPayment(adId, answer, params, kind === PUBLISH);
      },
      next: () => {
        openRoute([ScreenNamesEnum.MAIN_TABS, ScreenNamesEnum.PROFILE_TAB, ScreenNamesEnum.MY_ADS]);
        offerNextService([paid], productsOf(shown.advert));
        showReviewPopup();
      },
      news: allowPackageChange ? 'package_updated_successfully' : 'success_add_ad_Tavlo',
    });
  };

  return {
    isEmpty: !adId || (!adverts.loading && !advert),
    loading: adverts.loading || balance.loading || info.loading || isPaying,
    error: adverts.error ?? balance.error ?? (info.data ? undefined : info.error),
    refetch: () =>
      Promise.all([adverts.error && adverts.refetch(), kind && info.refetch(), balance.refetch()]),
    title: isPackage
      ? `${t('lift_package')} ${(PackageTypeByAlias[alias ?? PackageAlias.PackageAliasUnspecified] ?? '').toUpperCase()}`
      : (product?.title ?? ''),
    note: isPackage ? '' : product?.note,
    price,
    cash: balance.cash,
    debt,
    allowPackageChange,
    handlePay,
    replenish: () => openRoute(ScreenNamesEnum.MY_CREDIT_CARDS),
    changePackage: () => {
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
