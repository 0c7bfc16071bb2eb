import { useEffect, useState } from 'react';
import type { AdvertisingBannerProps } from './AdvertisingBanner';
import { bannerAddress } from './bannerConfig';
import { appFetch } from './fetch';
import { useEffectEvent } from './useEffectEvent';

/** An `iframe` doesn't report that its page has failed, so the page is fetched first. */
export function AdvertisingBanner({ config, title, onFailure }: AdvertisingBannerProps) {
  const [page, setPage] = useState<string>();
  const fail = useEffectEvent(onFailure);
  const address = bannerAddress(config);

  useEffect(() => {
    const aborter = new AbortController();
    const load = async () => {
      const answer = await appFetch(address, { signal: aborter.signal });
      if (!answer.ok) throw new Error(answer.statusText);
      setPage(await answer.text());
    };
    load().catch(() => {
      if (!aborter.signal.aborted) fail();
    });
    return () => {
      aborter.abort();
      setPage(undefined);
    };
  }, [address]);

  return page ? (
    <iframe
      srcDoc={page}
      title={title}
      // an external page: it can neither read the app's storage nor replace the app's page
      sandbox="allow-scripts allow-popups allow-popups-to-escape-sandbox"
      width={config.width}
      height={config.height}
      style={{ border: 0 }}
    />
  ) : null;
}
