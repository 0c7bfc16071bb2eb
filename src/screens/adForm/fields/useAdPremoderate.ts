import type { AutoModeration_AdForPremoderationInput } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import type { FieldProps } from '../types';

/**
 * Has texts and the cover checked while the form is still being filled. Objections show at the features that they are
 * about; they stop nobody from going on.
 */
export function useAdPremoderate(setError: FieldProps['setError']) {
  const { mutate } = api.ad_premoderate.AdPremoderate();

  return {
    premoderateAd: async (input: AutoModeration_AdForPremoderationInput) => {
      try {
        const { data } = await mutate({ variables: { input } });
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
