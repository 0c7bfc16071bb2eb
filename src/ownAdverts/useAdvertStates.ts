import { type ApolloCache, type ApolloError, useApolloClient } from '@apollo/client';
import { namesOf } from '@/adverts/titleOf';
import { failureText, unanswered } from '@/api/alertWhenOffline';
import { tryRead } from '@/api/runChecked';
import { Ad_State, Ads_CabinetTab } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import {
  AdvertStateFragmentFragmentDoc,
  GetSmallAdsByIdsDocument,
  type GetSmallAdsByIdsQuery,
} from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { i18n } from '@/i18n/i18n';
import { tellDone } from '@/i18n/tellDone';
import type { TextKey } from '@/i18n/textOf';
import { sameUserCheck } from '@/platform/account/session';
import { showAlert } from '@/platform/alert';
import { announceOwnAdverts } from '@/state/ownAdverts';
import { sessionVar } from '@/state/scopedVars';

type Cache = ApolloCache<object>;

// biome-ignore lint/suspicious/noExplicitAny: the cache's types don't know stored references
type StoredList = any;

const entryOf = (id: string) => ({ __typename: 'Advert', id });

const stateIn = (cache: Cache, id: string) => ({
  id: cache.identify(entryOf(id)),
  fragment: AdvertStateFragmentFragmentDoc,
});

const readState = (cache: Cache, id: string) =>
  cache.readFragment<{ state: Ad_State | null }>(stateIn(cache, id))?.state ?? null;

/** In one go: each change alone would have every list read all of its adverts again. */
const writeStates = (cache: Cache, states: Map<string, Ad_State | null>) =>
  cache.batch({
    update: (store) => {
      for (const [id, state] of states) store.writeFragment({ ...stateIn(store, id), data: { state } });
    },
  });

/** Before the server has answered; a deleted advert only fades until then. */
const showAtOnce = (cache: Cache, ids: string[], state: Ad_State) => {
  if (state !== Ad_State.AdStateRemoved) writeStates(cache, new Map(ids.map((id) => [id, state])));
};

const putFirstAmongHidden = (cache: Cache, ids: string[]) =>
  cache.modify<Record<string, StoredList>>({
    fields: {
      [`cabinetAds:${Ads_CabinetTab.CabinetTabHidden}`]: (list, { toReference, readField }) => {
        if (!list?.ads) return list;
        const held = new Set(list.ads.map((ad: StoredList) => readField('id', ad)));
        const added = ids.filter((id) => !held.has(id)).map((id) => toReference(entryOf(id)));
        return { ...list, ads: [...added, ...list.ads] };
      },
    },
  });

/** What else changes in the cache once adverts have their new state. */
const settle = (cache: Cache, ids: string[], state: Ad_State) => {
  if (state === Ad_State.AdStateHidden) putFirstAmongHidden(cache, ids);
  if (state !== Ad_State.AdStateRemoved) return;
  for (const id of ids) cache.evict({ id: cache.identify(entryOf(id)) });
};

const failures: Partial<Record<Ad_State, TextKey>> = {
  [Ad_State.AdStateHidden]: 'not_hidden',
  [Ad_State.AdStatePublic]: 'not_shown',
  [Ad_State.AdStateRemoved]: 'not_deleted',
};

const outcomes: Partial<Record<Ad_State, Parameters<typeof tellDone>[0]>> = {
  [Ad_State.AdStateHidden]: 'hidden',
  [Ad_State.AdStatePublic]: 'shown',
  [Ad_State.AdStateRemoved]: 'deleted',
};

/** Says what hasn't happened, and to which adverts. */
const tellFailure = (cache: Cache, ids: string[], state: Ad_State, error: ApolloError) => {
  showAlert(i18n.t(failures[state] ?? 'error'), `${namesOf(cache, ids)}\n\n${failureText(error)}`, [
    { text: 'OK' },
  ]);
};

type Wish = { state: Ad_State; end: Promise<boolean> };

/**
 * The last wish for each advert, until it has ended. An advert has one change at a time: another one would be refused,
 * or undo the first.
 */
const wishes = new Map<string, Wish>();

/** While some are being changed, nobody can tell which of them the server lists where. */
export const untilAdvertsSettle = () => Promise.all([...wishes.values()].map(({ end }) => end));

/** Their rows stay, faded, until the server has answered. */
export const advertsBeingDeleted = sessionVar<readonly string[]>([]);

type Send = (ids: string[], update: (cache: Cache) => void) => Promise<unknown>;

/**
 * Hides, shows and deletes own adverts. Hidden and shown ones change at once, and back when it fails. Each function
 * comes to whether all of them have changed; the person has been told by then which haven't.
 */
export function useAdvertStates() {
  const client = useApolloClient();
  const { mutate: hideAds } = api.my_ads.HideAds();
  const { mutate: showAds } = api.my_ads.ShowAds();
  const { mutate: deleteAds } = api.my_ads.DeleteAds();

  /** After a failure: some may be as wished all the same, as when only the answer got lost, or another phone was first. */
  const findUnchanged = async (ids: string[], state: Ad_State) => {
    const now = await tryRead(async () => {
      const { data } = await client.query<GetSmallAdsByIdsQuery>(
        onGateway({
          query: GetSmallAdsByIdsDocument,
          variables: { input: { ids } },
          fetchPolicy: 'no-cache',
        }),
      );
      return data.getAdsByIds?.ads;
    });
    if (!now) return ids;
    const states = new Map(now.map((advert) => [advert.id, advert.state]));
    return ids.filter((id) => (states.get(id) ?? Ad_State.AdStateRemoved) !== state);
  };

  const changeAll = async (ids: string[], state: Ad_State, send: Send) => {
    const { cache } = client;
    const isSenderHere = sameUserCheck();
    const former = new Map(ids.map((id) => [id, readState(cache, id)]));
    showAtOnce(cache, ids, state);

    let unchanged: string[] = [];
    try {
      if (!(await send(ids, (store) => settle(store, ids, state)))) throw unanswered();
    } catch (error) {
      unchanged = isSenderHere() ? await findUnchanged(ids, state) : ids;
      if (isSenderHere()) {
        const changed = ids.filter((id) => !unchanged.includes(id));
        // somebody may have changed an advert again while the answer was awaited
        const undone = unchanged.filter((id) => readState(cache, id) === state);
        if (unchanged.length) tellFailure(cache, unchanged, state, error as ApolloError);
        writeStates(cache, new Map(undone.map((id) => [id, former.get(id) ?? null])));
        // a later wish is drawn by now, and leads back to this if it fails
        showAtOnce(cache, changed, state);
        cache.batch({ update: (store) => settle(store, changed, state) });
        if (changed.length) announceOwnAdverts({ ids: changed, state });
      }
    }
    const outcome = outcomes[state];
    if (!unchanged.length && outcome && isSenderHere()) tellDone(outcome);
    return !unchanged.length;
  };

  /** A press that comes while the opposite is on its way is seen, and waits for it: of several the last one counts. */
  const change = async (wanted: string[], state: Ad_State, send: Send) => {
    const ids = wanted.filter((id) => wishes.get(id)?.state !== state);
    // whoever asks for the same once more waits for the same answer
    if (!ids.length) return (await Promise.all(wanted.map((id) => wishes.get(id)?.end))).every(Boolean);
    const isSenderHere = sameUserCheck();
    const earlier = ids.flatMap((id) => wishes.get(id)?.end ?? []);
    const isLast = (id: string) => wishes.get(id) === wish;
    const changeLater = async () => {
      const { cache } = client;
      showAtOnce(cache, ids, state);
      await Promise.all(earlier);
      // one that has been deleted meanwhile is gone
      const last = ids.filter((id) => isLast(id) && readState(cache, id));
      return !last.length || !isSenderHere() || changeAll(last, state, send);
    };
    const wish: Wish = { state, end: earlier.length ? changeLater() : changeAll(ids, state, send) };
    for (const id of ids) wishes.set(id, wish);
    const isDeletion = state === Ad_State.AdStateRemoved;
    if (isDeletion) advertsBeingDeleted([...advertsBeingDeleted(), ...ids]);
    try {
      return await wish.end;
    } finally {
      for (const id of ids.filter(isLast)) wishes.delete(id);
      if (isDeletion) advertsBeingDeleted(advertsBeingDeleted().filter((id) => !ids.includes(id)));
    }
  };

  return {
    hide: (wanted: string[]) =>
      change(wanted, Ad_State.AdStateHidden, async (ids, settleIn) => {
        const { data } = await hideAds({
          variables: { input: { ids } },
          update: (cache, answer) => {
            if (answer.data?.hideAds) settleIn(cache);
          },
        });
        return data?.hideAds;
      }),
    show: (wanted: string[]) =>
      change(wanted, Ad_State.AdStatePublic, async (ids) => {
        const { data } = await showAds({ variables: { input: { ids } } });
        return data?.showAds;
      }),
    remove: (wanted: string[]) =>
      change(wanted, Ad_State.AdStateRemoved, async (ids, settleIn) => {
        const { data } = await deleteAds({
          variables: { input: { ids } },
          update: (cache, answer) => {
            if (answer.data?.deleteAds) settleIn(cache);
          },
        });
        return data?.deleteAds;
      }),
  };
}
