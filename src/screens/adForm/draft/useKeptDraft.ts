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
import { changedValues, keepEdits, takeEdits } from './typedEdits';

export type KeptDraft = {
  isWorthKeeping: () => boolean;
  store: () => Promise<void>;
  /** For an advert that the server has as it should be: from now on nothing of it is kept on the phone. */
  close: () => void;
};

type Options = { variables: AdFormVars; form: AdForm; requiredFeatures: RequiredFeatures };

/**
 * Keeps a new advert on the phone whenever the form may be lost: the app is put away or fails, or something other than
 * the seller takes the screen away, such as an expired sign-in or a link. Then the changes of an older one are kept, too.
 */
export function useKeptDraft({ variables, form, requiredFeatures }: Options): KeptDraft {
  const latest = useRef({ variables, requiredFeatures });
  latest.current = { variables, requiredFeatures };
  const isClosed = useRef(false);
  const person = useRef(currentUserId()).current;
  const isOpen = useIsMounted();

  const draft = useRef<KeptDraft>({
    isWorthKeeping: () =>
      !isClosed.current &&
      !latest.current.variables.edit.editAdId &&
      isWorthKeeping({
        formValues: form.getValues(),
        requiredFeatures: latest.current.requiredFeatures,
      }),
    store: async () => {
      if (!isClosed.current) await storeDraft(latest.current.variables, form.getValues(), person);
    },
    close: () => {
      isClosed.current = true;
      // it may have been saved after a link had closed the form
      takeEdits(latest.current.variables.edit.editAdId, person);
      removeDraftOf(latest.current.variables, isOpen.current, person);
    },
  }).current;

  useEffect(() => {
    const keep = () => {
      // a full storage can't be reported: the screen is gone
      if (draft.isWorthKeeping()) draft.store().catch(() => {});
    };
    const keepChanges = () => {
      const { editAdId } = latest.current.variables.edit;
      if (!editAdId || isClosed.current) return;
      const changed = changedValues(form);
      if (Object.keys(changed).length) keepEdits(person, editAdId, changed);
    };
    const stops = [onLeavingApp(keep), handleUncaughtErrors(keep)];
    return () => {
      for (const stop of stops) stop();
      keep();
      keepChanges();
    };
  }, [draft, form, person]);

  return draft;
}
