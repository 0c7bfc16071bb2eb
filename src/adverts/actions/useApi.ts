/*
 * Sends the menu's requests for the given adverts and keeps Apollo's cache in step with them. For
 * hiding and showing, `send` writes the new state into the cache before the request goes out and
 * holds an undo for a failure. Deleting makes no such early change: the adverts are evicted once
 * the server has confirmed.
 */
import { type ApolloCache, type ApolloError, useApolloClient } from '@apollo/client';
import { alertFailure } from '@/api/alertWhenOffline';
import { Ad_State, Ads_CabinetTab } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import {
  type AdvertStateFragmentFragment,
  AdvertStateFragmentFragmentDoc,
  type DeleteAdsMutation,
  type HideAdsMutation,
} from '@/graphql/generated';
import { useOneRequest } from '@/hooks/useOneRequest';

type Cache = ApolloCache<object>;

// biome-ignore lint/suspicious/noExplicitAny: the cache's types don't know stored references
type StoredList = any;

const entryOf = (id: string) => ({ __typename: 'Advert', id });

/**
 * Shared by reading and writing, so that both address the same cache entry with the same fields.
 */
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
      // The key names one stored list, that of the hidden tab, so the other tabs' lists stay as
      // they are. An advert already listed keeps its place: with 3 and 7 held, hiding 7 and 9 adds
      // only 9 and gives 9, 3, 7.
      [`cabinetAds:${Ads_CabinetTab.CabinetTabHidden}`]: (list, { toReference, readField }) => {
        if (!list?.ads) return list;
        const held = list.ads.map((ad: StoredList) => readField('id', ad));
        const added = ids.filter((id) => !held.includes(id)).map((id) => toReference(entryOf(id)));
        return { ...list, ads: [...added, ...list.ads] };
      },
    },
  });

/** What the menu asks of the gateway. Hidden and shown adverts change at once, and back when the server refuses. */
export function useApi(ids: string[]) {
  const { cache } = useApolloClient();
  // the menu may be open for other adverts before the answer is there
  const { run } = useOneRequest(ids.join());
  const { data } = api.own_profile.GetOwnProfile();
  const { mutate: hideAds } = api.my_ads.HideAds();
  const { mutate: showAds } = api.my_ads.ShowAds();
  const { mutate: deleteAds } = api.my_ads.DeleteAds();
  const { mutate: upsertOwnProfile } = api.own_profile.UpsertOwnProfile();
  const variables = { input: { ids } };

  const changeState = (state: Ad_State) => {
    // Has to be read before the writes below replace it. If hiding a public advert fails, it
    // becomes public again only while the cache still says hidden.
    const former = ids.map((id) => [id, readState(cache, id)] as const);
    for (const id of ids) writeState(cache, id, state);

    return () => {
      for (const [id, before] of former) {
        // somebody may have changed it again while the answer was awaited
        if (readState(cache, id) === state) writeState(cache, id, before);
      }
    };
  };

  /** Tells whether it worked, and the person when it didn't. */
  const send = async (request: () => Promise<unknown>, state?: Ad_State) => {
    let undo: (() => void) | undefined;
    // The early change is part of starting the request, so the cache stays untouched unless `run`
    // calls this.
    const start = () => {
      undo = state && changeState(state);
      return request();
    };
    const showFailure = (error: ApolloError) => {
      undo?.();
      alertFailure(error);
    };
    return !!(await run(start, { showFailure }));
  };

  return {
    ownProfile: data?.ownProfile,
    hide: () => {
      const update = (store: Cache, answer: { data?: HideAdsMutation | null }) => {
        // The list changes only after a confirmation, because the undo restores states and not
        // lists.
        if (answer.data?.hideAds) putFirstAmongHidden(store, ids);
      };
      return send(async () => (await hideAds({ variables, update })).data?.hideAds, Ad_State.AdStateHidden);
    },
    show: () => send(async () => (await showAds({ variables })).data?.showAds, Ad_State.AdStatePublic),
    remove: () => {
      const update = (store: Cache, answer: { data?: DeleteAdsMutation | null }) => {
        if (!answer.data?.deleteAds) return;
        // Removes the advert's own entry. By default Apollo then leaves the dangling references
        // out of the lists it reads.
        for (const id of ids) store.evict({ id: store.identify(entryOf(id)) });
      };
      return send(async () => (await deleteAds({ variables, update })).data?.deleteAds);
    },
    // The empty `onError` leaves a failure without a message here.
    neverOfferAutoRepublication: () =>
      upsertOwnProfile({ variables: { input: { hideAutoRepublishPopup: true } }, onError: () => {} }),
  };
}
