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
  /** Nothing for a draft. */
  chosenPackage?: PackageFormValues['package'];
  analytics: ReturnType<typeof useAdFormAnalytics>;
  stopPackage: (adId: string) => Promise<unknown>;
  /** Closes the form, and then goes on, unless the seller has gone elsewhere. */
  leaveForm: (next: () => void) => void;
  offerServices: (items: FinishedAdvert[], products?: OfferedProducts) => void;
};

const openMyAdverts = () =>
  openRoute([ScreenNamesEnum.MAIN_TABS, ScreenNamesEnum.PROFILE_TAB, ScreenNamesEnum.MY_ADS]);

type NextStep = {
  next: 'check' | 'payment' | 'list' | 'services';
  /** A package that was once chosen, never paid for, and is no longer wanted. */
  stopsPackage?: boolean;
  /** The next screen lies over the seller's list, not over what the form was opened from. */
  opensMyAdverts: boolean;
};

/** What a saved advert needs next. */
function decideNextStep({ ad, variables, chosenPackage }: Saved): NextStep {
  const { editAdId, adState: stateBefore } = variables.edit;
  const opensMyAdverts = !editAdId;
  const isPackageUnpaid = ad.package?.state === Ad_ProductState.AdProductStateUnpaid;
  const isPackageChosen = isPaidPackage(chosenPackage);
  const stopsPackage = isPackageUnpaid && !isPackageChosen;

  if (ad.state === Ad_State.AdStatePreModeration) return { next: 'check', opensMyAdverts };
  if (ad.state === Ad_State.AdStateNeedPay || (isPackageUnpaid && isPackageChosen))
    return { next: 'payment', stopsPackage, opensMyAdverts };
  if (isPutAway(ad.state)) return { next: 'list', stopsPackage, opensMyAdverts: !isPutAway(stateBefore) };
  return { next: 'services', stopsPackage, opensMyAdverts };
}

const isPutAway = (state?: Ad_State | null) =>
  state === Ad_State.AdStateDraft || state === Ad_State.AdStateHidden;

/** Leads on from a saved advert: to its check, its payment, or the services that can be bought for it. */
export async function onComplitedUpsertAd(saved: Saved) {
  const { ad, variables, stopPackage, leaveForm } = saved;
  const { editAdId } = variables.edit;
  const adId = ad.id ?? '';
  const { next, stopsPackage, opensMyAdverts } = decideNextStep(saved);

  const goOn = (open?: () => void, isOverMyAdverts = opensMyAdverts) =>
    leaveForm(() => {
      setTrackingAdSuccess(editAdId ? TrackingAdSuccessFrom.EDIT : TrackingAdSuccessFrom.CREATE);
      selectAdverts([adId]);
      if (isOverMyAdverts) openMyAdverts();
      open?.();
    });

  try {
    if (stopsPackage) await stopPackage(adId);
  } catch {
    goOn(undefined, true);
    return;
  }

  try {
    openNextScreen(saved, next, goOn);
  } catch (error) {
    // the advert is there all the same
    captureException(error as Error);
    goOn(undefined, true);
  }
}

type GoOn = (open?: () => void) => void;

function openNextScreen(saved: Saved, next: NextStep['next'], goOn: GoOn) {
  const { ad, variables, analytics, offerServices } = saved;
  const { editAdId, adState: stateBefore } = variables.edit;
  const { category, subcategory } = ad.subCategory ? getCategories(ad.subCategory) : variables;
  const place = { category: category.id, subcategory: subcategory.id };

  switch (next) {
    case 'check':
      goOn(() => openRoute(ScreenNamesEnum.AD_PREMODERATE));
      break;
    case 'payment':
      goOn(() => openPayment(saved, place));
      break;
    case 'list':
      if (!editAdId && ad.state === Ad_State.AdStateDraft)
        analytics.saveDraft({ params: { ...place, offerType: readOption(ad.offerType?.value).optionId } });
      goOn();
      break;
    case 'services':
      if (!editAdId && ad.state === Ad_State.AdStatePublic)
        analytics.sendCreationSuccess(ad.id ?? '', {
          ...place,
          ...(stateBefore === Ad_State.AdStateDraft && { location: AnalyticsLocationsEnum.DRAFT }),
        });
      goOn(() => {
        offerServices([ad], ad.subCategory?.products ?? []);
        showReviewPopup();
      });
  }
}

type Place = { category: string | number; subcategory: string | number };

function openPayment({ ad, variables, packages, chosenPackage, analytics }: Saved, place: Place) {
  const { editAdId, adState: stateBefore } = variables.edit;
  const location = editAdId ? AnalyticsLocationsEnum.AD_EDIT : AnalyticsLocationsEnum.AD_CREATION;
  const found = packages.find(({ id }) => id === chosenPackage?.id);

  if (found) reportPackage(found, ad, place, location);
  if (stateBefore === Ad_State.AdStateNeedPay) analytics.addPayLocation();
  if (stateBefore === Ad_State.AdStateDraft) analytics.addDraftLocation();

  openRoute(ScreenNamesEnum.PAY_AD, {
    adIds: ad.id ? [ad.id] : [],
    from: ScreenNamesEnum.AD_CREATION_SELECT_CATEGORY,
    analyticsLocation: location,
    // the free package comes on top of the offered ones
    isMultiPackages: packages.length > 0,
    selectedPackage: found ?? (chosenPackage?.id === basicPackage.id ? basicPackage : null),
    renew: !!chosenPackage?.autoRenew,
  });
}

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
