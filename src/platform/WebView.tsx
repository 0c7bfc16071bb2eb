import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { clearCookies } from './cookies';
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
  /** Stands in for a page that didn't come; a browser doesn't tell. */
  renderFailure: (repeat: () => void) => ReactElement;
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
    // Android's private pages share all cookies with the others and with the app, which would stay signed in by them
    if (!isPrivate || OS !== 'android') return;
    return () => {
      clearCookies();
    };
  }, [isPrivate]);

  return (
    <NativeWebView
      ref={view}
      testID={testID}
      source={{ uri: address, headers: cookie ? { Cookie: cookie } : undefined }}
      injectedJavaScriptBeforeContentLoaded={script}
      incognito={isPrivate}
      sharedCookiesEnabled={sharesCookies}
      applicationNameForUserAgent={userAgentSuffix}
      startInLoadingState
      renderError={() => (
        <View style={StyleSheet.absoluteFill}>{renderFailure(() => view.current?.reload())}</View>
      )}
      originWhitelist={['*']}
      // phone numbers and other apps' links: the library asks first who could open them, and phones don't tell
      onShouldStartLoadWithRequest={({ url }) => {
        if (isPage(url)) return true;
        openUrl(url).catch(() => {});
        return false;
      }}
      onNavigationStateChange={onNavigate}
      // without it the library logs the address, which may hold the user's token
      onError={() => {}}
    />
  );
}
