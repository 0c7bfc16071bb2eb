import { useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { unanswered } from '@/api/alertWhenOffline';
import { outcomeOf } from '@/api/outcomeOf';
import { readPages } from '@/api/readPages';
import { tryRead } from '@/api/runChecked';
import type { SentAdvert } from '@/config/adForm';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { type Ad_AdInput, Ads_CabinetTab } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import {
  CabinetAdsDocument,
  type CabinetAdsQuery,
  type CabinetAdvertFragmentFragment as OwnAdvert,
} from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { useIsMounted } from '@/hooks/useIsMounted';
import { sameUserCheck } from '@/platform/account/session';
import { isOffline } from '@/platform/fetch';
import { useEffectEvent } from '@/platform/useEffectEvent';
import type { useFormVariables } from '../useFormVariables';
import type { SentFeature } from './formatFeaturesNew';
import { describeEarlier, describeSent, isMadeOf, isOlderThan } from './sentAdvert';

export enum AdUpsertType {
  Draft = 'draft',
  Public = 'public',
}

const ownAdvertsFrom = (skip: number) =>
  onGateway({
    query: CabinetAdsDocument,
    variables: {
      input: { tab: Ads_CabinetTab.CabinetTabAll, pagination: { limit: DEFAULT_PAGE_SIZE, skip } },
    },
  });

/** The first page of all own adverts, those first that were published or raised last. */
export const newestOwnAdverts = ownAdvertsFrom(0);

/**
 * What came of each new advert that was sent since the app began, by the moment of sending: whoever leaves the form
 * before the answer may send the same advert again from its draft.
 */
const outcomes = new Map<number, Promise<string | undefined>>();

/** Adverts whose save was answered since the app began: the server may list them a moment later. */
const answered = new Set<string>();

type Input = Ad_AdInput & { features: SentFeature[] };

type Options = Pick<ReturnType<typeof useFormVariables>, 'variables' | 'changeVariables'>;

/**
 * Saves an advert. When a new one gets no answer, the server may have it all the same: what is sent after that changes
 * the advert that is there, or the seller would have it twice.
 */
export function useUpsertOnce({ variables, changeVariables }: Options) {
  const client = useApolloClient();
  const { mutate: upsertAd } = api.ad_form.UpsertAd();
  const { mutate: upsertDraftAd } = api.ad_form.UpsertDraftAd();
  const isOpen = useIsMounted();

  const listOwn = async (skip = 0) => {
    const { data } = await client.query<CabinetAdsQuery>({
      ...ownAdvertsFrom(skip),
      fetchPolicy: 'no-cache',
    });
    return data.cabinetAds?.ads ?? [];
  };

  const earlierAdverts = useRef<ReturnType<typeof listOwn>>(undefined);
  const askEarlier = () => {
    earlierAdverts.current = listOwn();
    return earlierAdverts.current;
  };
  const noteEarlier = useEffectEvent(() => {
    if (!variables.edit.editAdId) askEarlier().catch(() => {});
  });
  useEffect(() => noteEarlier(), []);

  /** Without them no advert is taken for one that got no answer, so what can't be asked for isn't followed by a save. */
  const findEarlier = async () => {
    let offline: Error | undefined;
    const adverts = await tryRead(async () =>
      earlierAdverts.current?.catch(askEarlier).catch((error) => {
        if (isOffline(error)) offline = error;
        return undefined;
      }),
    );
    if (offline) throw offline;
    return adverts;
  };

  /** The advert that an earlier save has made after its form was left. */
  const findHeard = async (unheard: SentAdvert[]) =>
    (await Promise.all(unheard.map(({ sentAt }) => outcomes.get(sentAt)))).find(Boolean);

  const findMadeOf = async (unheard: SentAdvert[]) => {
    if (unheard.length === 0) return undefined;
    const isMade = (advert: OwnAdvert) =>
      !answered.has(advert.id) && unheard.some((sent) => isMadeOf(sent, advert));
    // a dealer may have published or raised pages of others since
    const listed = await readPages(listOwn, {
      idOf: ({ id }) => id,
      isEnough: (page) => page.some(isMade) || unheard.every((sent) => isOlderThan(sent, page.at(-1))),
    });
    return listed.find(isMade)?.id;
  };

  return async (input: Input, type: AdUpsertType) => {
    const isSellerHere = sameUserCheck();
    const send = async (id?: string | null) => {
      // by now the advert would be somebody else's
      if (!isSellerHere()) throw unanswered();
      const options = { variables: { input: { ...input, id } } };
      const saved =
        type === AdUpsertType.Draft
          ? (await upsertDraftAd(options)).data?.upsertDraftAd
          : (await upsertAd(options)).data?.upsertAd;
      if (saved) answered.add(saved.id);
      return saved;
    };
    if (input.id) return send(input.id);

    const earlier = variables.unheard;
    const sent = describeSent(Number(variables.subcategory.id), input.features);
    // once the form is closed the variables may be another advert's
    const noteUnheard = (unheard: SentAdvert[]) => {
      if (isOpen.current) changeVariables({ unheard });
    };

    const saveOnce = async () => {
      const knownId = (await findHeard(earlier)) ?? (await findMadeOf(earlier));
      const earlierOwn = await findEarlier();
      // an advert that this one has become already is looked for by what it was changed to, too
      const others = earlierOwn?.filter(({ id }) => id !== knownId);
      const unheard = [...earlier, { ...sent, ...(others && describeEarlier(others)) }];
      noteUnheard(unheard);
      try {
        return await send(knownId);
      } catch (error) {
        const isRefused = outcomeOf(error) === 'refused';
        if (isRefused) noteUnheard(earlier);
        if (knownId || isRefused || !isSellerHere()) throw error;

        const madeId = await tryRead(() => findMadeOf(unheard));
        if (!madeId) throw error;
        return send(madeId);
      }
    };

    // whoever leaves before the answer may come back to the advert by its draft
    noteUnheard([...earlier, sent]);
    const saving = saveOnce();
    const outcome = saving.then(
      (saved) => saved?.id,
      () => undefined,
    );
    outcomes.set(sent.sentAt, outcome);
    return saving;
  };
}
