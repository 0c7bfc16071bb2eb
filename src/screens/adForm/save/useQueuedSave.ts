/*
 * Puts two changes of an existing advert into the action queue and turns the outcome that the
 * queue reports into a result or a rejection for the caller. A save looks up the current package
 * when that matters, then sends the form, and can fall back on finding the saved advert. The
 * removal of a package reads its state before it asks the server to stop it. Both take their
 * outcome from `showOutcome`, through a variable that starts as a failure.
 */
import { useApolloClient } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { runChecked } from '@/api/runChecked';
import type { AdFormVars } from '@/config/adForm';
import type { PackageFormValues } from '@/config/adFormTypes';
import { Ad_ProductState } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import type { Outcome } from '@/paidServices/actionQueue/pendingAction';
import { enqueueAction } from '@/paidServices/actionQueue/sendActions';
import { fetchAdverts } from '@/paidServices/fetchAdverts';
import { isPackageBoughtSince } from './isPackageBoughtSince';
import { isPaidPackage } from './isPaidPackage';
import type { SavedAdvert } from './onComplitedUpsertAd';

type ChosenPackage = PackageFormValues['package'];

type Save = {
  chosen?: ChosenPackage;
  save: (sentPackage?: ChosenPackage) => Promise<SavedAdvert | null | undefined>;
  /** Resolves to the advert if the server has it as it was sent. */
  findSaved: (sentPackage?: ChosenPackage) => Promise<SavedAdvert | undefined>;
};

/** Saves an existing advert, and removes its unpaid package, as actions in the queue. */
export function useQueuedSave({ edit, selectedPackage }: AdFormVars) {
  const client = useApolloClient();
  const { mutate: stopPackage } = api.ad_packages.StopPackage();

  const fetchPackage = async (adId: string) => (await fetchAdverts(client, [adId]))[0]?.package;

  return {
    saveExisting: async ({ chosen, save, findSaved }: Save) => {
      const adId = edit.editAdId;
      // Stays as it is if `showOutcome` isn't called, so the caller gets an error and not a
      // missing advert.
      let outcome: Partial<Outcome> = { error: emptyAnswerError() };
      await enqueueAction(client, {
        kind: 'saving',
        ids: [adId],
        details: undefined,
        successText: 'saved',
        // The package is looked up when the action is sent, not when it is queued. For a choice
        // that isn't a paid package the request is skipped.
        send: async () => {
          const isOutdated =
            isPaidPackage(chosen) && isPackageBoughtSince(selectedPackage, await fetchPackage(adId));
          // `save` and `findSaved` get this same value, so the search is for what was really sent.
          const sentPackage = isOutdated ? undefined : chosen;
          let found: SavedAdvert | undefined;
          const answer = await runChecked(() => save(sentPackage), {
            refresh: async () => {
              found = await findSaved(sentPackage);
            },
            isDone: () => !!found,
          });
          return answer ?? found;
        },
        showOutcome: (result) => {
          outcome = result;
        },
      });
      if (outcome.error) throw outcome.error;
      return outcome.answer as SavedAdvert | undefined;
    },
    /** Rejects when the unpaid package may still be there. */
    stopUnpaidPackage: async (adId: string) => {
      let isStopped = false;
      await enqueueAction(client, {
        kind: 'unpaidPackageEnd',
        ids: [adId],
        details: undefined,
        successText: 'saved',
        send: async () => {
          // An advert without a package gives undefined here, so it too counts as done.
          const current = await fetchPackage(adId);
          // it was paid for on another screen or phone since the save
          if (current?.state !== Ad_ProductState.AdProductStateUnpaid) return true;
          return (await stopPackage({ variables: { input: { adId } } })).data?.stopPackage;
        },
        showOutcome: ({ doneIds }) => {
          isStopped = doneIds.length > 0;
        },
      });
      if (!isStopped) throw emptyAnswerError();
    },
  };
}
