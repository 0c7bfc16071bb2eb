/*
 * Shows and carries out the purchase that was chosen on the highlight or label screen. The
 * parameters identify the product, whose price and availability are read anew from the settings,
 * and the total for all days goes to `buy` as the price the user has seen. After success this
 * screen and the one below it close, and a new purchase is reported to analytics.
 */
import { equal } from '@wry/equality';
import { AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { finishAnalyticsEventForAdServices } from '@/analytics/funnels';
import { Ad_ProductType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { formatCents } from '@/config/utils/formatCents';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { shortageOf } from '@/paidServices/money';
import { findProduct, totalPriceOf } from '@/paidServices/productSettings';
import { useScreenParams } from '@/routes/useScreenParams';
import { useAdProduct } from './useAdProduct';
import { useProductSettings } from './useProductSettings';

/** This screen and the one below it, where the product was chosen. */
const SCREENS = 2;

export function useProductConfirmActions() {
  // The defaults 0 and '' stand for missing parameters, and `activateProduct` does nothing for
  // them. What remains in `flow` determines the adverts.
  const {
    duration = 0,
    productId = '',
    labelId,
    productType = Ad_ProductType.AdProductTypeListHighlighting,
    selectedProductAlias,
    ...flow
  } = useScreenParams(ScreenNamesEnum.PRODUCT_CONFIRM);
  const isLabel = productType === Ad_ProductType.AdProductTypeLabel;
  const data = useProductSettings(productType, flow);
  const { adId, settings, cash } = data;
  const { buy, isBusy, isLate, failure } = useAdProduct({
    adId,
    productsType: productType,
    refresh: data.refresh,
    // ignores earlier actions for other products
    isOwn: ({ kind, details: before }) =>
      isLabel
        ? kind === 'label' && equal(before, { labelId })
        : kind === 'highlight' && equal(before, { productId }),
    screens: SCREENS,
  });
  const leaveScreen = useLeaveScreen();

  // Both ids are needed, since labels can share a product id.
  const product = settings && findProduct(settings, { productId, labelId });
  const totalPrice = totalPriceOf(product, duration);

  // A label is identified by `labelId`, a highlight by its alias; either of them will do, but
  // days, product and advert are always required.
  const activateProduct = () => {
    if (!duration || !productId || !(labelId || selectedProductAlias) || !adId) return;
    const before = settings?.selectedProduct;
    buy({ productId, labelId, duration }, totalPrice, (answer) => {
      // a lost answer has no transaction to report, and a change isn't a purchase
      if (!answer || (isLabel ? before?.labelId : before?.id)) return;
      // An id of 0 is still reported, as '0'; only null and undefined become null.
      const transactionId = answer.transactionInfo?.id;
      finishAnalyticsEventForAdServices(
        isLabel ? AnalyticsEventsEnum.ADD_LABEL : AnalyticsEventsEnum.AD_HIGHLIGHT,
        [
          {
            ad_id: adId,
            type: isLabel ? answer.ad?.label?.title : productId,
            duration,
            budget: totalPrice || null,
            action: AnalyticsActionsEnum.SUCCESS,
            transaction_id: transactionId == null ? null : String(transactionId),
          },
        ],
      );
    });
  };

  return {
    ...data,
    duration,
    dailyPrice: formatCents(product?.price),
    totalPrice,
    debt: shortageOf(totalPrice, cash),
    isProductAvailable: !!product?.available,
    isBusy,
    isLate,
    failure,
    activateProduct,
    // Leaves the same two screens as a successful purchase, but queues no action.
    deleteCardItem: () => leaveScreen(undefined, SCREENS),
  };
}
