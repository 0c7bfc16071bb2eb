/*
 * Downloads a page's HTML and keeps either the text or an error in state. The effect loads again
 * whenever the address changes, and refetch repeats the same load on demand.
 */
import { useCallback, useEffect, useState } from 'react';
import { appFetch } from '@/platform/fetch';
import { settings } from '@/platform/settings';

type Page = { html?: string; error?: Error };

/** The HTML of an information page. */
export function useContentPage(projectId: string, language: string, path: string) {
  // Each part is encoded separately, so a path of 'a/b' becomes the single segment 'a%2Fb'.
  const address = [
    settings.CONTENT_URL,
    'pages',
    ...[projectId, language, path].map(encodeURIComponent),
  ].join('/');
  const [page, setPage] = useState<Page>({});

  const load = useCallback(async (): Promise<Page> => {
    try {
      const response = await appFetch(address);
      const html = await response.text();
      // A blank body counts as a failure, just as a bad status does.
      if (!response.ok || !html.trim()) throw new Error();
      return { html };
    } catch (error) {
      return { error: error as Error };
    }
  }, [address]);

  useEffect(() => {
    // An answer for an earlier address must not replace the current page.
    let isCurrent = true;
    setPage({});
    load().then((loaded) => {
      if (isCurrent) setPage(loaded);
    });
    return () => {
      isCurrent = false;
    };
  }, [load]);

  return { ...page, refetch: () => load().then(setPage) };
}
