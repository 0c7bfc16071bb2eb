import Header from '@/components/Header';
import { LoadingIndicator } from '@/components/LoadingIndicator';
import SafeAreaViewContainer from '@/components/SafeAreaViewContainer';
import { WebView } from '@/platform/WebView';
import { WebPageFrame } from './SignedInWebPage';
import { signInScript } from './signInScript';
import { useSecureCookie } from './useSuperAppScreen';

type Props = {
  route: {
    params?: {
      url?: string;
      title?: string;
      /** The page needs to know who the user is. */
      withSignIn?: boolean;
    };
  };
};

export function WebViewScreen({ route }: Props) {
  const { url = '', title, withSignIn = false } = route.params ?? {};
  const secureCookie = useSecureCookie();
  const isWaiting = !url || (withSignIn && secureCookie === undefined);

  return (
    <SafeAreaViewContainer>
      <Header pageTitle={title} />
      <WebPageFrame>
        {isWaiting ? (
          <LoadingIndicator size="small" />
        ) : (
          <WebView
            testID="web-view"
            address={url}
            script={withSignIn ? signInScript(secureCookie, url) : undefined}
          />
        )}
      </WebPageFrame>
    </SafeAreaViewContainer>
  );
}
