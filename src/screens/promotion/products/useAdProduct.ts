/*
 * Queues purchases, label changes and stops for one advert and decides from the server's answer
 * whether they worked. Buying and changing a label share one mutation through `send`; they differ
 * in what is fetched beforehand, a current price or proof that the label still runs. Both of these
 * first fetch the products anew and reject for hidden adverts. The rest of the queue's state is
 * handed on to the calling screen.
 */
import { useApolloClient } from '@apollo/client';
import { refusalError } from '@/api/failures';
import { Ad_ProductType } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import type { BuyAdProductMutation } from '@/graphql/generated';
import type { PendingAction } from '@/paidServices/actionQueue/pendingAction';
import type { PaymentContext } from '@/paidServices/actionQueue/sendActions';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import { checkNotHidden } from '@/paidServices/fetchAdverts';
import { openSuccessPage } from '@/paidServices/openSuccessPage';
import {
  fetchProducts,
  findProduct,
  isLabelledFor,
  runningHighlight,
  totalPriceOf,
} from '@/paidServices/productSettings';
import { PAYMENT_LIMIT } from '@/platform/fetch';

type Wanted = { productId: string; labelId?: number | null; duration: number };

type Bought = NonNullable<BuyAdProductMutation['buyAdProduct']>['adWithTransaction'];

type Options = {
  adId: string;
  productsType: Ad_ProductType;
  /** Reloads the running and available products. */
  refresh: () => Promise<unknown>;
  /** When the running product ends, in milliseconds since 1970. */
  endsAt?: number;
  /** Whether the success page opens after this action. `screens` screens close then. */
  isOwn: (action: PendingAction) => boolean;
  screens?: number;
};

/** Buys, changes and stops labels and highlights. */
export function useAdProduct({ adId, productsType, refresh, endsAt, isOwn, screens }: Options) {
  const client = useApolloClient();
  const { mutate: buyAdProduct } = api.ad_product_info.BuyAdProduct();
  const { mutate: stopAdProduct } = api.ad_product_info.StopAdProduct();
  const isLabel = productsType === Ad_ProductType.AdProductTypeLabel;
  const ids = [adId];

  const { enqueue, ...state } = useActionQueue({
    product: isLabel ? 'label' : 'highlight',
    ids,
    refresh,
    endsAt,
    showsFailure: true,
    // The text comes from the ended action, not from the current props, so the page tells what was
    // really done. For an action that isn't the screen's own, nothing is opened.
    afterSuccess: ({ action: ended }) =>
      isOwn(ended) ? { screens, next: () => openSuccessPage(ended.successText) } : undefined,
  });

  // Resolves to null unless the answer names the advert, so an answer without data doesn't pass
  // for a purchase.
  const send = async ({ productId, labelId, duration }: Wanted, context: PaymentContext) => {
    // The key is left out, not sent as null, for highlights and for a label number of 0.
    const input = { adID: adId, productId, duration, ...(labelId && { labelId }) };
    const answer = await buyAdProduct({ variables: { input }, context });
    const bought = answer.data?.buyAdProduct?.adWithTransaction;
    return bought?.ad?.id ? bought : null;
  };

  /** Rejects for hidden adverts, since the server would refuse them without a reason. */
  const fetchPublicProducts = async () => {
    // Both requests start together, and the failure of either rejects, so products are never
    // returned when the check fails.
    const [products] = await Promise.all([
      fetchProducts(client, adId, productsType),
      checkNotHidden(client, [{ id: adId }]),
    ]);
    return products;
  };

  // Calculates the sum with `totalPriceOf`, as the confirm screen does, so an unchanged price
  // gives an equal total. A highlight is refused while another runs, be it bought or from a
  // package; labels skip this test.
  const fetchTotalPrice = async (wanted: Wanted) => {
    const now = await fetchPublicProducts();
    const { ofPackage, bought } = runningHighlight(now);
    if (!isLabel && (ofPackage ?? bought)) throw refusalError('highlight_product_is_activated');
    return totalPriceOf(findProduct(now, wanted), wanted.duration);
  };

  return {
    ...state,
    /** `totalPrice` is the shown price for all days, in lei. */
    buy: (wanted: Wanted, totalPrice: number, onDone: (answer?: Bought) => void) => {
      // One price for the one advert in `ids`; both lists must keep the same length and order.
      const prices = { shown: [totalPrice], fetchCurrent: async () => [await fetchTotalPrice(wanted)] };
      const purchase = { ids, prices, send: (context: PaymentContext) => send(wanted, context), onDone };
      // The confirm screen recognises its own action by comparing `details` with its parameters,
      // so these must stay exactly `{ labelId }` or `{ productId }`.
      const { productId, labelId } = wanted;
      if (isLabel)
        enqueue({ ...purchase, kind: 'label', details: { labelId }, successText: 'labels_activate' });
      else
        enqueue({
          ...purchase,
          kind: 'highlight',
          details: { productId },
          successText: 'highlight_activate',
        });
    },
    /** Changes the running label for free, for its remaining days. */
    changeLabel: (wanted: Wanted) =>
      enqueue({
        kind: 'labelChange',
        ids,
        details: { labelId: wanted.labelId },
        successText: 'change_label',
        // The label must outlast the time the request may take: with a limit of 60 seconds, one
        // with 30 seconds left is refused and one with 90 passes.
        check: async () => {
          // if the label ends before the request arrives, the same request buys a new one
          if (!isLabelledFor(await fetchPublicProducts(), PAYMENT_LIMIT))
            throw refusalError('labels_deactivate');
        },
        send: (context) => send(wanted, context),
      }),
    // Needs neither a price nor the check for hidden adverts, so this hook doesn't refuse to stop
    // a hidden advert's product.
    stop: (productId: string, onDone: () => void) =>
      enqueue({
        kind: isLabel ? 'labelEnd' : 'highlightEnd',
        ids,
        details: undefined,
        successText: isLabel ? 'labels_deactivate' : 'highlight_deactivate',
        send: async (context) => {
          const { data } = await stopAdProduct({ variables: { input: { adId, productId } }, context });
          const ad = data?.stopAdProduct;
          // An answer with an advert isn't enough: the product must be off in it. For highlights
          // all three fields count, so if `frame` is off but `animationAndFrame` is still enabled,
          // the result is null. A field that is absent counts as off.
          const shown = isLabel ? [ad?.label] : [ad?.frame, ad?.animation, ad?.animationAndFrame];
          return ad?.id && !shown.some((product) => product?.enable) ? ad : null;
        },
        onDone,
      }),
  };
}
