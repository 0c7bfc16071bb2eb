/*
 * Brings the actions on own adverts, the user's profile and one profile setting together, so that
 * a menu needs a single hook for them.
 */
import { api } from '@/graphql/api';
import { useAdvertStates } from './useAdvertStates';

/** The menu's requests to the gateway. */
export function useApi() {
  const { data } = api.own_profile.GetOwnProfile();
  const { mutate: upsertOwnProfile } = api.own_profile.UpsertOwnProfile();

  return {
    ...useAdvertStates(),
    ownProfile: data?.ownProfile,
    neverOfferAutoRepublication: () =>
      upsertOwnProfile({ variables: { input: { hideAutoRepublishPopup: true } }, onError: () => {} }),
  };
}
