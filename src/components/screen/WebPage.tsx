import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { verifyToken } from '@/api/client/signInCheck';
import { useKeyboardOverlap } from '@/hooks/useKeyboardOverlap';
import { useSoftInputMode } from '@/hooks/useSoftInputMode';
import { textOf } from '@/i18n/textOf';
import { NETWORK_FAILED } from '@/platform/fetch';
import { webPagesAvoidKeyboard } from '@/platform/keyboardWindow';
import { WebView, type WebViewProps } from '@/platform/WebView';
import ErrorPage from '../states/ErrorPage';

type Props = Omit<WebViewProps, 'renderFailure' | 'title' | 'onUnauthorized'> & {
  /** The header's: a translation key, or a text that is shown as it stands. */
  title?: string;
};

/**
 * A web page that fills its parent. If it fails to load, the user can retry. If it answers 401, the sign-in is checked.
 */
export function WebPage({ title = '', ...props }: Props) {
  const { t } = useTranslation();
  const [isRefused, setIsRefused] = useState(false);
  const { view, overlap } = useKeyboardOverlap(!webPagesAvoidKeyboard);
  useSoftInputMode(webPagesAvoidKeyboard ? 'pan' : 'resize');

  const refuse = useCallback(() => {
    setIsRefused(true);
    verifyToken();
  }, []);

  if (isRefused) return <ErrorPage refetch={async () => setIsRefused(false)} />;

  return (
    <Frame ref={view} style={{ paddingBottom: overlap }}>
      <WebView
        {...props}
        onUnauthorized={refuse}
        title={textOf(t, title)}
        renderFailure={(repeat, isOffline) => (
          <ErrorPage
            error={isOffline ? { message: NETWORK_FAILED } : undefined}
            refetch={async () => repeat()}
          />
        )}
      />
    </Frame>
  );
}

const Frame = styled.View`
  flex: 1;
`;
