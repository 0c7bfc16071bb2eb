import type { ApolloError } from '@apollo/client';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { failureText } from '@/api/failures';
import { useRetry } from '@/hooks/useRetry';
import NotificationCard from '../rows/NotificationCard';

type Props = {
  error?: Error;
  retry: () => Promise<unknown>;
  /** Horizontal margin: 0 if the parent has one. */
  margin?: number;
};

/** Shown instead of a failed block of a page, or instead of a window's content. */
export function FailedBlock({ error, retry, margin = 16 }: Props) {
  const { t } = useTranslation();
  const [isRetrying, setIsRetrying] = useState(false);

  const repeat = async () => {
    setIsRetrying(true);
    // the block passes the new error as a prop
    await retry().catch(() => {});
    setIsRetrying(false);
  };
  useRetry(!!error, repeat);

  return (
    <Frame testID="block-failure" style={{ paddingHorizontal: margin }}>
      <NotificationCard
        type="error"
        role="alert"
        text={error ? failureText(error as ApolloError) : t('error')}
        link={isRetrying ? undefined : { text: t('repeat'), onPress: repeat }}
      />
    </Frame>
  );
}

const Frame = styled.View`
  padding: 8px 0;
`;
