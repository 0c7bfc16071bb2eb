import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { onOwnAdvertsChange } from '@/state/ownAdverts';
import { rowsAfter } from './rowsAfter';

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
  /** The former subject's rows stay in sight, as `isFormer`, until the new one's are there. */
  keepsFormer?: boolean;
  /** Nothing is asked for yet. */
  skip?: boolean;
};

type Step = 'start' | 'refresh' | 'next';

type Held<Page> = {
  /** What was asked for last. */
  subject: string;
  /** What the pages are of: the same, or a former subject. */
  heldSubject: string;
  pages: readonly Page[];
  isComplete: boolean;
  running?: Step;
  failed?: { step: Step; error: Error };
};

/** Settles with the failure, if there was one. */
type Request = { step: Step; settled: Promise<Error | undefined> };

const NO_PAGES: readonly never[] = [];

const unasked = (subject: string): Held<never> => ({
  subject,
  heldSubject: subject,
  pages: NO_PAGES,
  isComplete: false,
  running: 'start',
});

/**
 * The pages of a list of adverts, for `PagedList` to show:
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
 * still in sight; a list that belongs to a person names that person in its subject. Own adverts that are hidden or
 * deleted meanwhile change or leave their rows.
 */
export function useAdvertPages<Page extends AdvertPage<unknown>>({
  askPage,
  subject = '',
  keepsFormer = false,
  skip = false,
}: AdvertPagesOptions<Page>) {
  const { i18n } = useTranslation();
  const listed = `${i18n.language} ${subject}`;
  const [shown, setShown] = useState<Held<Page>>(() => unasked(listed));
  // two quick presses come from the same drawing, so they look here
  const held = useRef(shown);
  const latest = useRef<Request>(undefined);

  const keep = useCallback((next: Held<Page>) => {
    held.current = next;
    setShown(next);
  }, []);

  /** How the list stands when `listed` begins. */
  const begun = (former: Held<Page>): Held<Page> =>
    keepsFormer ? { ...former, subject: listed, running: 'start', failed: undefined } : unasked(listed);

  const ask = (step: Step) => {
    const before = step === 'start' ? begun(held.current) : held.current;
    const isNext = step === 'next';

    const answer = async () => {
      let failure: Error | undefined;
      try {
        const page = await askPage(isNext ? held.current.pages : NO_PAGES);
        // a later request has made this one pointless
        if (latest.current !== request) return undefined;
        const former = isNext ? held.current.pages : NO_PAGES;
        const pages = page.rows.length || !former.length ? [...former, page] : former;
        const isComplete = !!page.isLast || !page.rows.length;
        keep({ subject: listed, heldSubject: listed, pages, isComplete });
      } catch (error) {
        if (latest.current !== request) return undefined;
        failure = error as Error;
        keep({ ...held.current, running: undefined, failed: { step, error: failure } });
      }
      latest.current = undefined;
      return failure;
    };

    keep({ ...before, running: step });
    const request: Request = { step, settled: Promise.resolve().then(answer) };
    latest.current = request;
    return request.settled;
  };

  const start = useEffectEvent(() => void ask('start'));
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject begins another list
  useEffect(() => {
    if (!skip) start();
  }, [listed, skip]);

  useEffect(
    () =>
      onOwnAdvertsChange((change) => {
        const { current } = held;
        const pages = current.pages.map((page) => {
          const rows = rowsAfter(change, page.rows);
          return rows === page.rows ? page : { ...page, rows };
        });
        if (pages.some((page, i) => page !== current.pages[i])) keep({ ...current, pages });
      }),
    [keep],
  );

  // a new subject is shown as begun even before it has been asked for
  const { heldSubject, pages, isComplete, running, failed } = shown.subject === listed ? shown : begun(shown);
  const rows = useMemo(() => pages.flatMap((page) => page.rows) as Page['rows'][number][], [pages]);
  const failure = failed?.step === 'next' ? undefined : failed?.error;

  return {
    /** The same array for as long as no row comes, goes or changes. */
    rows,
    pages,
    /** Names what the rows are of. */
    heldSubject,
    /** The rows are of a former subject. */
    isFormer: heldSubject !== listed,
    isLoading: running === 'start' && !skip,
    isRefreshing: running === 'refresh',
    isLoadingMore: running === 'next',
    /** Why there are no rows. */
    error: rows.length ? undefined : failure,
    /** Why the last start or refresh has brought nothing; another object each time. */
    failure,
    hasFailedToLoadMore: failed?.step === 'next',
    /** Asking for more would bring nothing. */
    isComplete,
    loadMore: () => {
      const { current } = held;
      if (!latest.current && current.heldSubject === listed && current.pages.length) ask('next');
    },
    /** Takes the place of a page that is on its way. A failure keeps the rows, and is what the promise settles with. */
    refresh: () => {
      const { current } = latest;
      return current && current.step !== 'next' ? current.settled : ask('refresh');
    },
  };
}
