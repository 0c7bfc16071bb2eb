/*
 * Opens the screen of a service and reports the start of its analytics funnel. The `screens` table
 * holds what differs between services: route, event, parameters still to come and the test for
 * ownership. `openServiceScreen` looks up the entry and reports one set of parameters per advert,
 * with a location that the caller usually gets from `locationOf`. Only the highlight route is
 * given an id, so for the others the adverts must already be in shared state.
 */
import { advertParams } from '@/analytics/advertParams';
import type { AnalyticsParams } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { startAnalyticsEventForAdServices } from '@/analytics/funnels';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { isHighlighted, type MenuAdvert } from './menuAdvert';
import type { MenuAction } from './menuRows';

/**
 * `Extract` ties these names to `MenuAction`, and the record below needs an entry for each, so a
 * service without a screen doesn't compile.
 */
export type Service = Extract<MenuAction, 'republish' | 'autoRepublish' | 'label' | 'highlight' | 'booster'>;

type ServiceScreen = {
  open: (adId: string) => void;
  /** The analytics funnel that the service's own screens finish. */
  event: AnalyticsEventsEnum;
  /** Parameters that are only known at the end of the funnel. */
  stillUnknown: AnalyticsParams;
  /** Whether the advert already has the service: then no start is reported. */
  isOwned?: (ad: MenuAdvert) => boolean;
};

/**
 * Shared by label and highlight: a parameter added here goes into both funnels.
 */
const onePurchase = { type: null, budget: null, duration: null, transaction_id: null };

const screens: Record<Service, ServiceScreen> = {
  republish: {
    open: () => openRoute(ScreenNamesEnum.REPUBLICATION),
    event: AnalyticsEventsEnum.REPUBLISH_SUCCESS,
    stillUnknown: { transaction_id: null },
  },
  autoRepublish: {
    open: () => openRoute(ScreenNamesEnum.AUTO_REPUBLICATION),
    event: AnalyticsEventsEnum.AUTOREPUBLISH_START,
    stillUnknown: { active_days: null, publish_qty: null, budget: null },
  },
  label: {
    open: () => openRoute(ScreenNamesEnum.LABELS),
    event: AnalyticsEventsEnum.ADD_LABEL,
    stillUnknown: onePurchase,
    isOwned: (ad) => !!ad.label?.enable || !!ad.package?.label,
  },
  highlight: {
    open: (id) => openRoute(ScreenNamesEnum.HIGHLIGHT_AD, { id }),
    event: AnalyticsEventsEnum.AD_HIGHLIGHT,
    stillUnknown: onePurchase,
    isOwned: isHighlighted,
  },
  booster: {
    open: () => openRoute(ScreenNamesEnum.MY_AD_BOOSTER_MAIN),
    event: AnalyticsEventsEnum.BOOSTER_START,
    stillUnknown: { price: null, budget: null, active_days: null, checkbox_republish: null },
  },
};

/**
 * Actions missing here fall back to `CABINET`: `label` gives `CABINET`, `booster` gives
 * `CABINET_BOOSTER`.
 */
const inCabinet: Partial<Record<MenuAction, AnalyticsLocationsEnum>> = {
  republish: AnalyticsLocationsEnum.CABINET_REPUBLISH,
  autoRepublish: AnalyticsLocationsEnum.CABINET_AUTOREPUBLISH,
  booster: AnalyticsLocationsEnum.CABINET_BOOSTER,
};

/** The analytics name of the place from which a service was opened. */
export function locationOf(action: MenuAction, menu: { isOnPage: boolean; isPromoting: boolean }) {
  const { AD_PAGE, AD_PAGE_BUTTON, CABINET, CABINET_BUTTON } = AnalyticsLocationsEnum;
  // The action counts only in the cabinet's ordinary menu. On the advert's page, or after a
  // promote button, it is ignored: `booster` from a promote button in the cabinet gives
  // `CABINET_BUTTON`.
  if (menu.isOnPage) return menu.isPromoting ? AD_PAGE_BUTTON : AD_PAGE;
  return menu.isPromoting ? CABINET_BUTTON : (inCabinet[action] ?? CABINET);
}

export function openServiceScreen(service: Service, ads: MenuAdvert[], location: AnalyticsLocationsEnum) {
  const { open, event, stillUnknown, isOwned } = screens[service];
  // One owner is enough for the whole selection: if one of three adverts is highlighted, all three
  // are reported with an empty `action`. Services without `isOwned` count as not owned, even a
  // running booster.
  const hasIt = !!isOwned && ads.some(isOwned);
  const action = hasIt ? '' : AnalyticsActionsEnum.START;

  open(ads[0]?.id ?? '');
  // `stillUnknown` is spread last, so its nulls replace parameters of the same name from
  // `advertParams`. List only what isn't known yet at this point.
  startAnalyticsEventForAdServices(
    event,
    ads.map((ad) => ({ ...advertParams(ad), location, action, ...stillUnknown })),
    hasIt,
  );
}
