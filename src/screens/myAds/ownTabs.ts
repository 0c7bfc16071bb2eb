/*
 * Ties each screen route of own adverts to the tab that the server is asked for, its title and its
 * counter, and predicts which tab an advert belongs to. useMyAdsProps picks an entry by route, and
 * useOwnAdverts queries and counts with it. After a change, useOwnAdverts calls isListedIn to tell
 * which adverts joined or left a tab.
 */
import { TestIdsEnum } from '@/components/testIds';
import { Ad_State, Ads_CabinetTab as Tab } from '@/config/schemaTypes';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import type { CabinetAdsQuery } from '@/graphql/generated';
import type { TextKey } from '@/i18n/textOf';

type Counters = NonNullable<NonNullable<CabinetAdsQuery['cabinetAds']>['counters']>;

export type OwnTab = {
  route: Route;
  tab: Tab;
  title: TextKey;
  testID: string;
  /**
   * Must be a key of the counters in the server's answer; useOwnAdverts also lowers this counter
   * when it removes rows.
   */
  counter: keyof Counters;
};

const { CABINET_ACTIVE_ADS_TAB, CABINET_INACTIVE_ADS_TAB } = TestIdsEnum;

/**
 * The first entry is the fallback of useMyAdsProps for an unknown route, so the array can't be
 * empty and its first place matters.
 */
export const ownTabs: OwnTab[] = [
  {
    route: Route.MY_ADS_ALL,
    tab: Tab.CabinetTabAll,
    title: 'my_ads_all',
    testID: TestIdsEnum.CABINET_ALL_ADS_TAB,
    counter: 'all',
  },
  {
    route: Route.MY_ADS_ACTIVE,
    tab: Tab.CabinetTabActive,
    title: 'my_ads_active',
    testID: CABINET_ACTIVE_ADS_TAB,
    counter: 'active',
  },
  {
    route: Route.MY_ADS_HIDE,
    tab: Tab.CabinetTabHidden,
    title: 'my_ads_hide',
    testID: CABINET_ACTIVE_ADS_TAB,
    counter: 'hidden',
  },
  {
    route: Route.MY_ADS_INACTIVE,
    tab: Tab.CabinetTabNotActive,
    title: 'my_ads_inactive',
    testID: CABINET_INACTIVE_ADS_TAB,
    counter: 'not_active',
  },
  {
    route: Route.MY_ADS_BLOCKED,
    tab: Tab.CabinetTabBlocked,
    title: 'my_ads_blocked',
    testID: CABINET_ACTIVE_ADS_TAB,
    counter: 'blocked',
  },
  {
    route: Route.MY_ADS_DRAFTS,
    tab: Tab.CabinetTabDraft,
    title: 'my_ads_drafts',
    testID: TestIdsEnum.CABINET_DRAFT_ADS_TAB,
    counter: 'draft',
  },
];

/**
 * Unpaid and premoderated adverts share the inactive tab. A state without an entry gives
 * undefined, which equals no tab, so such an advert is listed in "all" only.
 */
const tabOfState: Partial<Record<Ad_State, Tab>> = {
  [Ad_State.AdStatePublic]: Tab.CabinetTabActive,
  [Ad_State.AdStateHidden]: Tab.CabinetTabHidden,
  [Ad_State.AdStateNeedPay]: Tab.CabinetTabNotActive,
  [Ad_State.AdStatePreModeration]: Tab.CabinetTabNotActive,
  [Ad_State.AdStateBlocked]: Tab.CabinetTabBlocked,
  [Ad_State.AdStateDraft]: Tab.CabinetTabDraft,
};

type Advert = { state?: Ad_State | null; isExpired?: boolean | null };

/** Whether the server lists the advert in the tab. */
export function isListedIn(tab: Tab, { state, isExpired }: Advert) {
  // Has to come before the check for "all": a removed advert, or one whose state isn't known, is
  // listed nowhere.
  if (!state || state === Ad_State.AdStateRemoved) return false;
  if (tab === Tab.CabinetTabAll) return true;
  // Expiry replaces the state: an expired public advert belongs to the inactive tab and no longer
  // to the active one.
  return tab === (isExpired ? Tab.CabinetTabNotActive : tabOfState[state]);
}
