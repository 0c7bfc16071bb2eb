import { type ApolloError, useApolloClient } from '@apollo/client';
import { useRef, useState } from 'react';
import { type AdvertPage, useAdvertPages } from '@/adverts/list/useAdvertPages';
import { sameUserFailureAlert } from '@/api/failures';
import { type CompanyAd, type CompanyResponse, GET_COMPANY } from '@/api/rest/companies';
import { pageContext } from '@/hooks/pagedLists/pageVariables';
import { useEffectEvent } from '@/platform/useEffectEvent';

const PAGE_SIZE = 10;

type CompanyPage = AdvertPage<CompanyAd> & { number: number; response: CompanyResponse };

const NO_COMPANY: CompanyResponse = {
  company: null,
  isSubscribed: false,
  subscriptionStatus: false,
  subscriptionId: null,
};

/** The company doesn't exist, so that a retry wouldn't help. */
const isUnknown = ({ networkError }: ApolloError) =>
  (networkError as { statusCode?: number } | null)?.statusCode === 404;

const totalOf = (response?: CompanyResponse) => response?.company?.ads?.totalCounter ?? 0;

/** A company and the pages of its adverts. */
export function useCompany(companyId: string) {
  const client = useApolloClient();
  const isFound = useRef(false);
  const [isPulled, setIsPulled] = useState(false);

  const ask = async (page: number) => {
    const variables = { companyId, pageSize: PAGE_SIZE, page };
    const response = await client
      .query({ query: GET_COMPANY, variables, context: pageContext, fetchPolicy: 'no-cache' })
      .then(
        ({ data }) => data?.companyResponse,
        (error: ApolloError) => {
          if (isUnknown(error)) return NO_COMPANY;
          throw error;
        },
      );
    // an answer without the company is a failure if the company is already shown
    if (!response || (isFound.current && !response.company)) throw new Error();
    isFound.current = !!response.company;
    return response;
  };

  const list = useAdvertPages<CompanyPage>({
    subject: companyId,
    skip: !companyId,
    askPage: async (loaded) => {
      const last = loaded.at(-1);
      const loadedIds = new Set(loaded.flatMap((page) => page.rows.map(({ id }) => id)));
      let total = totalOf(last?.response);
      for (let number = (last?.number ?? 0) + 1; ; number += 1) {
        const response = await ask(number);
        const removed = total - totalOf(response);
        total = totalOf(response);
        if (removed > 0 && number > 1) {
          // the following adverts have moved up into pages that are already loaded
          number = Math.max(0, number - 1 - Math.ceil(removed / PAGE_SIZE));
          continue;
        }
        const ads = response.company?.ads?.ads;
        const isLast = !ads?.length || number * PAGE_SIZE >= total;
        // new adverts may have pushed loaded ones into this page
        const rows = (ads ?? []).filter((ad) => ad && !loadedIds.has(ad.id));
        if (rows.length || isLast) return { rows, isLast, number, response };
      }
    },
  });

  const pull = async () => {
    const alertForSameUser = sameUserFailureAlert();
    setIsPulled(true);
    const failure = await list.refresh();
    setIsPulled(false);
    if (failure) alertForSameUser(failure as ApolloError);
  };

  /** Call it after a change. The answer of a pending request may be stale, so another one follows. */
  const reload = useEffectEvent(async () => {
    if (list.isRefreshing) await list.refresh();
    await list.refresh();
  });

  return { list, response: list.pages[0]?.response, isPulled, pull, reload };
}
