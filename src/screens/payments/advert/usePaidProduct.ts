import { useTranslation } from 'react-i18next';
import { PackageTypeByAlias } from '@/config/adverts';
import { Ad_ProductInfoType as Kind, PackageAlias } from '@/config/schemaTypes';
import { formatCents } from '@/config/utils/formatCents';
import { api } from '@/graphql/api';
import type { GetPackagesQuery, ProductInfoQuery } from '@/graphql/generated';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';
import { chosenAlias, type PaymentParams } from './paymentKind';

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
    // the advert's own package, which waits for its payment, has no id here and says itself what it costs
    skip: !isPackage || !selectedPackage?.id,
  });
  const packageIn = (data?: GetPackagesQuery) =>
    data?.getPackages?.packages?.find(({ id }) => id === selectedPackage?.id) ?? selectedPackage;

  const { data, error, loading } = isPackage ? offers : info;
  const product = productIn(info.data);
  const type = PackageTypeByAlias[chosenAlias(params) ?? PackageAlias.PackageAliasUnspecified] ?? '';

  const askPrice = async () => {
    if (!isPackage) return formatCents(productIn((await info.refetch()).data)?.price);
    return formatCents(
      (selectedPackage?.id ? packageIn((await offers.refetch()).data) : selectedPackage)?.price,
    );
  };

  return {
    title: isPackage ? `${t('lift_package')} ${type.toUpperCase()}` : (product?.title ?? ''),
    note: isPackage ? '' : product?.note,
    price: formatCents(isPackage ? packageIn(offers.data)?.price : product?.price),
    loading,
    error: data ? undefined : error,
    askPrice,
  };
}
