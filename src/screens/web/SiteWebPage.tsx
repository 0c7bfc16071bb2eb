import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { WebPage } from '@/components/screen/WebPage';
import { settings } from '@/platform/settings';
import type { WebPageState, WebViewHandle } from '@/platform/WebView';
import { WebPageFrame } from './SignedInWebPage';

// pages that the app replaces with its own screens
const replacedPages = [`${settings.SITE_URL}/cabinet/items`, `${settings.ACCOUNT_URL}/user/login`];

type Props = {
  pageTitle: string;
  /** A page of the marketplace site, beginning with "/". */
  path: string;
  /** Passes the interface language in a cookie. */
  withLanguage?: boolean;
  /** Closes when the page opens the user's adverts or the sign-in. */
  closesAtCabinet?: boolean;
};

export function SiteWebPage({ pageTitle, path, withLanguage, closesAtCabinet }: Props) {
  const navigation = useNavigation();
  const { language } = useTranslation().i18n;
  const webView = useRef<WebViewHandle>(null);

  const closeAtCabinet = ({ url }: WebPageState) => {
    // a page reports its address more than once while it loads
    if (!navigation.isFocused() || !replacedPages.some((page) => url.includes(page))) return;
    webView.current?.stopLoading();
    navigation.goBack();
  };

  return (
    <SafeAreaViewContainer>
      <Header pageTitle={pageTitle} />
      <WebPageFrame>
        <WebPage
          ref={webView}
          title={pageTitle}
          address={settings.SITE_URL + path}
          cookie={withLanguage ? `zidaveza.lang=${language}` : undefined}
          sharesCookies={withLanguage}
          onNavigate={closesAtCabinet ? closeAtCabinet : undefined}
        />
      </WebPageFrame>
    </SafeAreaViewContainer>
  );
}
