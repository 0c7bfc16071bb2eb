import { useRef, useState } from 'react';
import { WebView } from 'react-native-webview';
import { type BannerConfig, bannerAddress } from './bannerConfig';
import { openUrl } from './links';
import { OS } from './os';

export type AdvertisingBannerProps = { config: BannerConfig; title: string; onFailure: () => void };

/** A banner of the outside advertising network; nothing when it fails to load. */
export function AdvertisingBanner({ config, onFailure }: AdvertisingBannerProps) {
  const [hasFailed, setHasFailed] = useState(false);
  const isDrawn = useRef(false);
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
        isDrawn.current = true;
      }}
      onError={fail}
      onHttpError={fail}
      // Android would open a link's new window where nobody sees it
      setSupportMultipleWindows={false}
      // what a pressed banner leads to isn't the app's business; the network itself may lead on to its banner. Android asks
      // about whole pages only, and doesn't say so
      onShouldStartLoadWithRequest={({ url, isTopFrame = true }) => {
        if (!isDrawn.current || !isTopFrame || url === address || url === 'about:blank') return true;
        if (/^https?:/i.test(url)) openUrl(url).catch(() => {});
        return false;
      }}
    />
  );
}
