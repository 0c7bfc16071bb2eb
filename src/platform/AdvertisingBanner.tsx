import { useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { type BannerConfig, bannerAddress } from './bannerConfig';
import { openUrl } from './links';
import { OS } from './os';

export type AdvertisingBannerProps = { config: BannerConfig; title: string; onFailure: () => void };

/** A banner of the external advertising network. Renders nothing if it fails to load. */
export function AdvertisingBanner({ config, onFailure }: AdvertisingBannerProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const hasLoaded = useRef(false);
  const address = bannerAddress(config);

  const fail = () => {
    setHasFailed(true);
    onFailure();
  };

  return hasFailed ? null : (
    <WebView
      source={{ uri: address }}
      style={{ width: config.width, height: config.height, backgroundColor: 'transparent' }}
      scrollEnabled={false}
      // on Android it would delete the cookies of all web pages, also of an open payment
      incognito={OS === 'ios'}
      onLoad={() => {
        hasLoaded.current = true;
      }}
      onError={fail}
      onHttpError={fail}
      // otherwise Android opens links with a new window off-screen
      setSupportMultipleWindows={false}
      // Redirects while the banner loads are the network's own. Later pages are opened links, which go to the browser.
      // Android calls this for whole pages only, without `isTopFrame`.
      onShouldStartLoadWithRequest={({ url, isTopFrame = true }) => {
        if (!hasLoaded.current || !isTopFrame || url === address || url === 'about:blank') return true;
        if (/^https?:/i.test(url)) openUrl(url).catch(() => {});
        return false;
      }}
    />
  );
}
