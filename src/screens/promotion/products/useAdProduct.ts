import { useApolloClient } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { Ad_ProductState, Ad_ProductType } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import {
  type BuyAdProductMutation,
  GetAdProductSettingsDocument,
  type GetAdProductSettingsQuery,
} from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import type { TextKey } from '@/i18n/textOf';
import { askAdverts } from '@/paidServices/askAdverts';
import { openSuccessPage } from '@/paidServices/openSuccessPage';
import { usePayment } from '@/paidServices/usePayment';
import { runningHighlight } from './highlight';
import { runningLabel } from './labelProducts';

type Wanted = { productId: string; labelId?: number | null; duration: number };

type Bought = NonNullable<BuyAdProductMutation['buyAdProduct']>['adWithTransaction'];

type End<Answer> = {
  news: TextKey;
  /** How many screens close. */
  screens?: number;
  /** No `answer` when it got lost. */
  onDone?: (answer?: Answer) => void;
};

/** Buys, changes and stops labels and highlights; afterwards the success page opens. */
export function useAdProduct(adId: string, productsType: Ad_ProductType) {
  const client = useApolloClient();
  const { mutate: buyAdProduct } = api.ad_product_info.BuyAdProduct();
  const { mutate: stopAdProduct } = api.ad_product_info.StopAdProduct();
  const { pay, isPaying, failure } = usePayment('product');
  const isLabel = productsType === Ad_ProductType.AdProductTypeLabel;

  /** What there is by now. Only a lost answer would have brought the advert's new look, so that is read too. */
  const askSettings = async () => {
    const [{ data }] = await Promise.all([
      client.query<GetAdProductSettingsQuery>(
        onGateway({
          query: GetAdProductSettingsDocument,
          variables: { input: { adId, productsType } },
          fetchPolicy: 'no-cache' as const,
        }),
      ),
      askAdverts(client, [adId]),
    ]);
    if (!data.getAdProductSettings) throw unanswered();
    return data.getAdProductSettings;
  };

  const buy = (
    { productId, labelId, duration }: Wanted,
    { news, screens, onDone }: End<Bought>,
    action = '',
  ) =>
    pay({
      service: `${productsType}${action}`,
      adIds: [adId],
      send: async () => {
        const input = { adID: adId, productId, duration, ...(labelId && { labelId }) };
        const bought = (await buyAdProduct({ variables: { input } })).data?.buyAdProduct?.adWithTransaction;
        return bought?.ad?.id ? bought : null;
      },
      findPaid: async () => {
        const settings = await askSettings();
        const isThere = isLabel
          ? runningLabel(settings)?.labelId === labelId
          : runningHighlight(settings).bought?.id === productId;
        return isThere ? [adId] : [];
      },
      onPaid: onDone,
      screens,
      next: () => openSuccessPage(news),
      news,
    });

  return {
    isPaying,
    failure,
    buy,
    /** Other days are bought anew; another label takes over the days that are left. */
    changeLabel: (wanted: Wanted) => buy(wanted, { news: 'change_label' }, ' change'),
    stop: (productId: string, { news, onDone }: End<unknown>) =>
      pay({
        service: `${productsType} end`,
        adIds: [adId],
        send: async () => {
          const { data } = await stopAdProduct({ variables: { input: { adId, productId } } });
          const ad = data?.stopAdProduct;
          const shown = isLabel ? [ad?.label] : [ad?.frame, ad?.animation, ad?.animationAndFrame];
          return ad?.id && !shown.some((product) => product?.enable) ? ad : null;
        },
        findPaid: async () => {
          const { selectedProduct } = await askSettings();
          return selectedProduct?.state === Ad_ProductState.AdProductStateActive ? [] : [adId];
        },
        onPaid: onDone,
        next: () => openSuccessPage(news),
        news,
      }),
  };
}
