import { NETWORK_FAILED } from '@/platform/fetch';
import { WebView, type WebViewProps } from '@/platform/WebView';
import ErrorPage from '../states/ErrorPage';

/** A web page that fills its place; one that didn't come can be asked for again. */
export const WebPage = (props: Omit<WebViewProps, 'renderFailure'>) => (
  <WebView
    {...props}
    renderFailure={(repeat) => (
      <ErrorPage error={{ message: NETWORK_FAILED }} refetch={async () => repeat()} />
    )}
  />
);
