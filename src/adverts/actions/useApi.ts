import { type ApolloCache, ApolloError, useApolloClient } from '@apollo/client';
import { alertFailure } from '@/api/alertWhenOffline';
import { Ad_State, Ads_CabinetTab } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { type AdvertStateFragmentFragment, AdvertStateFragmentFragmentDoc } from '@/graphql/generated';

type Cache = ApolloCache<object>;

// biome-ignore lint/suspicious/noExplicitAny: the cache's types don't know stored references
type StoredList = any;

const entryOf = (id: string) => ({ __typename: 'Advert', id });

const stateIn = (cache: Cache, id: string) => ({
  id: cache.identify(entryOf(id)),
  fragment: AdvertStateFragmentFragmentDoc,
});
const readState = (cache: Cache, id: string) =>
  cache.readFragment<AdvertStateFragmentFragment>(stateIn(cache, id))?.state ?? null;
const writeState = (cache: Cache, id: string, state: Ad_State | null) =>
  cache.writeFragment<AdvertStateFragmentFragment>({ ...stateIn(cache, id), data: { state } });

const putFirstAmongHidden = (cache: Cache, ids: string[]) =>
  cache.modify<Record<string, StoredList>>({
    fields: {
      [`cabinetAds:${Ads_CabinetTab.CabinetTabHidden}`]: (list, { toReference, readField }) => {
        if (!list?.ads) return list;
        const held = list.ads.map((ad: StoredList) => readField('id', ad));
        const added = ids.filter((id) => !held.includes(id)).map((id) => toReference(entryOf(id)));
        return { ...list, ads: [...added, ...list.ads] };
      },
    },
  });

/** Tells whether it worked, and the user when it didn't: an answer without a result is none. */
const send = async (request: Promise<{ data?: object | null }>, undo?: () => void) => {
  try {
    const { data } = await request;
    if (Object.values(data ?? {}).some(Boolean)) return true;
    throw new ApolloError({ errorMessage: 'error' });
  } catch (error) {
    undo?.();
    alertFailure(error as ApolloError);
    return false;
  }
};

/** What the menu asks of the gateway. Hidden and shown adverts change at once, and back when the server refuses. */
export function useApi() {
  const { cache } = useApolloClient();
  const { data } = api.own_profile.GetOwnProfile();
  const { mutate: hideAds } = api.my_ads.HideAds();
  const { mutate: showAds } = api.my_ads.ShowAds();
  const { mutate: deleteAds } = api.my_ads.DeleteAds();
  const { mutate: upsertOwnProfile } = api.own_profile.UpsertOwnProfile();

  const changeState = (ids: string[], state: Ad_State) => {
    const former = ids.map((id) => [id, readState(cache, id)] as const);
    for (const id of ids) writeState(cache, id, state);

    return () => {
      for (const [id, before] of former) {
        // somebody may have changed it again while the answer was awaited
        if (readState(cache, id) === state) writeState(cache, id, before);
      }
    };
  };

  return {
    ownProfile: data?.ownProfile,
    hide: (ids: string[]) => {
      const undo = changeState(ids, Ad_State.AdStateHidden);
      return send(
        hideAds({
          variables: { input: { ids } },
          update: (store, answer) => {
            if (answer.data?.hideAds) putFirstAmongHidden(store, ids);
          },
        }),
        undo,
      );
    },
    show: (ids: string[]) => {
      const undo = changeState(ids, Ad_State.AdStatePublic);
      return send(showAds({ variables: { input: { ids } } }), undo);
    },
    remove: (ids: string[]) =>
      send(
        deleteAds({
          variables: { input: { ids } },
          update: (store, answer) => {
            if (!answer.data?.deleteAds) return;
            for (const id of ids) store.evict({ id: store.identify(entryOf(id)) });
          },
        }),
      ),
    neverOfferAutoRepublication: () =>
      upsertOwnProfile({ variables: { input: { hideAutoRepublishPopup: true } }, onError: () => {} }),
  };
}
