import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { clearCookies, keepCookies } from './cookies';
import { openUrl } from './links';
import { OS } from './os';

export type WebPageState = { url: string; canGoBack: boolean };
export type WebViewHandle = { goBack(): void; stopLoading(): void };

export type WebViewProps = {
  address: string;
  /** The page's name for screen readers. */
  title: string;
  /** The "Cookie" header of the first request. */
  cookie?: string;
  /** Runs in every page before the page's own content. */
  script?: string;
  /** The pages start without stored data, and what they store is deleted when this view closes. */
  isPrivate?: boolean;
  /** The pages get the cookies of the app's requests. */
  sharesCookies?: boolean;
  /** Appended to the browser's user agent. */
  userAgentSuffix?: string;
  onNavigate?: (page: WebPageState) => void;
  /** The page answered with status 401. */
  onUnauthorized?: () => void;
  /** Shown if the page didn't load, or if the system has ended its process. Not in browsers, which don't report it. */
  renderFailure: (repeat: () => void, isOffline: boolean) => ReactElement;
  testID?: string;
  ref?: Ref<WebViewHandle>;
};

const isPage = (url: string) => /^(https?|about|data|blob):/i.test(url);

/** A web page that fills its parent, with a spinner until it has loaded. */
export function WebView({
  address,
  cookie,
  script,
  isPrivate,
  sharesCookies,
  userAgentSuffix,
  onNavigate,
  onUnauthorized,
  renderFailure,
  testID,
  ref,
}: WebViewProps) {
  const view = useRef<NativeWebView>(null);
  useImperativeHandle(ref, () => ({
    goBack: () => view.current?.goBack(),
    stopLoading: () => view.current?.stopLoading(),
  }));

  useEffect(() => {
    // on Android all pages share their cookies, so a private page clears them before and after
    const clearShared = () => {
      if (isPrivate && OS === 'android') clearCookies();
    };
    clearShared();
    const close = keepCookies();
    return () => {
      close();
      clearShared();
    };
  }, [isPrivate]);

  // a view whose process has ended can't load anything: it has to be mounted again
  const [hasEnded, setHasEnded] = useState(false);
  const end = () => {
    setHasEnded(true);
    onNavigate?.({ url: address, canGoBack: false });
  };

  if (hasEnded)
    return <View style={StyleSheet.absoluteFill}>{renderFailure(() => setHasEnded(false), false)}</View>;

  return (
    <NativeWebView
      ref={view}
      testID={testID}
      // in lower case: only then do iPhones add it to the page's own requests too
      source={{ uri: address, headers: cookie ? { cookie } : undefined }}
      injectedJavaScriptBeforeContentLoaded={script}
      // on Android it would also take the cookies of the other open pages, such as a bank's
      incognito={isPrivate && OS === 'ios'}
      cacheEnabled={!isPrivate}
      saveFormDataDisabled={isPrivate}
      sharedCookiesEnabled={sharesCookies}
      applicationNameForUserAgent={userAgentSuffix}
      startInLoadingState
      renderError={() => (
        <View style={StyleSheet.absoluteFill}>{renderFailure(() => view.current?.reload(), true)}</View>
      )}
      onRenderProcessGone={end}
      onContentProcessDidTerminate={end}
      // otherwise Android opens links with a new window off-screen
      setSupportMultipleWindows={false}
      originWhitelist={['*']}
      // phone numbers and other apps' links: the library itself opens them only if `canOpenURL` says so, and phones
      // hide which apps are installed
      onShouldStartLoadWithRequest={({ url }) => {
        if (isPage(url)) return true;
        openUrl(url).catch(() => {});
        return false;
      }}
      onNavigationStateChange={onNavigate}
      onHttpError={({ nativeEvent }) => {
        if (nativeEvent.statusCode === 401) onUnauthorized?.();
      }}
      // without a handler the library logs the address, which may hold the user's token
      onError={() => {}}
    />
  );
}
