import { useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { emptyAnswerError } from '@/api/failures';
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
import { paymentContext } from '@/paidServices/actionQueue/sendActions';
import { sameUserCheck } from '@/platform/account/session';
import { isOffline } from '@/platform/fetch';
import { useEffectEvent } from '@/platform/useEffectEvent';
import type { useFormVariables } from '../useFormVariables';
import type { SentFeature } from './formatFeaturesNew';
import { describeEarlier, describeSent, isOlderThan, matchesSent } from './sentAdvert';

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

/** The first page of all own adverts. The latest published or renewed ones come first. */
export const newestOwnAdverts = ownAdvertsFrom(0);

/**
 * The saves of new adverts since the start of the app, by the time of sending. A seller may leave the form before the
 * answer, and send the same advert again from its draft.
 */
const outcomes = new Map<number, Promise<string | undefined>>();

/** Adverts whose save was answered since the start of the app. The server may list them a moment later. */
const answered = new Set<string>();

type Input = Ad_AdInput & { features: SentFeature[] };

type Options = Pick<ReturnType<typeof useFormVariables>, 'variables' | 'changeVariables'>;

/**
 * Saves an advert. The save of a new one may fail although the server has created the advert. Then the next save changes
 * that advert instead of creating a second one.
 */
export function useUpsertOnce({ variables, changeVariables }: Options) {
  const client = useApolloClient();
  const { mutate: upsertAd } = api.ad_form.UpsertAd();
  const { mutate: upsertDraftAd } = api.ad_form.UpsertDraftAd();
  const isOpen = useIsMounted();

  const loadOwnAdverts = async (skip = 0) => {
    const { data } = await client.query<CabinetAdsQuery>({
      ...ownAdvertsFrom(skip),
      fetchPolicy: 'no-cache',
    });
    return data.cabinetAds?.ads ?? [];
  };

  const earlierAdverts = useRef<ReturnType<typeof loadOwnAdverts>>(undefined);
  const loadEarlier = () => {
    earlierAdverts.current = loadOwnAdverts();
    return earlierAdverts.current;
  };
  const loadEarlierIfNew = useEffectEvent(() => {
    if (!variables.edit.editAdId) loadEarlier().catch(() => {});
  });
  useEffect(() => loadEarlierIfNew(), []);

  /** The seller's adverts from before this one. Without them a created advert can't be recognised, so nothing is saved. */
  const readEarlier = async () => {
    let offline: Error | undefined;
    const adverts = await tryRead(async () =>
      earlierAdverts.current?.catch(loadEarlier).catch((error) => {
        if (isOffline(error)) offline = error;
        return undefined;
      }),
    );
    if (offline) throw offline;
    return adverts;
  };

  /** The advert that an earlier save has created after its form was closed. */
  const findAnswered = async (unanswered: SentAdvert[]) =>
    (await Promise.all(unanswered.map(({ sentAt }) => outcomes.get(sentAt)))).find(Boolean);

  const findCreated = async (unanswered: SentAdvert[]) => {
    if (unanswered.length === 0) return undefined;
    const isCreated = (advert: OwnAdvert) =>
      !answered.has(advert.id) && unanswered.some((sent) => matchesSent(sent, advert));
    // several pages: a dealer may have published or renewed many other adverts since
    const listed = await readPages(loadOwnAdverts, {
      idOf: ({ id }) => id,
      isEnough: (page) => page.some(isCreated) || unanswered.every((sent) => isOlderThan(sent, page.at(-1))),
    });
    return listed.find(isCreated)?.id;
  };

  return async (input: Input, type: AdUpsertType) => {
    const isSameUser = sameUserCheck();
    const send = async (id?: string | null) => {
      // otherwise the advert would be created for the next user
      if (!isSameUser()) throw emptyAnswerError();
      const options = { variables: { input: { ...input, id } }, context: paymentContext };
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
    // after the form has closed the variables may belong to another advert
    const storeUnanswered = (unanswered: SentAdvert[]) => {
      if (isOpen.current) changeVariables({ unheard: unanswered });
    };

    const saveOnce = async () => {
      const knownId = (await findAnswered(earlier)) ?? (await findCreated(earlier));
      const earlierOwn = await readEarlier();
      // without the one that an earlier save has created: if this answer is lost, the next save must find it
      const others = earlierOwn?.filter(({ id }) => id !== knownId);
      const unanswered = [...earlier, { ...sent, ...(others && describeEarlier(others)) }];
      storeUnanswered(unanswered);
      try {
        return await send(knownId);
      } catch (error) {
        const isRefused = outcomeOf(error) === 'refused';
        if (isRefused) storeUnanswered(earlier);
        if (knownId || isRefused || !isSameUser()) throw error;

        const createdId = await tryRead(() => findCreated(unanswered));
        if (!createdId) throw error;
        return send(createdId);
      }
    };

    // if the seller leaves before the answer, the draft is stored with this save
    storeUnanswered([...earlier, sent]);
    const saving = saveOnce();
    const outcome = saving.then(
      (saved) => saved?.id,
      () => undefined,
    );
    outcomes.set(sent.sentAt, outcome);
    return saving;
  };
}
