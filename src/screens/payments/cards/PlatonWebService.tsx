/*
 * Shows the payment page in a web view and watches the addresses it navigates to. The hook gives
 * the address to open; once isPaid accepts a new one, the page stops and finish leads on to the
 * success screen.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { WebPage } from '@/components/screen/WebPage';
import { keepScreenOutOfReports } from '@/platform/secretScreen';
import type { WebViewHandle } from '@/platform/WebView';
import { isPaid } from './paymentPage';
import { usePlatonWebService } from './usePlatonWebService';

/** The web page of the account service on which a card tops up the wallet. */
export function PlatonWebService() {
  const { title, address, finish } = usePlatonWebService();
  const webView = useRef<WebViewHandle>(null);
  // A function from outside the component stays the same between renders, so the effect doesn't
  // restart on each of them.
  useFocusEffect(keepScreenOutOfReports);

  return (
    <SafeAreaViewContainer>
      <Header pageTitle={title} />
      <ScreenPressGuard>
        <WebPage
          ref={webView}
          testID="card-payment"
          title={title}
          address={address}
          onNavigate={({ url }) => {
            if (!isPaid(url)) return;
            // Stops the page while the ref still holds it, since finish leaves this screen.
            webView.current?.stopLoading();
            finish();
          }}
        />
      </ScreenPressGuard>
    </SafeAreaViewContainer>
  );
}
