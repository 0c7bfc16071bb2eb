import { useTranslation } from 'react-i18next';
import { textOf } from '@/i18n/textOf';
import { NETWORK_FAILED } from '@/platform/fetch';
import { WebView, type WebViewProps } from '@/platform/WebView';
import ErrorPage from '../states/ErrorPage';

type Props = Omit<WebViewProps, 'renderFailure' | 'title'> & {
  /** The header's: a translation key, or a text that is shown as it stands. */
  title?: string;
};

/** A web page that fills its place; one that didn't come can be asked for again. */
export function WebPage({ title = '', ...props }: Props) {
  const { t } = useTranslation();

  return (
    <WebView
      {...props}
      title={textOf(t, title)}
      renderFailure={(repeat, isOffline) => (
        <ErrorPage
          error={isOffline ? { message: NETWORK_FAILED } : undefined}
          refetch={async () => repeat()}
        />
      )}
    />
  );
}
