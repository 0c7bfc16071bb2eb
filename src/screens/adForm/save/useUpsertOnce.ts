import { type ApolloError, useApolloClient } from '@apollo/client';
import { useRef } from 'react';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { type Ad_AdInput, Ads_CabinetTab } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { CabinetAdsDocument, type CabinetAdsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import type { SentFeature } from './formatFeaturesNew';
import { isMadeBy, type UnheardSave } from './unheardSaves';

export enum AdUpsertType {
  Draft = 'draft',
  Public = 'public',
}

/** The first page of all own adverts, the newest first. */
export const newestOwnAdverts = onGateway({
  query: CabinetAdsDocument,
  variables: {
    input: { tab: Ads_CabinetTab.CabinetTabAll, pagination: { limit: DEFAULT_PAGE_SIZE, skip: 0 } },
  },
});

/** Who has waited for a save in vain is not kept waiting for a second answer. */
const PATIENCE = 5000;

type Input = Ad_AdInput & { features: SentFeature[] };

/**
 * Saves an advert. When a new one gets no answer, the server may have it all the same: what is sent after that changes
 * the advert that is there, or the seller would have it twice.
 */
export function useUpsertOnce() {
  const client = useApolloClient();
  const { mutate: upsertAd } = api.ad_form.UpsertAd();
  const { mutate: upsertDraftAd } = api.ad_form.UpsertDraftAd();
  const unheard = useRef<UnheardSave[]>([]);

  const findMade = async () => {
    const { data } = await client.query<CabinetAdsQuery>({ ...newestOwnAdverts, fetchPolicy: 'no-cache' });
    return data.cabinetAds?.ads?.find((advert) => unheard.current.some((save) => isMadeBy(save, advert)))?.id;
  };

  return async (input: Input, type: AdUpsertType) => {
    const send = async (id?: string | null) => {
      const options = { variables: { input: { ...input, id } } };
      return type === AdUpsertType.Draft
        ? (await upsertDraftAd(options)).data?.upsertDraftAd
        : (await upsertAd(options)).data?.upsertAd;
    };

    const knownId = input.id || (unheard.current.length > 0 ? await findMade() : undefined);
    const sentAt = Date.now();
    try {
      return await send(knownId);
    } catch (error) {
      const isRefused = (error as ApolloError).graphQLErrors?.length > 0;
      if (knownId || isRefused) throw error;

      const { categories, features } = input;
      unheard.current.push({ sentAt, subcategoryId: Number(categories?.subcategoryId), features });
      const patience = new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE));
      const madeId = await Promise.race([findMade().catch(() => undefined), patience]);
      if (!madeId) throw error;
      return send(madeId);
    }
  };
}
