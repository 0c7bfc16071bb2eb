import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { WebView as NativeWebView } from 'react-native-webview';
import { clearCookies } from './cookies';
import { OS } from './os';

export type WebPageState = { url: string; canGoBack: boolean };
export type WebViewHandle = { goBack(): void; stopLoading(): void };

export type WebViewProps = {
  address: string;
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
  testID?: string;
  ref?: Ref<WebViewHandle>;
};

/** A web page that fills its place, behind a spinner until it has loaded. */
export function WebView({
  address,
  cookie,
  script,
  isPrivate,
  sharesCookies,
  userAgentSuffix,
  onNavigate,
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
      onNavigationStateChange={onNavigate}
      // without it the library logs the address, which may hold the user's token
      onError={() => {}}
    />
  );
}
