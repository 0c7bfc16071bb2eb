/*
 * Leads the seller on after an advert was saved. `decideNextStep` derives the step from the saved
 * state, the earlier state and the package; then an unwanted unpaid package is stopped, and
 * `openNextScreen` reports to analytics and closes the form. Screens are opened inside the
 * callback given to `leaveForm`, so none opens for a seller who has already left. If stopping or
 * reporting fails, the form closes to the seller's own adverts, since the advert itself is saved.
 */
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { startAnalyticsEventForAdServices } from '@/analytics/funnels';
import { packageParams } from '@/analytics/packageParams';
import { showReviewPopup } from '@/analytics/storeReview';
import type { useAdFormAnalytics } from '@/analytics/useAdFormAnalytics';
import { type AdFormVars, basicPackage, TrackingAdSuccessFrom } from '@/config/adForm';
import type { PackageFormValues } from '@/config/adFormTypes';
import type { FinishedAdvert, OfferedProducts } from '@/config/finishedAdvert';
import { Ad_ProductState, Ad_State } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { getCategories } from '@/config/utils/getCategories';
import { readOption } from '@/graphql/featureValues';
import type { UpsertAdMutation } from '@/graphql/generated';
import { captureException } from '@/platform/errorReporter';
import { openRoute } from '@/routes/openRoute';
import { selectAdverts, setTrackingAdSuccess } from '@/state/paidServices';
import type { OfferedPackage } from '../load/fetchForm';
import { isPaidPackage } from './isPaidPackage';

export type SavedAdvert = NonNullable<UpsertAdMutation['upsertAd']>;

type Saved = {
  ad: SavedAdvert;
  /** The advert as it was when the form opened. */
  variables: AdFormVars;
  packages: OfferedPackage[];
  /** Undefined for a draft. */
  chosenPackage?: PackageFormValues['package'];
  analytics: ReturnType<typeof useAdFormAnalytics>;
  stopPackage: (adId: string) => Promise<unknown>;
  /** Closes the form and calls `next`, unless the seller has left it. */
  leaveForm: (next: () => void) => void;
  offerServices: (items: FinishedAdvert[], products?: OfferedProducts) => void;
};

const openMyAdverts = () =>
  openRoute([ScreenNamesEnum.MAIN_TABS, ScreenNamesEnum.PROFILE_TAB, ScreenNamesEnum.MY_ADS]);

type NextStep = {
  next: 'check' | 'payment' | 'list' | 'services';
  /** The advert has an unpaid package that is no longer chosen. */
  stopsPackage?: boolean;
  /** Open the next screen above the seller's own adverts, not above the screen that opened the form. */
  opensMyAdverts: boolean;
};

/**
 * Has no side effects, and the order of its checks matters: moderation comes before payment, and
 * payment before the plain list.
 */
function decideNextStep({ ad, variables, chosenPackage }: Saved): NextStep {
  const { editAdId, adState: stateBefore } = variables.edit;
  // An advert without an id before the save is new, so there is no earlier screen of its own to
  // return to.
  const opensMyAdverts = !editAdId;
  const isPackageUnpaid = ad.package?.state === Ad_ProductState.AdProductStateUnpaid;
  const isPackageChosen = isPaidPackage(chosenPackage);
  // The free package doesn't count as chosen, so picking it also stops an older unpaid one.
  const stopsPackage = isPackageUnpaid && !isPackageChosen;

  // `stopsPackage` is left out on purpose of this result: an advert in moderation keeps its unpaid
  // package.
  if (ad.state === Ad_State.AdStatePreModeration) return { next: 'check', opensMyAdverts };
  // An advert may need payment for itself while its old package is unwanted; then the package is
  // stopped first and the payment opens afterwards.
  if (ad.state === Ad_State.AdStateNeedPay || (isPackageUnpaid && isPackageChosen))
    return { next: 'payment', stopsPackage, opensMyAdverts };
  // Hiding a public advert leads to the seller's adverts, while saving a draft that was a draft
  // before just closes the form.
  if (isUnpublished(ad.state))
    return { next: 'list', stopsPackage, opensMyAdverts: !isUnpublished(stateBefore) };
  return { next: 'services', stopsPackage, opensMyAdverts };
}

const isUnpublished = (state?: Ad_State | null) =>
  state === Ad_State.AdStateDraft || state === Ad_State.AdStateHidden;

/** Opens the next screen after an advert was saved: its moderation, its payment, or the services offered for it. */
export async function onComplitedUpsertAd(saved: Saved) {
  const { ad, variables, stopPackage, leaveForm } = saved;
  const { editAdId } = variables.edit;
  const adId = ad.id ?? '';
  const { next, stopsPackage, opensMyAdverts } = decideNextStep(saved);

  // The tracking source and the selection are set before any screen opens, so the next screen
  // finds this advert selected. The second argument lets the failure paths open the seller's
  // adverts even after an edit.
  const closeForm = (open?: () => void, isOverMyAdverts = opensMyAdverts) =>
    leaveForm(() => {
      setTrackingAdSuccess(editAdId ? TrackingAdSuccessFrom.EDIT : TrackingAdSuccessFrom.CREATE);
      selectAdverts([adId]);
      if (isOverMyAdverts) openMyAdverts();
      open?.();
    });

  try {
    // Awaited before the form closes, so that no payment or service is offered while the old
    // package is still being stopped.
    if (stopsPackage) await stopPackage(adId);
  } catch {
    // Without a next screen: the seller lands on the own adverts and can go on from there.
    closeForm(undefined, true);
    return;
  }

  try {
    // Analytics in here run before the form is closed, so an error in them would otherwise leave
    // the seller in the form.
    openNextScreen(saved, next, closeForm);
  } catch (error) {
    // the advert is saved nevertheless
    captureException(error as Error);
    closeForm(undefined, true);
  }
}

type CloseForm = (open?: () => void) => void;

function openNextScreen(saved: Saved, next: NextStep['next'], closeForm: CloseForm) {
  const { ad, variables, analytics, offerServices } = saved;
  const { editAdId, adState: stateBefore } = variables.edit;
  // The category in the server's answer wins over the one the form was opened with.
  const { category, subcategory } = ad.subCategory ? getCategories(ad.subCategory) : variables;
  const place = { category: category.id, subcategory: subcategory.id };

  switch (next) {
    case 'check':
      closeForm(() => openRoute(ScreenNamesEnum.AD_PREMODERATE));
      break;
    case 'payment':
      closeForm(() => openPayment(saved, place));
      break;
    case 'list':
      // Only a new draft is reported; saving an existing one again or hiding an advert is not.
      if (!editAdId && ad.state === Ad_State.AdStateDraft)
        analytics.saveDraft({ params: { ...place, offerType: readOption(ad.offerType?.value).optionId } });
      closeForm();
      break;
    case 'services':
      // This step also takes any state not handled earlier, so the state is checked again before a
      // success is reported.
      if (!editAdId && ad.state === Ad_State.AdStatePublic)
        analytics.sendCreationSuccess(ad.id ?? '', {
          ...place,
          ...(stateBefore === Ad_State.AdStateDraft && { location: AnalyticsLocationsEnum.DRAFT }),
        });
      // The services are offered first, and the review popup is requested after them.
      closeForm(() => {
        offerServices([ad], ad.subCategory?.products ?? []);
        showReviewPopup();
      });
  }
}

type Place = { category: string | number; subcategory: string | number };

function openPayment({ ad, variables, packages, chosenPackage, analytics }: Saved, place: Place) {
  const { editAdId, adState: stateBefore } = variables.edit;
  const location = editAdId ? AnalyticsLocationsEnum.AD_EDIT : AnalyticsLocationsEnum.AD_CREATION;
  // Undefined for the free package and for one that is no longer offered; then no package is
  // reported.
  const found = packages.find(({ id }) => id === chosenPackage?.id);

  if (found) reportPackage(found, ad, place, location);
  // Tells analytics where an existing advert came from; both calls depend on the state before the
  // save, not on the new one.
  if (stateBefore === Ad_State.AdStateNeedPay) analytics.addPayLocation();
  if (stateBefore === Ad_State.AdStateDraft) analytics.addDraftLocation();

  openRoute(ScreenNamesEnum.PAY_AD, {
    adIds: ad.id ? [ad.id] : [],
    from: ScreenNamesEnum.AD_CREATION_SELECT_CATEGORY,
    analyticsLocation: location,
    // the free package isn't in this list
    isMultiPackages: packages.length > 0,
    selectedPackage: found ?? (chosenPackage?.id === basicPackage.id ? basicPackage : null),
    renew: !!chosenPackage?.autoRenew,
  });
}

/**
 * The ids of the place may be texts, so they are converted to numbers. No transaction exists yet
 * when the payment screen opens, hence the null.
 */
const reportPackage = (
  chosen: OfferedPackage,
  { id }: SavedAdvert,
  { category, subcategory }: Place,
  location: AnalyticsLocationsEnum,
) =>
  startAnalyticsEventForAdServices(AnalyticsEventsEnum.BOOST_PACK, [
    {
      ...packageParams(chosen),
      location,
      category: Number(category),
      subcategory: Number(subcategory),
      ad_id: id,
      transaction_id: null,
      renew: null,
    },
  ]);
