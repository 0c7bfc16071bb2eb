import { useTranslation } from 'react-i18next';
import { PackageTypeByAlias } from '@/config/adverts';
import { Ad_ProductInfoType as Kind, PackageAlias } from '@/config/schemaTypes';
import { formatCents } from '@/config/utils/formatCents';
import { api } from '@/graphql/api';
import type { GetPackagesQuery, ProductInfoQuery } from '@/graphql/generated';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';
import { chosenAlias, type PaymentParams, packagePrice } from './paymentKind';

type Purchase = { advert: PaidAdvert; kind: Kind };

const productIn = (data?: ProductInfoQuery) => data?.productInfo?.product?.[0];

/** What is paid for, and what it costs by now: a package was chosen from a list that may be as old as the advert's form. */
export function usePaidProduct(adId: string, purchase: Purchase | undefined, params: PaymentParams) {
  const { t } = useTranslation();
  const kind = purchase?.kind;
  const isPackage = kind === Kind.AdProductInfoTypePackage;
  const { selectedPackage } = params;
  const info = api.ad_product_info.GetProductInfo({
    variables: { input: { adId, productType: kind } },
    fetchPolicy: 'no-cache',
    skip: !kind || isPackage,
  });
  const offers = api.ad_packages.GetPackages({
    variables: { input: { adId, categoryId: Number(purchase?.advert.subCategory?.id) } },
    fetchPolicy: 'no-cache',
    context: { needs: 'getPackages' },
    skip: !isPackage || !selectedPackage?.id,
  });
  const priceIn = (advert?: PaidAdvert, answer?: GetPackagesQuery) =>
    packagePrice(advert, params, answer?.getPackages?.packages);

  const { data, error, loading } = isPackage ? offers : info;
  const product = productIn(info.data);
  const type = PackageTypeByAlias[chosenAlias(params) ?? PackageAlias.PackageAliasUnspecified] ?? '';

  /** By now, as the advert is. */
  const askPrice = async (advert = purchase?.advert) => {
    if (!isPackage) return formatCents(productIn((await info.refetch()).data)?.price);
    const answer = selectedPackage?.id ? await offers.refetch() : undefined;
    return formatCents(priceIn(advert, answer?.data));
  };

  return {
    title: isPackage ? `${t('lift_package')} ${type.toUpperCase()}` : (product?.title ?? ''),
    note: isPackage ? '' : product?.note,
    price: formatCents(isPackage ? priceIn(purchase?.advert, offers.data) : product?.price),
    loading,
    error: data ? undefined : error,
    askPrice,
  };
}
