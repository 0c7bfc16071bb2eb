/*
 * Keeps the choice on the highlight screen and derives its preview, price and debt. The settings
 * give the initial highlight, an edit replaces it, and the alias of the result selects the offer
 * whose price is multiplied by the days. Buying only opens the confirm screen with these values,
 * while stopping a bought highlight is queued from here.
 */
import { useState } from 'react';
import { AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { finishAnalyticsEventForAdServices } from '@/analytics/funnels';
import { AdProductType } from '@/config/adverts';
import { Ad_ProductType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { readTexts } from '@/graphql/featureValues';
import useDateFormat from '@/hooks/useDateFormat';
import { shortageOf, timesPrice } from '@/paidServices/money';
import { runningHighlight } from '@/paidServices/productSettings';
import { openRoute } from '@/routes/openRoute';
import { aliasOf, findHighlight, type Highlight, initialHighlight, isAnimated, isFramed } from './highlight';
import { useAdProduct } from './useAdProduct';
import { useProductSettings } from './useProductSettings';
import { useStopDialog } from './useStopDialog';

const { AdProductTypeListHighlighting } = Ad_ProductType;
/**
 * Used until the settings are loaded, with both switches off.
 */
const none: Highlight = { alias: AdProductType.EMPTY, days: 0 };

export function useHighlightActions() {
  const [, formatDateToNow] = useDateFormat();
  const data = useProductSettings(AdProductTypeListHighlighting);
  const { adId, ad, settings, cash } = data;
  const { openDialog, ...dialog } = useStopDialog();

  const notEnoughPhotos = readTexts(ad?.images?.value).length < 2;
  const { ofPackage, bought } = settings ? runningHighlight(settings) : {};
  // The server's seconds become milliseconds. The value is 0 if no bought highlight runs, so one
  // that comes only from a package has no remaining time to show.
  const activeUntil = Number(bought?.activeUntil ?? 0) * 1000;
  const { stop, isBusy, isLate, failure } = useAdProduct({
    adId,
    productsType: AdProductTypeListHighlighting,
    refresh: data.refresh,
    endsAt: activeUntil,
    // Purchases are left out because they are made on the confirm screen, which opens the success
    // page for them.
    isOwn: ({ kind }) => kind === 'highlightEnd',
  });
  const [edited, setEdited] = useState<Highlight>();
  const enabled = !!(ofPackage ?? bought);
  // a running highlight replaces an earlier choice on the screen
  const chosen = enabled ? undefined : edited;
  // An edit holds alias and days together, so it replaces the initial choice as a whole, never
  // half of it.
  const { alias, days } = chosen ?? (settings ? initialHighlight(settings, !notEnoughPhotos) : none);
  const isAnimate = isAnimated(alias);
  const isFrame = isFramed(alias);
  const product = settings && findHighlight(settings, alias);
  const sum = timesPrice(product?.price, days);
  const debt = shortageOf(sum, cash);

  // With too little money the cards open instead. If there is no offer for the alias, the product
  // id is empty, and the confirm screen then buys nothing.
  const handlePayBtn = () => {
    if (debt > 0) {
      openRoute(ScreenNamesEnum.MY_CREDIT_CARDS);
      return;
    }
    openRoute(ScreenNamesEnum.PRODUCT_CONFIRM, {
      adIds: [adId],
      duration: days,
      productId: product?.productId ?? '',
      selectedProductAlias: alias,
      productType: AdProductTypeListHighlighting,
    });
  };

  // Only a bought highlight has an id here, so nothing happens for one that comes from a package.
  const deactivateHighlight = () => {
    const productId = bought?.id;
    if (!productId) return;
    // The report uses the days and sum from the moment of stopping, since a later render may
    // already show another choice. Zeros are reported as null.
    stop(productId, () =>
      finishAnalyticsEventForAdServices(AnalyticsEventsEnum.AD_HIGHLIGHT, [
        {
          ad_id: adId,
          duration: days || null,
          type: productId,
          budget: sum || null,
          action: AnalyticsActionsEnum.CANCEL,
        },
      ]),
    );
  };

  // `preview` overrides the advert's own highlight fields, so the card shows the choice and not
  // what the advert has now. With both switches on, all three fields are set.
  return {
    ...data,
    preview: ad && {
      ...ad,
      animation: isAnimate ? { enable: true } : null,
      frame: isFrame ? { enable: true } : null,
      animationAndFrame: isAnimate && isFrame ? { enable: true } : null,
    },
    notEnoughPhotos,
    isAnimate,
    isFrame,
    days,
    sum,
    debt,
    enabled,
    isPackageHighlight: !!ofPackage,
    remaining: enabled && activeUntil ? formatDateToNow(activeUntil) : '',
    // Each switch keeps the other one and the days: turning animation on beside FRAME gives
    // ANIMATION_FRAME, and turning the frame off after that gives ANIMATION. While a highlight
    // runs, an edit is stored but has no effect.
    onSetAnimate: (isOn: boolean) => setEdited({ alias: aliasOf({ isAnimate: isOn, isFrame }), days }),
    onSetFrame: (isOn: boolean) => setEdited({ alias: aliasOf({ isAnimate, isFrame: isOn }), days }),
    setDaySelected: (count: number) => setEdited({ alias, days: count }),
    handlePayBtn,
    isBusy,
    isLate,
    dialog: {
      ...dialog,
      open: dialog.open && !!bought,
      onStop: deactivateHighlight,
      isStopping: isBusy,
      isLate,
      failure,
    },
    openDialog,
  };
}
