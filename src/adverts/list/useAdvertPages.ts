import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useListRequests } from '@/hooks/pagedLists/useListRequests';
import { onOwnAdvertsChange } from '@/state/ownAdverts';
import { applyOwnAdvertsChange } from './applyOwnAdvertsChange';

export type AdvertPage<Row> = {
  /** Adverts, and what the list shows between them. A page without rows ends the list. */
  rows: readonly Row[];
  /** No page follows. */
  isLast?: boolean;
};

type AdvertPagesOptions<Page> = {
  /** Loads the page after the given ones, which are none when the list starts or is refreshed. */
  askPage: (loaded: readonly Page[]) => Promise<Page>;
  /** What is listed, such as the input of a search. When it changes, the list starts again. */
  subject?: string;
  /** Shows the previous subject's rows, with `isPreviousData`, until the new ones are loaded. */
  keepPreviousData?: boolean;
  /** Loads nothing now. Rows that were loaded before stay until the first page is loaded again. */
  skip?: boolean;
};

type Loaded<Page> = {
  /** May be the previous subject. */
  subject: string;
  pages: readonly Page[];
};

const NO_PAGES: readonly never[] = [];

const emptyList = (subject: string): Loaded<never> => ({ subject, pages: NO_PAGES });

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
 * Other fields of a page, here the count, can be read from `list.pages`. Don't use the client's cache: it would keep
 * every version of a growing list. The rows stay after a sign-in, so that the heart that asked for it is still visible;
 * a list that belongs to a user needs the user's id in its subject. Own adverts that are edited, hidden or deleted are
 * updated or removed.
 */
export function useAdvertPages<Page extends AdvertPage<unknown>>({
  askPage,
  subject = '',
  keepPreviousData = false,
  skip = false,
}: AdvertPagesOptions<Page>) {
  const { i18n } = useTranslation();
  const listed = `${i18n.language} ${subject}`;
  const [shown, setShown] = useState<Loaded<Page>>(() => emptyList(listed));
  const latest = useRef(shown);

  const setLoaded = useCallback((next: Loaded<Page>) => {
    latest.current = next;
    setShown(next);
  }, []);

  const { pagedListProps, isStarting, dispatch } = useListRequests(
    skip ? undefined : listed,
    async (step, isCurrent) => {
      // a list that was skipped for a while shows its previous rows first
      if (step === 'start' && !keepPreviousData && latest.current.subject !== listed)
        setLoaded(emptyList(listed));
      const pagesBefore = () => (step === 'next' ? latest.current.pages : NO_PAGES);
      const page = await askPage(pagesBefore());
      if (isCurrent()) {
        const previous = pagesBefore();
        const pages = page.rows.length || !previous.length ? [...previous, page] : previous;
        setLoaded({ subject: listed, pages });
      }
      return page.isLast || !page.rows.length ? 'last' : 'more';
    },
  );

  useEffect(
    () =>
      onOwnAdvertsChange((change) => {
        const { current } = latest;
        const pages = current.pages.map((page) => {
          const rows = applyOwnAdvertsChange(change, page.rows);
          return rows === page.rows ? page : { ...page, rows };
        });
        if (pages.some((page, i) => page !== current.pages[i])) setLoaded({ ...current, pages });
      }),
    [setLoaded],
  );

  const { subject: loadedSubject, pages } =
    keepPreviousData || shown.subject === listed ? shown : emptyList(listed);
  const rows = useMemo(() => pages.flatMap((page) => page.rows) as Page['rows'][number][], [pages]);

  return {
    ...pagedListProps,
    /** The same array until a row is added, changed or removed. */
    rows,
    pages,
    /** The subject of the rows. */
    loadedSubject,
    /** The rows belong to the previous subject. */
    isPreviousData: loadedSubject !== listed,
    isLoading: isStarting && (loadedSubject !== listed || !pages.length),
    /** Why there are no rows. */
    error: rows.length ? undefined : pagedListProps.failure,
    loadMore: () => {
      const { current } = latest;
      if (current.subject === listed && current.pages.length) dispatch({ type: 'end reached' });
    },
  };
}
