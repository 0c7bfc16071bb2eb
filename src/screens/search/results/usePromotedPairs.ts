import { type ApolloClient, useApolloClient } from '@apollo/client';
import { useRef, useState } from 'react';
import { fetchChunk, type PromotedAdvert } from '@/adverts/promoted/fetchChunk';
import { RegisterBoosterImpressionDocument } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { useShownSearch } from '@/state/shownSearch';
import { promotedInput } from './promotedInput';

const registerImpression = (client: ApolloClient<object>, token?: string | null) => {
  if (!token) return;
  const variables = { input: { token } };
  client
    .mutate(onGateway({ mutation: RegisterBoosterImpressionDocument, variables, fetchPolicy: 'no-cache' }))
    .catch(() => {});
};

/**
 * The promoted adverts between the pages of results, by key. A pair is loaded when its row is first rendered, and kept:
 * scrolling past it again neither changes it nor counts as another impression.
 */
export function usePromotedPairs() {
  const client = useApolloClient();
  const search = useShownSearch();
  const [pairs, setPairs] = useState<Record<string, readonly PromotedAdvert[]>>({});
  const requested = useRef(new Set<string>());
  const previousPair = useRef<{ id: string }[]>([]);

  const requestPair = useEffectEvent(async (key: string) => {
    if (requested.current.has(key)) return;
    requested.current.add(key);

    const input = promotedInput('inline', search);
    const filter = { ...input.filter, excludeIds: previousPair.current };
    // if this fails, the row stays empty
    const chunk = await fetchChunk(client, { ...input, filter }).catch(() => undefined);
    const adverts = chunk?.ads ?? [];
    if (adverts.length) {
      previousPair.current = adverts.flatMap(({ ad }) => (ad ? { id: ad.id } : []));
      registerImpression(client, chunk?.token);
    }
    setPairs((others) => ({ ...others, [key]: adverts }));
  });

  return { pairs, requestPair };
}
