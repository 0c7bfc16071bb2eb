/*
 * Shows the web address from the route parameters and, if `withSignIn` is set, signs the user in
 * to it. The cookie from useSecureCookie goes through signInScript into the page, and a loading
 * indicator stands in until the cookie has been read.
 */
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { WebPage } from '@/components/screen/WebPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { WebPageFrame } from './SignedInWebPage';
import { signInScript } from './signInScript';
import { useSecureCookie } from './useSuperAppScreen';

export function WebViewScreen() {
  const { url = '', title, withSignIn = false } = useScreenParams(ScreenNamesEnum.WEB_VIEW);
  const secureCookie = useSecureCookie();
  // While the cookie is undefined this is the harmless text `true;`, so the script alone can't
  // tell whether the cookie is still being read.
  const script = withSignIn ? signInScript(secureCookie, url) : undefined;
  // Only undefined keeps a sign-in page waiting. An empty cookie means that there is none, and the
  // page then opens without a sign-in.
  const isWaiting = !url || (withSignIn && secureCookie === undefined);

  return (
    <SafeAreaViewContainer>
      <Header pageTitle={title} />
      <WebPageFrame>
        {isWaiting ? (
          <LoadingIndicator size="small" />
        ) : (
          <WebPage
            // reloads after a sign-in
            key={script}
            testID="web-view"
            title={title}
            address={url}
            script={script}
            // the next user on this phone would still be signed in there
            isPrivate={withSignIn}
          />
        )}
      </WebPageFrame>
    </SafeAreaViewContainer>
  );
}
