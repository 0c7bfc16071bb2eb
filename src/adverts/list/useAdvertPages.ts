import { useEffect, useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

export type AdvertPage<Row> = {
  /** What the list shows of it: adverts, and whatever stands between them. A page without rows ends the list. */
  rows: readonly Row[];
  /** The server has nothing behind it. */
  isLast?: boolean;
};

type AdvertPagesOptions<Page> = {
  /** Asks for the page that follows those held; none are held when the list starts or is refreshed. */
  askPage: (held: readonly Page[]) => Promise<Page>;
  /** What is listed, such as the input of a search. When it changes, the list starts anew. */
  subject?: string;
  /** Nothing is asked for yet. */
  skip?: boolean;
};

type Step = 'start' | 'refresh' | 'next';

type Held<Page> = {
  subject: string;
  pages: readonly Page[];
  isComplete: boolean;
  running?: Step;
  failed?: { step: Step; error: Error };
};

type Request = { step: Step; settled: Promise<void> };

const NO_PAGES: readonly never[] = [];

const unasked = (subject: string): Held<never> => ({
  subject,
  pages: NO_PAGES,
  isComplete: false,
  running: 'start',
});

/**
 * The pages of a list of adverts, for `AdvertList` to show:
 *
 *     const list = useAdvertPages<AdvertPage<Advert> & { count: number }>({
 *       subject: JSON.stringify(search),
 *       askPage: async (held) => {
 *         const { data } = await client.query(onGateway({ …, fetchPolicy: 'no-cache' }));
 *         return { rows: data.searchAds.ads, count: data.searchAds.count };
 *       },
 *     });
 *
 * Whatever else a page carries, here the count, can be read from `list.pages`. Ask without the client's cache: it
 * would keep every former version of a growing list. The rows outlast a sign-in, so that the heart which led there is
 * still in sight; a list that belongs to a person names that person in its subject.
 */
export function useAdvertPages<Page extends AdvertPage<unknown>>({
  askPage,
  subject = '',
  skip = false,
}: AdvertPagesOptions<Page>) {
  const { i18n } = useTranslation();
  const listed = `${i18n.language} ${subject}`;
  const [shown, setShown] = useState<Held<Page>>(() => unasked(listed));
  // two quick presses come from the same drawing, so they look here
  const held = useRef(shown);
  const latest = useRef<Request>(undefined);

  const keep = (next: Held<Page>) => {
    held.current = next;
    setShown(next);
  };

  const ask = (step: Step) => {
    const before: Held<Page> = step === 'start' ? unasked(listed) : held.current;
    const former = step === 'next' ? before.pages : NO_PAGES;

    const answer = async () => {
      try {
        const page = await askPage(former);
        // a later request has made this one pointless
        if (latest.current !== request) return;
        const pages = page.rows.length || !former.length ? [...former, page] : former;
        keep({ subject: listed, pages, isComplete: !!page.isLast || !page.rows.length });
      } catch (error) {
        if (latest.current !== request) return;
        keep({ ...before, running: undefined, failed: { step, error: error as Error } });
      }
      latest.current = undefined;
    };

    keep({ ...before, running: step });
    const request: Request = { step, settled: Promise.resolve().then(answer) };
    latest.current = request;
    return request.settled;
  };

  useEffect(() => {
    if (!skip) ask('start');
  }, [listed, skip]);

  // nothing of a former subject is shown, even before the new one has been asked for
  const { pages, isComplete, running, failed }: Held<Page> =
    shown.subject === listed ? shown : unasked(listed);
  const rows = useMemo(() => pages.flatMap((page) => page.rows) as Page['rows'][number][], [pages]);

  return {
    /** The same array for as long as no row comes or goes. */
    rows,
    pages,
    isLoading: running === 'start' && !skip,
    isRefreshing: running === 'refresh',
    isLoadingMore: running === 'next',
    /** Why there are no rows. */
    error: rows.length ? undefined : failed?.error,
    hasFailedToLoadMore: failed?.step === 'next',
    /** Asking for more would bring nothing. */
    isComplete,
    loadMore: () => {
      if (!latest.current && held.current.pages.length) ask('next');
    },
    /** Takes the place of a page that is on its way. A failure keeps the rows. */
    refresh: () => {
      const { current } = latest;
      return current && current.step !== 'next' ? current.settled : ask('refresh');
    },
  };
}

export type AdvertPages<Row> = Omit<ReturnType<typeof useAdvertPages<AdvertPage<Row>>>, 'rows' | 'pages'> & {
  rows: readonly Row[];
};
