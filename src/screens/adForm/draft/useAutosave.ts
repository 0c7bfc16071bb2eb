import { useEffect, useRef } from 'react';
import { removeDraftOf, storeDraft } from '@/adverts/draft/localDraft';
import type { AdFormVars } from '@/config/adForm';
import type { AdForm } from '@/config/adFormTypes';
import { useIsMounted } from '@/hooks/useIsMounted';
import { currentUserId } from '@/platform/account/userScope';
import { onLeavingApp } from '@/platform/leavingApp';
import { handleUncaughtErrors } from '@/platform/uncaughtErrors';
import type { RequiredFeatures } from '../load/getFormatData';
import { isWorthKeeping } from './getRequiredFields';
import { changedValues, storeEdits, takeEdits } from './unsavedEdits';

export type FormDraft = {
  isWorthKeeping: () => boolean;
  store: () => Promise<void>;
  /** For a saved advert or discarded changes: removes what the phone has stored, and stores nothing more. */
  close: () => void;
};

type Options = { variables: AdFormVars; form: AdForm; requiredFeatures: RequiredFeatures };

/**
 * Stores a new advert as a draft when the user leaves the app, when the app fails, and when the form closes, as after an
 * expired sign-in or for a link. The changes of an existing advert are kept in memory when its form closes.
 */
export function useAutosave({ variables, form, requiredFeatures }: Options): FormDraft {
  const latest = useRef({ variables, requiredFeatures });
  latest.current = { variables, requiredFeatures };
  const isClosed = useRef(false);
  const userId = useRef(currentUserId()).current;
  const isOpen = useIsMounted();

  const draft = useRef<FormDraft>({
    isWorthKeeping: () =>
      !isClosed.current &&
      !latest.current.variables.edit.editAdId &&
      isWorthKeeping({
        formValues: form.getValues(),
        requiredFeatures: latest.current.requiredFeatures,
      }),
    store: async () => {
      if (!isClosed.current) await storeDraft(latest.current.variables, form.getValues(), userId);
    },
    close: () => {
      isClosed.current = true;
      // a link may have closed the form during the save, which stored the changes
      takeEdits(latest.current.variables.edit.editAdId, userId);
      removeDraftOf(latest.current.variables, isOpen.current, userId);
    },
  }).current;

  useEffect(() => {
    const storeIfWorthKeeping = () => {
      // a full storage can't be reported: the screen may be closed
      if (draft.isWorthKeeping()) draft.store().catch(() => {});
    };
    const storeChanges = () => {
      const { editAdId } = latest.current.variables.edit;
      if (!editAdId || isClosed.current) return;
      const changed = changedValues(form);
      if (Object.keys(changed).length) storeEdits(userId, editAdId, changed);
    };
    const stops = [onLeavingApp(storeIfWorthKeeping), handleUncaughtErrors(storeIfWorthKeeping)];
    return () => {
      for (const stop of stops) stop();
      storeIfWorthKeeping();
      storeChanges();
    };
  }, [draft, form, userId]);

  return draft;
}
