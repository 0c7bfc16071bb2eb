/*
 * Loads chunks of promoted adverts, at once or on request, and reports impressions by the token of
 * a chunk. An answer goes through `onCompleted`, which may report it as seen, and its chunks
 * through `useUpdatedChunks`, which lays later changes to own adverts over them. Because answers
 * bypass the Apollo cache, such changes reach them only through `onOwnAdvertsChange`. Both ways of
 * loading share their options, and eager data wins where both exist.
 */
import { useEffect, useState } from 'react';
import { SOURCE } from '@/config/adverts';
import type { Booster_ViewRequestInput } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import type { GetBoostersChunksQuery } from '@/graphql/generated';
import { useRetry } from '@/hooks/useRetry';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { type OwnAdvertsChange, onOwnAdvertsChange } from '@/state/ownAdverts';
import { applyOwnAdvertsChange } from '../list/applyOwnAdvertsChange';

/** Categories whose adverts are never promoted beside others. */
export const BOOSTER_RESTRICTED_CATEGORIES = [1187, 1150, 1226, 1233];

type BoostersOptions = {
  /** Requested at once; without a placement nothing is requested. */
  variables?: Booster_ViewRequestInput;
  /** Asks only through `executeBoosters`. */
  isLazy?: boolean;
  /** An answer of a single chunk counts as seen. */
  autoSendImpression?: boolean;
  /** Runs for each answer that holds a chunk. */
  onCompletedAction?: (answer: GetBoostersChunksQuery) => void;
  skip?: boolean;
};

/** The same array each time, so that lists don't re-render. */
const NO_CHUNKS: Chunks = [];

const chunksOf = (answer?: GetBoostersChunksQuery) => answer?.boostersRandomChunks?.chunks;

type Chunks = NonNullable<ReturnType<typeof chunksOf>>;

/**
 * Returns the very same chunk when the change concerns none of its adverts, which is recognised by
 * getting the same array back. The caller relies on this identity to skip a render.
 */
function updateChunk(change: OwnAdvertsChange, chunk: Chunks[number]) {
  const adverts = (chunk.ads ?? []).flatMap(({ ad }) => ad ?? []);
  const now = applyOwnAdvertsChange(change, adverts);
  if (now === adverts) return chunk;
  // Walks the original items to keep their other fields. With adverts 7 and 8, of which 8 is
  // removed, only the item of 7 remains, holding the changed advert.
  const ads = chunk.ads?.flatMap((item) => {
    const ad = now.find(({ id }) => id === item.ad?.id);
    return ad ? { ...item, ad } : [];
  });
  return { ...chunk, ads: ads ?? null };
}

/** Applies changes that the user makes to own adverts, as all lists do. */
function useUpdatedChunks(chunks: Chunks) {
  const [changed, setChanged] = useState({ from: chunks, to: chunks });
  // Changes count only while `from` is the current array. A new answer is a different array, so
  // older changes drop out without a reset. The caller must therefore pass the same array as long
  // as the answer is the same.
  const now = (state: typeof changed) => (state.from === chunks ? state.to : chunks);

  const follow = useEffectEvent((change: OwnAdvertsChange) =>
    setChanged((state) => {
      const before = now(state);
      const after = before.map((chunk) => updateChunk(change, chunk));
      // Handing back the old state spares a render when no chunk has changed.
      return after.some((chunk, i) => chunk !== before[i]) ? { from: chunks, to: after } : state;
    }),
  );
  // Subscribes once; `follow` still sees the chunks of the latest render, since it is an effect
  // event.
  useEffect(() => onOwnAdvertsChange(follow), []);

  return now(changed);
}

/** Promoted adverts for a list: random chunks, new with each request, and their impression reports. */
export function useBoosters({
  variables,
  isLazy = false,
  autoSendImpression = false,
  onCompletedAction,
  skip = false,
}: BoostersOptions = {}) {
  const { mutate: registerImpression } = api.boosters.RegisterBoosterImpression({
    ignoreResults: true,
    // A failed report is dropped silently, as the list doesn't depend on it.
    onError: () => {},
  });

  const handleTokenRegisterImpression = (token: string) => {
    registerImpression({ variables: { input: { token } } });
  };

  const onCompleted = (answer: GetBoostersChunksQuery) => {
    const [first, ...others] = chunksOf(answer) ?? [];
    if (!first) return;
    if (autoSendImpression && first.token && !others.length) handleTokenRegisterImpression(first.token);
    onCompletedAction?.(answer);
  };

  // `no-cache` lets each request draw new chunks, and `notifyOnNetworkStatusChange` makes the
  // loading flags turn true during a refetch as well.
  const options = {
    fetchPolicy: 'no-cache',
    notifyOnNetworkStatusChange: true,
    context: { isRandom: true },
    onCompleted,
  } as const;

  // The order of the spreads matters: source and both exclusion lists come after the caller's
  // values and replace them, while the rest of the filter is kept.
  const eager = api.boosters.GetBoostersChunks({
    ...options,
    variables: {
      input: {
        ...variables,
        source: SOURCE,
        filter: {
          ...variables?.filter,
          excludedCategoryIds: BOOSTER_RESTRICTED_CATEGORIES,
          excludedSubcategoryIds: BOOSTER_RESTRICTED_CATEGORIES,
        },
      },
    },
    skip: !variables?.placement || isLazy || skip,
  });
  // A rejected refetch is caught here because `eager.error` already carries the failure.
  useRetry(!!eager.error, () => eager.refetch().catch(() => {}));
  const { execute, result: lazy } = api.boosters.GetBoostersChunksLazy(options);

  // During a new lazy request `data` is undefined, so `previousData` keeps the former chunks in
  // view. An empty array passes `??`, so an answer without chunks does empty the list.
  const chunks = useUpdatedChunks(
    chunksOf(eager.data) ?? chunksOf(lazy.data) ?? chunksOf(lazy.previousData) ?? NO_CHUNKS,
  );

  const executeBoosters: typeof execute = (request) =>
    execute({
      ...request,
      // A handler given with the request would replace the one in the options, so both are called
      // here, the hook's own first.
      onCompleted: (answer) => {
        onCompleted(answer);
        request?.onCompleted?.(answer);
      },
    });

  // The index counts chunks, not adverts. A chunk that lost all its adverts keeps its place, so
  // indexes stay valid.
  const handleRegisterImpression = (index: number) => {
    const token = chunks[index]?.token;
    if (token) handleTokenRegisterImpression(token);
  };

  return {
    chunks,
    chunksLoading: eager.loading,
    hasFailed: !!eager.error,
    chunksLazyLoading: lazy.loading,
    handleRegisterImpression,
    handleTokenRegisterImpression,
    executeBoosters,
    refetchBoosters: isLazy ? lazy.refetch : eager.refetch,
  };
}
