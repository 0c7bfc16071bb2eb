/*
 * Prepares what the menu of one or more adverts shows and does: its rows with their handlers, the
 * confirmation before hiding or deleting, and the offer of automatic republication. `menuRows`
 * chooses the rows, and the `action` of a row picks its handler from `actions`. `setPromoteVar` is
 * state shared with the rest of the app: it influences both the rows and the analytics location,
 * and is reset when the menu hides or unmounts. Handlers that lead to a paid service record where
 * it was begun before they open its screen.
 */
import { useReactiveVar } from '@apollo/client';
import { useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { alertBlockedAccount, isBlockedAccount } from '@/account/alertBlockedAccount';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum as Location } from '@/analytics/events';
import { savePersistAnalyticsCreationAdData } from '@/analytics/funnels';
import { Ad_State } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { setAdFormVars } from '@/state/adForm';
import { patch } from '@/state/change';
import { isSetFromAdScreen, multiactionState, setPromoteVar } from '@/state/paidServices';
import { advertInForm, editedAdvert } from './adFormVars';
import type { ConfirmedAction } from './getServicesAlertInfoTexts';
import type { MenuAdvert } from './menuAdvert';
import { type MenuAction, menuRows } from './menuRows';
import { useApi } from './useApi';
import { useServiceFunnels } from './useServiceFunnels';

export type AdSettingsModalProps = {
  visibility: boolean;
  onClose: () => void;
  /** `adsMultiActionIds` holds their ids by now: the screens that the menu opens read them there. */
  ads: MenuAdvert[];
  /** Hidden adverts can be shown again together. */
  canShowMultipleAds: boolean;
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
  const { name: hostName } = useRoute();
  const isPromoting = useReactiveVar(setPromoteVar);
  const funnels = useServiceFunnels(ads);
  // `type` means nothing until `isOpen` is true; opening the alert sets both together.
  const [confirmation, setConfirmation] = useState({ type: 'hide' as ConfirmedAction, isOpen: false });
  const [isRemoving, setIsRemoving] = useState(false);
  const [showAutoRepublicationConnect, setShowAutoRepublicationConnect] = useState(false);

  const ids = ads.flatMap(({ id }) => id ?? []);
  const { ownProfile, hide, show, remove, neverOfferAutoRepublication } = useApi();
  // Actions for a single advert use the first of the list. With an empty list its fields read as
  // undefined instead of throwing.
  const first = ads[0] ?? {};
  const adId = first.id ?? '';

  const isMounted = useRef(true);
  useEffect(() => {
    // Set again on every run, because React's strict mode runs the cleanup and then the effect
    // once more on the same ref. It would otherwise stay false, and `handleConfirm` would stop
    // right after its answer.
    isMounted.current = true;
    return () => {
      isMounted.current = false;
      setPromoteVar(false);
    };
  }, []);
  useEffect(() => {
    // Hiding the menu needn't unmount it, so the cleanup above isn't enough to end the promotion.
    if (!visibility) setPromoteVar(false);
  }, [visibility]);

  // Merges into the latest state, because `handleConfirm` gets here after an await, with the
  // closure of an older render.
  const closeAlert = () => setConfirmation((current) => ({ ...current, isOpen: false }));

  const closeAllModals = () => {
    onClose();
    multiactionState(false);
    setPromoteVar(false);
    closeAlert();
  };

  // The advert's own page ignores `inCabinet`, and so does a promotion. A booster begun in the
  // cabinet is reported as CABINET_BOOSTER from the plain menu, but as CABINET_BUTTON while
  // promoting.
  const locationOf = (inCabinet: Location) => {
    if (hostName === ScreenNamesEnum.SUBCATEGORY_AD)
      return isPromoting ? Location.AD_PAGE_BUTTON : Location.AD_PAGE;
    return isPromoting ? Location.CABINET_BUTTON : inCabinet;
  };

  /** The success screens lead back to where a paid service was begun. */
  const saveAdLocation = () => isSetFromAdScreen(analyticsLocation === Location.AD_PAGE);

  const goToRepublication = () => {
    const location = locationOf(Location.CABINET_REPUBLISH);
    saveAdLocation();
    closeAllModals();
    openRoute(ScreenNamesEnum.REPUBLICATION);
    funnels.startRepublication(location);
  };

  const handleAutoRepublication = (location = locationOf(Location.CABINET_AUTOREPUBLISH)) => {
    saveAdLocation();
    closeAllModals();
    openRoute(ScreenNamesEnum.AUTO_REPUBLICATION);
    funnels.startAutoRepublication(location);
  };

  const actions: Record<MenuAction, () => void> = {
    edit: () => {
      // A blocked account gets only the alert; the menu stays open, since nothing has been closed
      // yet.
      if (isBlockedAccount(currentUser)) {
        alertBlockedAccount();
        return;
      }
      // The route below gets no parameters: the advert reaches the form through this state, so it
      // is filled before the screen opens.
      patch(setAdFormVars, advertInForm(first));
      onClose();
      saveAdLocation();
      openRoute(ScreenNamesEnum.AD_FORM_ALL_STEPS);
    },
    hide: () => setConfirmation({ type: 'hide', isOpen: true }),
    delete: () => setConfirmation({ type: 'delete', isOpen: true }),
    show: () => {
      show(ids);
      closeAllModals();
    },
    pay: () => {
      savePersistAnalyticsCreationAdData(AnalyticsEventsEnum.AD_PUBLISH, { location: Location.PAY });
      saveAdLocation();
      openRoute(ScreenNamesEnum.PAY_AD, {
        analyticsLocation: Location.PAY,
        selectedPackage: first.package ?? null,
      });
    },
    republish: () => {
      // Until the profile has loaded, `hideAutoRepublishPopup` is undefined, so an advert that
      // isn't hidden gets the offer first.
      if (ownProfile?.hideAutoRepublishPopup || first.state === Ad_State.AdStateHidden) goToRepublication();
      else setShowAutoRepublicationConnect(true);
    },
    // Passes nothing on: an argument from the caller would replace the default location.
    autoRepublish: () => handleAutoRepublication(),
    packages: () => {
      // Hides the prop of the same name, but only in this handler; `saveAdLocation` still reads
      // the prop.
      const analyticsLocation = locationOf(Location.CABINET);
      closeAllModals();
      // For an advert in any other state the menu closes and no screen opens.
      if (first.state !== Ad_State.AdStatePublic) return;
      patch(setAdFormVars, editedAdvert(first));
      saveAdLocation();
      openRoute(ScreenNamesEnum.EDIT_PACKAGES, {
        id: adId,
        packageLabel: first.package?.name ?? undefined,
        renew: first.package?.renewAutomatically ?? false,
        analyticsLocation,
      });
    },
    label: () => {
      const location = locationOf(Location.CABINET);
      saveAdLocation();
      closeAllModals();
      openRoute(ScreenNamesEnum.LABELS);
      funnels.startLabel(location);
    },
    highlight: () => {
      const location = locationOf(Location.CABINET);
      saveAdLocation();
      closeAllModals();
      openRoute(ScreenNamesEnum.HIGHLIGHT_AD, { id: adId });
      funnels.startHighlight(location);
    },
    booster: () => {
      const location = locationOf(Location.CABINET_BOOSTER);
      saveAdLocation();
      closeAllModals();
      openRoute(ScreenNamesEnum.MY_AD_BOOSTER_MAIN);
      funnels.startBooster(location);
    },
    statistics: () =>
      openRoute(ScreenNamesEnum.AD_STATISTIC, {
        id: adId,
        screen: ScreenNamesEnum.AD_STATISTIC_SIMPLE,
        params: { id: adId },
      }),
    history: () => openRoute(ScreenNamesEnum.AD_EVENT_HISTORY, { id: adId }),
  };

  const handleConfirm = async () => {
    if (confirmation.type === 'hide') {
      // Hiding isn't awaited: the dialogs close at once, whatever the answer will be.
      hide(ids);
      closeAllModals();
      return;
    }
    if (isRemoving) return;
    setIsRemoving(true);
    const isRemoved = await remove(ids);
    // by now it may be another menu that is open
    if (!isMounted.current) return;
    setIsRemoving(false);
    // After a failed removal the alert stays open with `isRemoving` back to false, so the removal
    // can be confirmed again.
    if (isRemoved) closeAllModals();
  };

  return {
    items: menuRows(ads, { isPromoting, canShowMultipleAds }).map((row) => ({
      ...row,
      actionCb: actions[row.action],
    })),
    confirmation,
    isRemoving,
    closeAlert,
    handleConfirm,
    showAutoRepublicationConnect,
    onCloseRepublicationModal: () => setShowAutoRepublicationConnect(false),
    goToRepublication,
    handleAutoRepublication,
    hideRepublicationModalAlways: neverOfferAutoRepublication,
  };
}
