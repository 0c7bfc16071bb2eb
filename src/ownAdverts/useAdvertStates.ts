import { type ApolloCache, type ApolloClient, type ApolloError, useApolloClient } from '@apollo/client';
import { advertTitles } from '@/adverts/advertTitles';
import { emptyAnswerError, failureText } from '@/api/failures';
import { Ad_State, Ads_CabinetTab } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { AdvertStateFragmentFragmentDoc } from '@/graphql/generated';
import { announceDone } from '@/i18n/announceDone';
import { i18n } from '@/i18n/i18n';
import {
  findPendingVisibility,
  isVisibilityPending,
  subscribeToQueue,
  withdrawAction,
} from '@/paidServices/actionQueue/actionList';
import { waitUntil } from '@/paidServices/actionQueue/awaitOutcome';
import type { Outcome } from '@/paidServices/actionQueue/pendingAction';
import { enqueueAction, type PaymentContext } from '@/paidServices/actionQueue/sendActions';
import { fetchAdvertStates } from '@/paidServices/fetchAdverts';
import { showAlert } from '@/platform/alert';
import { announceOwnAdverts, onOwnAdvertsChange } from '@/state/ownAdverts';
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

/** In one batch, since after each single change every list would read all of its adverts again. */
const writeStates = (cache: Cache, states: Map<string, Ad_State | null>) =>
  cache.batch({
    update: (store) => {
      for (const [id, state] of states) store.writeFragment({ ...stateIn(store, id), data: { state } });
    },
  });

/** Shows the new state before the server has answered. An advert that is being deleted only fades. */
const showAtOnce = (cache: Cache, ids: string[], state: Ad_State) => {
  if (state !== Ad_State.AdStateRemoved) writeStates(cache, new Map(ids.map((id) => [id, state])));
};

const putFirstAmongHidden = (cache: Cache, ids: string[]) =>
  cache.modify<Record<string, StoredList>>({
    fields: {
      [`cabinetAds:${Ads_CabinetTab.CabinetTabHidden}`]: (list, { toReference, readField }) => {
        if (!list?.ads) return list;
        const listedIds = new Set(list.ads.map((ad: StoredList) => readField('id', ad)));
        const added = ids.filter((id) => !listedIds.has(id)).map((id) => toReference(entryOf(id)));
        return { ...list, ads: [...added, ...list.ads] };
      },
    },
  });

/** Updates the cached lists after a change has worked. */
const settle = (cache: Cache, ids: string[], state: Ad_State) => {
  if (state === Ad_State.AdStateHidden) putFirstAmongHidden(cache, ids);
  if (state !== Ad_State.AdStateRemoved) return;
  for (const id of ids) cache.evict({ id: cache.identify(entryOf(id)) });
};

/** Removes adverts from all lists that another phone has deleted, which may be why the change has failed. */
async function removeDeleted(client: ApolloClient<object>, ids: string[]) {
  const state = Ad_State.AdStateRemoved;
  const states = await fetchAdvertStates(client, ids);
  const deletedIds = ids.filter((id) => states.get(id) === state);
  if (!deletedIds.length) return;
  client.cache.batch({ update: (store) => settle(store, deletedIds, state) });
  announceOwnAdverts({ ids: deletedIds, state });
}

type Change = 'hiding' | 'showing' | 'deletion';

const changes = {
  hiding: { state: Ad_State.AdStateHidden, doneText: 'hidden', failureText: 'not_hidden' },
  showing: { state: Ad_State.AdStatePublic, doneText: 'shown', failureText: 'not_shown' },
  deletion: { state: Ad_State.AdStateRemoved, doneText: 'deleted', failureText: 'not_deleted' },
} as const;

/**
 * Resolves when no advert is being hidden, shown or deleted any more. Until then its list on the server isn't certain.
 */
export const untilAdvertsSettle = () => waitUntil(subscribeToQueue, () => !isVisibilityPending());

/** Adverts whose rows are faded until the server has answered. */
export const advertsBeingDeleted = sessionVar<readonly string[]>([]);

/** The last known states on the server of adverts that are changing, to restore them after a failure. */
const serverStates = new Map<string, Ad_State | null>();

/** Resolves to the server's answer. */
type Request = (ids: string[], context: PaymentContext) => Promise<unknown>;

/**
 * Hides, shows and deletes own adverts through the action queue. If several changes are waiting, only the last one is
 * sent. Hidden and shown adverts change on the screen at once, and back if it fails. Each function resolves to whether
 * all adverts have changed, after an alert has named the others.
 */
export function useAdvertStates() {
  const client = useApolloClient();
  const { cache } = client;
  const { mutate: hideAds } = api.my_ads.HideAds();
  const { mutate: showAds } = api.my_ads.ShowAds();
  const { mutate: deleteAds } = api.my_ads.DeleteAds();

  const change = async (kind: Change, wanted: string[], request: Request) => {
    const { state, doneText, failureText: failure } = changes[kind];
    const isPressed = (id: string) => findPendingVisibility(id)?.kind === kind;
    const ids = wanted.filter((id) => !isPressed(id));
    if (!ids.length) {
      await waitUntil(subscribeToQueue, () => !wanted.some(isPressed));
      return wanted.every((id) => (readState(cache, id) ?? Ad_State.AdStateRemoved) === state);
    }

    const show = (shownIds: string[]) => {
      for (const id of shownIds) {
        const current = readState(cache, id);
        if (current !== state) serverStates.set(id, current);
      }
      showAtOnce(cache, shownIds, state);
    };
    // the answer to a pending payment brings the state from the server
    const stopShowing = onOwnAdvertsChange(() => show(ids.filter(isPressed)));

    let isChanged = false;
    const showOutcome = ({ action, doneIds, answer, error = emptyAnswerError() }: Outcome) => {
      stopShowing();
      const unchanged = action.ids.filter((id) => !doneIds.includes(id));
      isChanged = !unchanged.length && !action.isWithdrawn;
      for (const id of doneIds) serverStates.set(id, state);
      // adverts with another state show a later change already
      const undone = unchanged.filter((id) => readState(cache, id) === state);
      writeStates(cache, new Map(undone.map((id) => [id, serverStates.get(id) ?? null])));
      cache.batch({ update: (store) => settle(store, doneIds, state) });
      if (!answer && doneIds.length) announceOwnAdverts({ ids: doneIds, state });
      if (doneIds.length && isChanged) announceDone(doneText);
      if (!unchanged.length) return;
      const message = `${advertTitles(cache, unchanged)}\n\n${failureText(error as ApolloError)}`;
      showAlert(i18n.t(failure), message, [{ text: 'OK' }]);
      removeDeleted(client, unchanged).catch(() => {});
    };

    for (const id of ids) if (!findPendingVisibility(id)) serverStates.set(id, readState(cache, id));
    showAtOnce(cache, ids, state);
    await enqueueAction(client, {
      kind,
      ids,
      details: undefined,
      successText: doneText,
      failureText: failure,
      send: (context, sentIds) => {
        show(sentIds);
        return request(sentIds, context);
      },
      showOutcome,
    });
    return isChanged;
  };

  return {
    hide: (wanted: string[]) =>
      change('hiding', wanted, async (ids, context) => {
        const { data } = await hideAds({ variables: { input: { ids } }, context });
        return data?.hideAds;
      }),
    show: (wanted: string[]) =>
      change('showing', wanted, async (ids, context) => {
        const { data } = await showAds({ variables: { input: { ids } }, context });
        return data?.showAds;
      }),
    /** Cancels a deletion that is still waiting for another action. A sent one goes on. */
    cancelRemoval: (ids: string[]) => withdrawAction('deletion', ids),
    remove: async (wanted: string[]) => {
      advertsBeingDeleted([...advertsBeingDeleted(), ...wanted]);
      try {
        return await change('deletion', wanted, async (ids, context) => {
          const { data } = await deleteAds({ variables: { input: { ids } }, context });
          return data?.deleteAds;
        });
      } finally {
        advertsBeingDeleted(advertsBeingDeleted().filter((id) => !wanted.includes(id)));
      }
    },
  };
}
