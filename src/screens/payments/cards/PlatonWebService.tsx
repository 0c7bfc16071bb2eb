import { useFocusEffect } from '@react-navigation/native';
import { useRef } from 'react';
import styled from 'styled-components/native';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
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
      <Page>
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
      </Page>
    </SafeAreaViewContainer>
  );
}

const Page = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
