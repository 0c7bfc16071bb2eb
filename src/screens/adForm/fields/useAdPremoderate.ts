import type { AutoModeration_AdForPremoderationInput } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { useIsMounted } from '@/hooks/useIsMounted';
import type { FieldProps } from '../types';

/**
 * Has texts and the cover checked while the form is still being filled. Objections show at the features that they are
 * about; they stop nobody from going on.
 */
export function useAdPremoderate(setError: FieldProps['setError']) {
  const { mutate } = api.ad_premoderate.AdPremoderate();
  const isOpen = useIsMounted();

  return {
    /** Late objections to what `isUnchanged` no longer finds in the form would be wrong. */
    premoderateAd: async (input: AutoModeration_AdForPremoderationInput, isUnchanged: () => boolean) => {
      // a photo may arrive after its form has closed, when somebody else is signed in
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
