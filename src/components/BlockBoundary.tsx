/*
 * Confines a rendering failure to one block of a page: the error boundary draws BlockFailure in
 * its place, a card with a link to try again.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { ErrorBoundary } from './ErrorBoundary';
import NotificationCard from './NotificationCard';
import { useFreshRetry } from './useFreshRetry';

/** Round each block of a page, so that the others stay when it fails. */
export const BlockBoundary = ({ place, children }: { place: string; children: ReactNode }) => (
  <ErrorBoundary place={place} Failure={BlockFailure}>
    {children}
  </ErrorBoundary>
);

/**
 * The boundary supplies retry, but the link calls the function that useFreshRetry makes of it.
 */
function BlockFailure({ retry }: { retry: () => void }) {
  const { t } = useTranslation();
  const retryAfresh = useFreshRetry(retry);

  return (
    <Frame testID="block-failure">
      <NotificationCard type="error" text={t('error')} link={{ text: t('repeat'), onPress: retryAfresh }} />
    </Frame>
  );
}

/**
 * Can stand below its user, because BlockFailure reads it only when it renders.
 */
const Frame = styled.View`
  padding: 8px 16px;
`;
