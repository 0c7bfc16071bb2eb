import { useApolloClient } from '@apollo/client';
import { useSyncExternalStore } from 'react';
import { emptyAnswerError } from '@/api/failures';
import type { AdFormVars } from '@/config/adForm';
import type { PackageFormValues } from '@/config/adFormTypes';
import { Ad_ProductState } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import type { Outcome } from '@/paidServices/actionQueue/pendingAction';
import { enqueueAction, findPending, subscribeToQueue } from '@/paidServices/actionQueue/queue';
import { askAdverts } from '@/paidServices/askAdverts';
import { isPackageBoughtSince } from './isPackageBoughtSince';
import { isPaidPackage } from './isPaidPackage';
import type { SavedAdvert } from './onComplitedUpsertAd';

type ChosenPackage = PackageFormValues['package'];

/** Saves an advert that the server has already, and gives up its unpaid package, each when its turn has come. */
export function useQueuedSave({ edit, selectedPackage }: AdFormVars) {
  const client = useApolloClient();
  const { mutate: stopPackage } = api.ad_packages.StopPackage();
  const isLate = useSyncExternalStore(
    subscribeToQueue,
    () => !!findPending('content', [edit.editAdId])?.isLate,
  );

  const askPackage = async (adId: string) => (await askAdverts(client, [adId]))[0]?.package;

  return {
    /** The save, or a payment before it, takes long. */
    isLate,
    saveExisting: async (
      chosen: ChosenPackage | undefined,
      save: (sentPackage?: ChosenPackage) => Promise<SavedAdvert | null | undefined>,
    ) => {
      const adId = edit.editAdId;
      let outcome: Partial<Outcome> = { error: emptyAnswerError() };
      await enqueueAction(client, {
        kind: 'saving',
        ids: [adId],
        details: undefined,
        successText: 'saved',
        send: async () => {
          if (!isPaidPackage(chosen)) return save();
          const isOutdated = isPackageBoughtSince(selectedPackage, await askPackage(adId));
          return save(isOutdated ? undefined : chosen);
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
          const current = await askPackage(adId);
          // paid for on another screen or phone since the save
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
