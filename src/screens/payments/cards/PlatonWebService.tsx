import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { keepScreenOutOfReports } from '@/platform/errorReports';
import { WebView, type WebViewHandle } from '@/platform/WebView';
import { isPaid } from './paymentPage';
import { usePlatonWebService } from './usePlatonWebService';

/** The account service's page on which a card pays into the wallet. */
export function PlatonWebService() {
  const { title, address, finish } = usePlatonWebService();
  const webView = useRef<WebViewHandle>(null);
  useFocusEffect(keepScreenOutOfReports);

  return (
    <SafeAreaViewContainer>
      <Header pageTitle={title} />
      <ScreenPressGuard>
        <WebView
          ref={webView}
          testID="card-payment"
          address={address}
          onNavigate={({ url }) => {
            if (!isPaid(url)) return;
            webView.current?.stopLoading();
            finish();
          }}
        />
      </ScreenPressGuard>
    </SafeAreaViewContainer>
  );
}
