/*
 * Finds the title, note and current price of what is being paid for. A publication or
 * republication is priced by its product, an offered package by the list of offers, and the
 * advert's own package by the advert itself. The hook serves the open screen, while fetchPaidPrice
 * makes the same choice with nothing but the client, for a payment that outlives the screen.
 */
import type { ApolloClient } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import { emptyAnswerError } from '@/api/failures';
import { PackageTypeByAlias } from '@/config/adverts';
import { Ad_ProductInfoType as Kind, PackageAlias } from '@/config/schemaTypes';
import { formatCents } from '@/config/utils/formatCents';
import { api } from '@/graphql/api';
import { GetPackagesDocument, type GetPackagesQuery, type ProductInfoQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { fetchAdsPrices } from '@/paidServices/adsPrices';
import { fetchAdverts } from '@/paidServices/fetchAdverts';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';
import { chosenAlias, type PaymentParams, packagePrice } from './paymentKind';

type Purchase = { advert: PaidAdvert; kind: Kind };

const offersOf = (adId: string, advert?: PaidAdvert) => ({
  input: { adId, categoryId: Number(advert?.subCategory?.id) },
});

const productIn = (data?: ProductInfoQuery) => data?.productInfo?.product?.[0];

/** Loads the current price in lei. It doesn't depend on the screen, which may be closed by then. */
export async function fetchPaidPrice(
  client: ApolloClient<object>,
  adId: string,
  { advert, kind }: Purchase,
  params: PaymentParams,
) {
  // These prices are used as they come; the package prices below are in cents and go through
  // formatCents.
  if (kind !== Kind.AdProductInfoTypePackage)
    return (await fetchAdsPrices(client, [adId], kind))[adId]?.price;
  // Without an id this is the advert's own package, so the advert is loaded again for its present
  // price.
  if (!params.selectedPackage?.id) {
    const [now] = await fetchAdverts(client, [adId]);
    return formatCents(packagePrice(now, params));
  }
  const { data } = await client.query<GetPackagesQuery>(
    onGateway({
      query: GetPackagesDocument,
      variables: offersOf(adId, advert),
      fetchPolicy: 'no-cache' as const,
    }),
  );
  // An answer without getPackages is a failure, unlike a list that merely lacks the package, which
  // gives an undefined price.
  if (!data.getPackages) throw emptyAnswerError();
  return formatCents(packagePrice(advert, params, data.getPackages.packages));
}

/** The product that is paid for, with its current price: the list from which the package was chosen may be outdated. */
export function usePaidProduct(adId: string, purchase: Purchase | undefined, params: PaymentParams) {
  const { t } = useTranslation();
  const kind = purchase?.kind;
  const isPackage = kind === Kind.AdProductInfoTypePackage;
  const { selectedPackage } = params;
  // At most one of the two queries runs: this one for anything but a package, the next for a
  // package with an id. Neither runs before the purchase is known.
  const info = api.ad_product_info.GetProductInfo({
    variables: { input: { adId, productType: kind } },
    fetchPolicy: 'no-cache',
    skip: !kind || isPackage,
  });
  const offers = api.ad_packages.GetPackages({
    variables: offersOf(adId, purchase?.advert),
    fetchPolicy: 'no-cache',
    context: { needs: 'getPackages' },
    skip: !isPackage || !selectedPackage?.id,
  });
  const priceIn = (advert?: PaidAdvert, answer?: GetPackagesQuery) =>
    packagePrice(advert, params, answer?.getPackages?.packages);

  // For the advert's own package the offers are skipped, so there is nothing to wait for and the
  // price is read from the advert at once.
  const { data, error, loading } = isPackage ? offers : info;
  const product = productIn(info.data);
  const type = PackageTypeByAlias[chosenAlias(params) ?? PackageAlias.PackageAliasUnspecified] ?? '';

  /** Reloads the price. */
  const fetchPrice = async (advert = purchase?.advert) => {
    if (!isPackage) return formatCents(productIn((await info.refetch()).data)?.price);
    // Without an id there is no request: the price is read from the advert passed in, so a caller
    // that wants a new price has to pass a freshly loaded advert.
    const answer = selectedPackage?.id ? await offers.refetch() : undefined;
    return formatCents(priceIn(advert, answer?.data));
  };

  // An error is held back while there is data, so that it doesn't replace a price that can still
  // be shown.
  return {
    title: isPackage ? `${t('lift_package')} ${type.toUpperCase()}` : (product?.title ?? ''),
    note: isPackage ? '' : product?.note,
    price: formatCents(isPackage ? priceIn(purchase?.advert, offers.data) : product?.price),
    loading,
    error: data ? undefined : error,
    fetchPrice,
  };
}
