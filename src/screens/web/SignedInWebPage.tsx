/*
 * Frames a web page with the app's header and holds it back until the sign-in script is there. The
 * web page reports each navigation through onNavigate, and that state decides what the header's
 * back button does.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import styled from 'styled-components/native';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { WebPage } from '@/components/screen/WebPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import type { WebPageState, WebViewHandle } from '@/platform/WebView';

type Props = {
  pageTitle: string;
  address: string;
  cookie?: string;
  /**
   * While this is undefined a loading indicator stands in for the page, so nothing loads before
   * the script is known. A changed script mounts a new page.
   */
  autoLoginFunctionStringified?: string;
  userAgentSuffix?: string;
};

/** A page of another service. The header's back button goes back within the page first. */
export function SignedInWebPage({
  pageTitle,
  address,
  cookie,
  autoLoginFunctionStringified,
  userAgentSuffix,
}: Props) {
  const navigation = useNavigation();
  const webView = useRef<WebViewHandle>(null);
  const [page, setPage] = useState<WebPageState>();

  const goBack = () => {
    // Before the first report page is undefined, so the button leaves the screen. If neither the
    // page nor the navigator can go back, the press does nothing.
    if (page?.canGoBack) webView.current?.goBack();
    else if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <SafeAreaViewContainer>
      <Header pageTitle={pageTitle} backBtnCustomAction={goBack} />
      <WebPageFrame>
        {autoLoginFunctionStringified === undefined ? (
          <LoadingIndicator size="large" />
        ) : (
          <WebPage
            // reloads after a sign-in
            key={autoLoginFunctionStringified}
            ref={webView}
            title={pageTitle}
            address={address}
            cookie={cookie}
            script={autoLoginFunctionStringified}
            isPrivate
            userAgentSuffix={userAgentSuffix}
            onNavigate={setPage}
          />
        )}
      </WebPageFrame>
    </SafeAreaViewContainer>
  );
}

/**
 * The flex lets the web page fill the space under the header.
 */
export const WebPageFrame = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
