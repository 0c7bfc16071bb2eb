/*
 * Turns the form's values into the features of an advert, sends them, and either returns errors
 * for the form to show or completes the save. `saveNewAd` lets one save through at a time and
 * passes it to `send`. From there an existing advert goes through the action queue, and a new one
 * straight to `useUpsertOnce`. After a success `finish` tells the form, schedules a refresh of the
 * seller's adverts and runs the steps that follow a save.
 */
import { type ApolloError, useApolloClient } from '@apollo/client';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useNavigateAdvertiseNotEnabledServices } from '@/adverts/afterPublication/useNavigateAdvertiseNotEnabledServices';
import { useAdFormAnalytics } from '@/analytics/useAdFormAnalytics';
import { refusalError, sameUserFailureAlert } from '@/api/failures';
import { type AdFormVars, BASIC_PACKAGE_ID, FeatureTypeId, initialCreationVars } from '@/config/adForm';
import type { AdFormControl, AdFormValues, PackageFormValues, TextByLanguage } from '@/config/adFormTypes';
import { FeatureType } from '@/config/schemaTypes';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { useAuth } from '@/platform/account/auth';
import { REQUEST_LIMIT } from '@/platform/fetch';
import { setAdFormVars } from '@/state/adForm';
import { announceOwnAdverts } from '@/state/ownAdverts';
import { isShown } from '../controlTypes';
import type { AdFormDescription } from '../load/useApi';
import { inAcceptedCase } from '../rules';
import { withUpdatedCopies } from '../textCopies';
import { isSameAdvert } from '../useFormVariables';
import { findSavedAdvert } from './findSavedAdvert';
import { formatFeaturesNew, type SentFeature } from './formatFeaturesNew';
import { isPackageLeftOut } from './isPackageLeftOut';
import { isPaidPackage } from './isPaidPackage';
import { onComplitedUpsertAd, type SavedAdvert } from './onComplitedUpsertAd';
import { readRefusals, type SaveErrors } from './readRefusals';
import { useQueuedSave } from './useQueuedSave';
import { type AdUpsertType, newestOwnAdverts, useUpsertOnce } from './useUpsertOnce';

/** Milliseconds until the server's lists have a saved advert. */
const LISTING_DELAY = 3000;

type Options = {
  variables: AdFormVars;
  changeVariables: (members: Partial<AdFormVars>) => void;
  description: AdFormDescription;
  /** Called as soon as the server has the advert, before the next screen opens. */
  onSaved: () => void;
};

/** Whether it has been loading so long that the seller is told to wait. */
function useIsLate(loading: boolean) {
  const [isLate, setIsLate] = useState(false);

  useEffect(() => {
    if (!loading) return;
    // A quarter of the request limit, so the notice comes while the request may still succeed.
    const timer = setTimeout(() => setIsLate(true), REQUEST_LIMIT / 4);
    // Runs when loading ends as well as on unmounting, so the next save starts without the notice.
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [loading]);

  return isLate;
}

type Save = {
  data: AdFormValues;
  upsertType: AdUpsertType;
  /** Drafts have none. */
  packageData?: PackageFormValues;
};

export function useSaveAd({ variables, changeVariables, description, onSaved }: Options) {
  const client = useApolloClient();
  const { t } = useTranslation();
  const isBusiness = !!useAuth().currentUser?.businessPlan;
  const analytics = useAdFormAnalytics();
  const leaveForm = useLeaveScreen();
  const offerServices = useNavigateAdvertiseNotEnabledServices();
  const upsert = useUpsertOnce({ variables, changeVariables });
  const { saveExisting, stopUnpaidPackage } = useQueuedSave(variables);
  // `loading` is too late for a second quick press, which comes before the next render
  const isBusy = useRef(false);
  const isOpen = useIsMounted();
  const [loading, setLoading] = useState(false);
  const isLate = useIsLate(loading);

  const controls = description.groups.flatMap((group) => group.controls);

  /** Lists may have been loaded before they had the advert. */
  const refreshMyAdverts = ({ id, state }: SavedAdvert) => {
    // Goes past the cache to the network. Failures are ignored because the save itself has already
    // succeeded.
    client.query({ ...newestOwnAdverts, fetchPolicy: 'network-only', errorPolicy: 'ignore' }).catch(() => {});
    if (state) announceOwnAdverts({ ids: [id], state });
  };

  const finish = async (ad: SavedAdvert, chosenPackage?: PackageFormValues['package']) => {
    // Read before the steps below: they get `leaveForm`, and once the form has closed this would
    // be false.
    const wasOpen = isOpen.current;
    onSaved();
    // The timer isn't cleared on unmounting, so the lists are refreshed even though the form has
    // closed by then.
    setTimeout(refreshMyAdverts, LISTING_DELAY, ad);
    await onComplitedUpsertAd({
      ad,
      variables,
      packages: description.packages,
      chosenPackage,
      analytics,
      stopPackage: stopUnpaidPackage,
      leaveForm,
      offerServices,
    });
    // the variables may belong to another new advert by now, or to this one continued from its draft
    if (wasOpen && isSameAdvert(variables, setAdFormVars())) setAdFormVars({ ...initialCreationVars });
  };

  const send = async ({ data, upsertType, packageData }: Save): Promise<SaveErrors | undefined> => {
    const values = valuesToSend(controls, data);
    const features = formatFeaturesNew(values, false, isBusiness);
    analytics.saveFigures(figuresOf(features, values));

    const chosen = packageData?.package;
    const alertSameUser = sameUserFailureAlert();
    // An empty `editAdId` becomes undefined, and that marks a new advert: `input.id` chooses the
    // way of sending below.
    const input = {
      id: variables.edit.editAdId || undefined,
      categories: {
        categoryId: Number(variables.category.id),
        subcategoryId: Number(variables.subcategory.id),
      },
      features,
    };
    // The package is left out of the input unless it's a paid one. The queue also passes undefined
    // when the choice has become outdated.
    const save = (sentPackage?: PackageFormValues['package']) =>
      upsert({ ...input, package: isPaidPackage(sentPackage) ? sentPackage : undefined }, upsertType);
    const findSaved = (sentPackage?: PackageFormValues['package']) =>
      findSavedAdvert(client, { variables, features, packageId: sentPackage?.id, isBusiness });

    let ad: SavedAdvert | null | undefined;
    try {
      // A new advert needs no `findSaved`, as `upsert` itself looks for an advert whose answer was
      // lost.
      ad = await (input.id ? saveExisting({ chosen, save, findSaved }) : save(chosen));
    } catch (error) {
      // An error stays at its field if a control with that feature id exists and is shown for the
      // chosen subcategory. Ids are compared as strings because they are cut out of the `field`
      // path.
      return readRefusals(error as ApolloError, (featureId) =>
        controls.some(
          (control) => String(control.feature.id) === featureId && isShown(control, variables.subcategory.id),
        ),
      );
    }
    // A request may end without an error and without an advert. That counts as a failure, so
    // `finish` doesn't run and the form can be sent again.
    if (!ad) return { root: { message: t('error') } };
    const isLeftOut = isPackageLeftOut(ad, description.packages, chosen?.id);
    // The advert itself is saved, so this is an alert and not a returned error, which would
    // release the form for another press. The next steps then get the basic package instead of the
    // chosen one.
    if (isLeftOut) alertSameUser(refusalError('saved_without_package'));
    await finish(ad, isLeftOut ? { id: BASIC_PACKAGE_ID, autoRenew: false } : chosen);
    return undefined;
  };

  /** Resolves to the server's errors, or to undefined for a saved advert. */
  const saveNewAd = async (save: Save) => {
    if (isBusy.current) return undefined;
    // Set before the first `await`, so that no other press can come between the check and this
    // line.
    isBusy.current = true;
    setLoading(true);
    const errors = await send(save);
    // after a success it stays busy until the form closes: another press would create a second advert
    if (errors) {
      isBusy.current = false;
      setLoading(false);
    }
    return errors;
  };

  return { saveNewAd, loading, isLate };
}

/** The values of the described features. The form also holds those of other offer types. */
const valuesToSend = (controls: AdFormControl[], values: AdFormValues): AdFormValues =>
  Object.fromEntries(
    controls.flatMap((control) => {
      const { id } = control.feature;
      // A described feature without an entry gives an empty array, which `flatMap` drops, so it
      // isn't sent as an empty value.
      return values[id] ? [[id, entryToSend(control, values[id])]] : [];
    }),
  );

const multilingualTypes = [FeatureType.FeatureTitle, FeatureType.FeatureBody];

function entryToSend(control: AdFormControl, entry: AdFormValues[string]) {
  const { type, value } = entry;
  // The loaded value of the control is passed along with the entered one, so that the copies can
  // be compared with what the form started from.
  if (multilingualTypes.includes(type))
    return { ...entry, value: withUpdatedCopies(control.value.value, value) };
  // Only strings are adjusted. Arrays, such as photos, and objects, such as amounts with a unit,
  // are sent as entered.
  return typeof value === 'string' ? { ...entry, value: inAcceptedCase(control, value) } : entry;
}

const figuresOf = (features: SentFeature[], values: AdFormValues) => {
  const lengthOf = (id: FeatureTypeId) => {
    const { ru, ro } = (values[id]?.value ?? {}) as TextByLanguage;
    // With `||` an empty Russian text falls back to the Romanian one: '' and 'Casa' give 4.
    // Without either text the length is 0.
    return (ru || ro || '').length;
  };
  // `features` holds what is sent after formatting, so `filled_fields` can differ from the number
  // of form entries.
  return {
    filled_fields: features.length,
    characters_title: lengthOf(FeatureTypeId.TITLE),
    characters_description: lengthOf(FeatureTypeId.DESC),
    photos: (values[FeatureTypeId.PHOTO]?.value as string[] | undefined)?.length ?? 0,
  };
};
