/*
 * Joins the rows from `menuRows` to their handlers and holds the state behind the menu's inner
 * windows. Services go through `openService`, which notes the origin, closes the menu and then
 * opens the screen. Hiding and deleting go through `useConfirmation`, which is handed the requests
 * and the closing function. Showing, hiding, deleting and paying use all ids, while editing,
 * packages, statistics and history use the first advert only.
 */
import { useReactiveVar } from '@apollo/client';
import { useRoute } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { alertBlockedAccount, isBlockedAccount } from '@/account/alertBlockedAccount';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum as Location } from '@/analytics/events';
import { savePersistAnalyticsCreationAdData } from '@/analytics/funnels';
import { Ad_State } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { findPendingVisibility, subscribeToQueue } from '@/paidServices/actionQueue/actionList';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { setAdFormVars } from '@/state/adForm';
import { patch } from '@/state/change';
import { isSetFromAdScreen, multiactionState, setPromoteVar } from '@/state/paidServices';
import { advertInForm, editedAdvert } from './adFormVars';
import type { MenuAdvert } from './menuAdvert';
import { type MenuAction, menuRows } from './menuRows';
import { locationOf, openServiceScreen, type Service } from './serviceScreens';
import { useApi } from './useApi';
import { useConfirmation } from './useConfirmation';

export type AdSettingsModalProps = {
  visibility: boolean;
  onClose: () => void;
  /** `adsMultiActionIds` has to hold their ids, since the screens that the menu opens read them there. */
  ads: MenuAdvert[];
  /** Whether several hidden adverts can be shown together. */
  canShowMultipleAds: boolean;
  /**
   * Only compared with `AD_PAGE`, to note where success screens lead back to. The place reported
   * for a service is worked out from the route instead.
   */
  analyticsLocation: Location;
};

export function useAdModalSettingsProps({
  visibility,
  onClose,
  ads,
  canShowMultipleAds,
  analyticsLocation,
}: AdSettingsModalProps) {
  const { currentUser } = useAuth();
  const isOnPage = useRoute().name === ScreenNamesEnum.SUBCATEGORY_AD;
  const isPromoting = useReactiveVar(setPromoteVar);
  const [showAutoRepublicationConnect, setShowAutoRepublicationConnect] = useState(false);
  const { ownProfile, hide, show, remove, cancelRemoval, neverOfferAutoRepublication } = useApi();

  // Adverts without an id drop out, so `ids` can be shorter than `ads`.
  const ids = ads.flatMap(({ id }) => id ?? []);
  const first = ads[0] ?? {};
  const id = first.id ?? '';

  useEffect(() => {
    if (!visibility) return;
    // Runs when `visibility` turns false or the menu unmounts. It covers closing by `onClose`
    // alone, after which the promote flag would otherwise still limit the rows of the next menu.
    return () => {
      setPromoteVar(false);
    };
  }, [visibility]);

  // Also resets two pieces of shared state, unlike plain `onClose`. `pay`, `statistics` and
  // `history` call neither, so they leave the menu's state as it is.
  const closeAllModals = () => {
    onClose();
    multiactionState(false);
    setPromoteVar(false);
  };
  // `onPressOption` stays in this hook. The rest is spread into the result, where
  // `AdSettingsModal` finds `confirmation`, `cancel`, `handleConfirm` and `isRemoving`.
  const { onPressOption, ...question } = useConfirmation({
    hide: () => hide(ids),
    remove: () => remove(ids),
    cancelRemoval: () => cancelRemoval(ids),
    onDone: closeAllModals,
  });

  // Looks up the first advert only. The snapshot is a plain boolean, so a change in the queue that
  // leaves the answer the same causes no render.
  const isLate = useSyncExternalStore(subscribeToQueue, () => !!findPendingVisibility(id)?.isLate);

  // Uses `isPromoting` as it was in this render. `packages` relies on that: it asks for the place
  // after `closeAllModals` has already reset the promote flag.
  const placeOf = (action: MenuAction) => locationOf(action, { isOnPage, isPromoting });

  /** Success screens lead back to where the service was opened. */
  const saveAdLocation = () => isSetFromAdScreen(analyticsLocation === Location.AD_PAGE);

  // The default place follows from the service; the republication offer passes its own when
  // automatic republication is turned on.
  const openService = (service: Service, location = placeOf(service)) => {
    saveAdLocation();
    closeAllModals();
    openServiceScreen(service, ads, location);
  };

  // A full record, so a new `MenuAction` without a handler doesn't compile.
  const actions: Record<MenuAction, () => void> = {
    edit: () => {
      if (isBlockedAccount(currentUser)) {
        alertBlockedAccount();
        return;
      }
      // The route gets no id, so the advert reaches the form through this shared state, which has
      // to be filled before the form opens.
      patch(setAdFormVars, advertInForm(first));
      onClose();
      saveAdLocation();
      openRoute(ScreenNamesEnum.AD_FORM_ALL_STEPS);
    },
    hide: () => onPressOption('hide'),
    delete: () => onPressOption('delete'),
    show: () => {
      show(ids);
      closeAllModals();
    },
    pay: () => {
      savePersistAnalyticsCreationAdData(AnalyticsEventsEnum.AD_PUBLISH, { location: Location.PAY });
      saveAdLocation();
      openRoute(ScreenNamesEnum.PAY_AD, {
        adIds: ids,
        analyticsLocation: Location.PAY,
        selectedPackage: first.package ?? null,
      });
    },
    packages: () => {
      closeAllModals();
      // The menu closes in any state, but the package screen opens only for a public advert.
      if (first.state !== Ad_State.AdStatePublic) return;
      patch(setAdFormVars, editedAdvert(first));
      saveAdLocation();
      openRoute(ScreenNamesEnum.EDIT_PACKAGES, {
        id,
        packageLabel: first.package?.name ?? undefined,
        renew: first.package?.renewAutomatically ?? false,
        analyticsLocation: placeOf('packages'),
      });
    },
    republish: () => {
      // Without a loaded profile the opt-out is unknown and the offer is shown. Hidden adverts
      // skip it, just as their menu has no row for automatic republication.
      if (ownProfile?.hideAutoRepublishPopup || first.state === Ad_State.AdStateHidden)
        openService('republish');
      else setShowAutoRepublicationConnect(true);
    },
    autoRepublish: () => openService('autoRepublish'),
    label: () => openService('label'),
    highlight: () => openService('highlight'),
    booster: () => openService('booster'),
    statistics: () =>
      openRoute(ScreenNamesEnum.AD_STATISTIC, {
        id,
        screen: ScreenNamesEnum.AD_STATISTIC_SIMPLE,
        params: { id },
      }),
    history: () => openRoute(ScreenNamesEnum.AD_EVENT_HISTORY, { id }),
  };

  return {
    items: menuRows(ads, { isPromoting, canShowMultipleAds }).map((row) => ({
      ...row,
      actionCb: actions[row.action],
    })),
    ...question,
    isLate,
    showAutoRepublicationConnect,
    // Closes the offer alone and leaves the menu open.
    onCloseRepublicationModal: () => setShowAutoRepublicationConnect(false),
    // Doesn't reset `showAutoRepublicationConnect`: the offer goes away because the menu is
    // unmounted once `onClose` has run.
    goToRepublication: () => openService('republish'),
    handleAutoRepublication: (location?: Location) => openService('autoRepublish', location),
    hideRepublicationModalAlways: neverOfferAutoRepublication,
  };
}
