import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useListRequests } from '@/hooks/pagedLists/useListRequests';
import { onOwnAdvertsChange } from '@/state/ownAdverts';
import { rowsAfter } from './rowsAfter';

export type AdvertPage<Row> = {
  /** What the list shows of it: adverts, and whatever stands between them. A page without rows ends the list. */
  rows: readonly Row[];
  /** The server has nothing behind it. */
  isLast?: boolean;
};

type AdvertPagesOptions<Page> = {
  /** Asks for the page after the loaded ones; there are none when the list starts or is refreshed. */
  askPage: (loaded: readonly Page[]) => Promise<Page>;
  /** What is listed, such as the input of a search. When it changes, the list starts anew. */
  subject?: string;
  /** The former subject's rows stay in sight, as `isPreviousData`, until the new one's are there. */
  keepPreviousData?: boolean;
  /** Nothing is asked for now. Loaded rows stay until the first page comes again. */
  skip?: boolean;
};

type Loaded<Page> = {
  /** What the pages are of, which may be a former subject. */
  subject: string;
  pages: readonly Page[];
};

const NO_PAGES: readonly never[] = [];

const noneOf = (subject: string): Loaded<never> => ({ subject, pages: NO_PAGES });

/**
 * The pages of a list of adverts, for `PagedList` to show:
 *
 *     const list = useAdvertPages<AdvertPage<Advert> & { count: number }>({
 *       subject: JSON.stringify(search),
 *       askPage: async (loaded) => {
 *         const { data } = await client.query(onGateway({ …, fetchPolicy: 'no-cache' }));
 *         return { rows: data.searchAds.ads, count: data.searchAds.count };
 *       },
 *     });
 *
 * Whatever else a page carries, here the count, can be read from `list.pages`. Ask without the client's cache: it
 * would keep every former version of a growing list. The rows outlast a sign-in, so that the heart which led there is
 * still in sight; a list that belongs to a person names that person in its subject. Own adverts that are hidden or
 * deleted meanwhile change or leave their rows.
 */
export function useAdvertPages<Page extends AdvertPage<unknown>>({
  askPage,
  subject = '',
  keepPreviousData = false,
  skip = false,
}: AdvertPagesOptions<Page>) {
  const { i18n } = useTranslation();
  const listed = `${i18n.language} ${subject}`;
  const [shown, setShown] = useState<Loaded<Page>>(() => noneOf(listed));
  const latest = useRef(shown);

  const keep = useCallback((next: Loaded<Page>) => {
    latest.current = next;
    setShown(next);
  }, []);

  const { common, isStarting, dispatch } = useListRequests(
    skip ? undefined : listed,
    async (step, isCurrent) => {
      // a list that was closed for a while opens with the rows that it had
      if (step === 'start' && !keepPreviousData && latest.current.subject !== listed) keep(noneOf(listed));
      const pagesBefore = () => (step === 'next' ? latest.current.pages : NO_PAGES);
      const page = await askPage(pagesBefore());
      if (isCurrent()) {
        const former = pagesBefore();
        const pages = page.rows.length || !former.length ? [...former, page] : former;
        keep({ subject: listed, pages });
      }
      return page.isLast || !page.rows.length ? 'last' : 'more';
    },
  );

  useEffect(
    () =>
      onOwnAdvertsChange((change) => {
        const { current } = latest;
        const pages = current.pages.map((page) => {
          const rows = rowsAfter(change, page.rows);
          return rows === page.rows ? page : { ...page, rows };
        });
        if (pages.some((page, i) => page !== current.pages[i])) keep({ ...current, pages });
      }),
    [keep],
  );

  const { pages, ...of } = keepPreviousData || shown.subject === listed ? shown : noneOf(listed);
  const rows = useMemo(() => pages.flatMap((page) => page.rows) as Page['rows'][number][], [pages]);

  return {
    ...common,
    /** The same array for as long as no row comes, goes or changes. */
    rows,
    pages,
    /** Names what the rows are of. */
    loadedSubject: of.subject,
    /** The rows are of a former subject. */
    isPreviousData: of.subject !== listed,
    isLoading: isStarting && (of.subject !== listed || !pages.length),
    /** Why there are no rows. */
    error: rows.length ? undefined : common.failure,
    loadMore: () => {
      const { subject: loadedSubject, pages: loadedPages } = latest.current;
      if (loadedSubject === listed && loadedPages.length) dispatch({ type: 'end reached' });
    },
  };
}
