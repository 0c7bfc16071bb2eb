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
  /** What the page is called where nobody sees it. */
  title: string;
  /** The "Cookie" header of the first request. */
  cookie?: string;
  /** Runs in every page before the page's own content. */
  script?: string;
  /** Nothing that the pages store outlives this view, and they see nothing stored before. */
  isPrivate?: boolean;
  /** The pages know what the app's own requests know. */
  sharesCookies?: boolean;
  /** Appended to the name that the browser gives itself. */
  userAgentSuffix?: string;
  onNavigate?: (page: WebPageState) => void;
  /** The page wants a valid sign-in. */
  onUnauthorized?: () => void;
  /** Stands in for a page that didn't come, or that the system has ended; a browser doesn't tell. */
  renderFailure: (repeat: () => void, isOffline: boolean) => ReactElement;
  testID?: string;
  ref?: Ref<WebViewHandle>;
};

const isPage = (url: string) => /^(https?|about|data|blob):/i.test(url);

/** A web page that fills its place, behind a spinner until it has loaded. */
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

  // what is left of it loads nothing any more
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
      // in small letters iPhones give it to the page's own requests too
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
      // Android would open a link's new window where nobody sees it
      setSupportMultipleWindows={false}
      originWhitelist={['*']}
      // phone numbers and other apps' links: the library asks first who could open them, and phones don't tell
      onShouldStartLoadWithRequest={({ url }) => {
        if (isPage(url)) return true;
        openUrl(url).catch(() => {});
        return false;
      }}
      onNavigationStateChange={onNavigate}
      onHttpError={({ nativeEvent }) => {
        if (nativeEvent.statusCode === 401) onUnauthorized?.();
      }}
      // without it the library logs the address, which may hold the user's token
      onError={() => {}}
    />
  );
}
