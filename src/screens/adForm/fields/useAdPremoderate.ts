import type { AutoModeration_AdForPremoderationInput } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { useIsMounted } from '@/hooks/useIsMounted';
import type { FieldProps } from '../types';

/**
 * Lets the server check texts and the cover photo before the advert is saved. Its objections are shown at their fields,
 * but don't prevent the save.
 */
export function useAdPremoderate(setError: FieldProps['setError']) {
  const { mutate } = api.ad_premoderate.AdPremoderate();
  const isOpen = useIsMounted();

  return {
    /** The answer is ignored if `isUnchanged` says that the checked value has changed since. */
    premoderateAd: async (input: AutoModeration_AdForPremoderationInput, isUnchanged: () => boolean) => {
      // an upload may finish after the form has closed, when another user is signed in
      if (!isOpen.current) return;
      try {
        const { data } = await mutate({ variables: { input } });
        if (!isUnchanged()) return;
        for (const { featureId, errorMessage } of data?.adPremoderate?.responses ?? []) {
          if (featureId && errorMessage)
            setError(`${featureId}.value`, { type: 'custom', message: errorMessage });
        }
      } catch {
        // saving checks the advert again
      }
    },
  };
}
