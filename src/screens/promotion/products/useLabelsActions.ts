/*
 * Keeps the choice on the label screen and derives the preview, price and possible actions from
 * it. The number comes from the last edit or the initial label and selects the offer, whose price
 * is multiplied by the days. Without a running label `buy` opens the confirm screen; a running one
 * is exchanged or stopped from here through `useAdProduct`.
 */
import { useState } from 'react';
import { AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { finishAnalyticsEventForAdServices } from '@/analytics/funnels';
import { Ad_ProductType, Ad_State } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import useDateFormat from '@/hooks/useDateFormat';
import { shortageOf, timesPrice } from '@/paidServices/money';
import { hasPackageLabel, runningLabel } from '@/paidServices/productSettings';
import { openRoute } from '@/routes/openRoute';
import { initialDays } from './days';
import { CADASTR, initialLabel, type LabelProduct } from './labelProducts';
import { useAdProduct } from './useAdProduct';
import { useProductSettings } from './useProductSettings';
import { useStopDialog } from './useStopDialog';

const { AdProductTypeLabel } = Ad_ProductType;

export function useLabelsActions() {
  const [, formatDateToNow] = useDateFormat();
  const data = useProductSettings(AdProductTypeLabel);
  const { adId, ad, settings, cash } = data;
  const { openDialog, ...dialog } = useStopDialog();
  const [isCadastrPressed, setIsCadastrPressed] = useState(false);

  // Drops empty entries, so the code below and the screen can read each product without a test.
  // The result also replaces the list from `data` in the returned object.
  const products = data.products.flatMap((product) => product ?? []);
  const [edited, setEdited] = useState<{ number: number; days: number }>();
  // Number 0 means that no label is chosen; `buy` and `change` do nothing for it.
  const choice = edited ?? (settings ? initialLabel(settings) : { number: 0, days: 0 });
  const running = settings && runningLabel(settings);
  // The edited number counts even while a label runs, because that label can be exchanged. The
  // days don't: a running label of 14 days keeps 14, and if an edit has stored these 14, they
  // become 3 once it has ended, as only 1, 3 and 7 are on sale.
  const { number } = choice;
  // the duration of the running label, which may differ from the durations on sale
  const days = running ? running.duration || choice.days : initialDays(choice.days);
  // Searches by label number, since different labels may have the same product id.
  const selected = products.find(({ labelProductData }) => labelProductData?.label === number);
  const sum = timesPrice(selected?.price, days);
  const debt = shortageOf(sum, cash);
  const activeUntil = Number(running?.activeUntil ?? 0) * 1000;
  const { changeLabel, stop, isBusy, isLate, failure } = useAdProduct({
    adId,
    productsType: AdProductTypeLabel,
    refresh: data.refresh,
    endsAt: activeUntil,
    // Buying is left out because the confirm screen handles the success of a purchase.
    isOwn: ({ kind }) => kind === 'labelChange' || kind === 'labelEnd',
  });
  // One available offer is enough. If there is none while a label runs, the screen is told of a
  // recent change, unless the advert is hidden.
  const isChangeAvailable = products.some(({ available }) => available);
  // the server also returns the last label after its end
  const isSameSelected = number === (running ?? settings?.selectedProduct)?.labelId;

  // Pressing an unavailable label leaves the choice as it was, but still updates the cadastral
  // flag, so that flag follows the last press and not the selected label.
  const choose = (label: LabelProduct) => {
    setIsCadastrPressed(label.labelProductData?.title === CADASTR);
    if (label.available) setEdited({ number: label.labelProductData?.label ?? 0, days });
  };

  // The debt comes first, so with too little money the cards open before the label is examined.
  const buy = () => {
    if (debt > 0) {
      openRoute(ScreenNamesEnum.MY_CREDIT_CARDS);
      return;
    }
    if (!selected?.productId || !number) return;
    openRoute(ScreenNamesEnum.PRODUCT_CONFIRM, {
      adIds: [adId],
      duration: days,
      productId: selected.productId,
      labelId: number,
      productType: AdProductTypeLabel,
    });
  };

  // Unlike `buy`, this ignores the debt, since a change is free. It sends the running label's own
  // duration, not one of those on sale.
  const change = () => {
    if (selected?.productId && number)
      changeLabel({ productId: selected.productId, labelId: number, duration: days });
  };

  // The id is that of the bought product in the settings, not of `selected`, which follows the
  // user's edits. Without a bought product nothing is sent.
  const deactivate = () => {
    const productId = settings?.selectedProduct?.id;
    if (!productId) return;
    stop(productId, () =>
      finishAnalyticsEventForAdServices(AnalyticsEventsEnum.ADD_LABEL, [
        {
          ad_id: adId,
          type: selected?.labelProductData?.title,
          duration: days,
          transaction_id: null,
          budget: sum,
          action: AnalyticsActionsEnum.CANCEL,
        },
      ]),
    );
  };

  // Without a matching offer these stay null and the preview keeps the advert's own label.
  const { title = null, color = null, gradient = null } = selected?.labelProductData ?? {};
  return {
    ...data,
    products,
    preview: ad && { ...ad, label: selected ? { enable: true, title, color, gradient } : ad.label },
    selected,
    isCadastrPressed,
    isRunning: !!running,
    isPackageLabel: !!settings && hasPackageLabel(settings),
    isChangeAvailable,
    /** Labels can be changed once an hour. For a hidden advert no label is available either. */
    isChangedLately: !!running && !isChangeAvailable && ad?.state !== Ad_State.AdStateHidden,
    isSameSelected,
    remaining: activeUntil ? formatDateToNow(activeUntil) : '',
    days,
    sum,
    debt,
    // While a label runs, the stored days have no effect on `days` or the price.
    setDays: (count: number) => setEdited({ number, days: count }),
    choose,
    buy,
    change,
    isBusy,
    isLate,
    failure,
    dialog: {
      ...dialog,
      open: dialog.open && !!running,
      onStop: deactivate,
      isStopping: isBusy,
      isLate,
      failure,
    },
    openDialog,
  };
}
