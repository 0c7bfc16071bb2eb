import type { ApolloError } from '@apollo/client';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { failureText } from '@/api/alertWhenOffline';
import NotificationCard from '../rows/NotificationCard';

type Props = { error?: Error; retry: () => Promise<unknown> };

/** Stands in for a block of a page that hasn't worked, when the others have. */
export function FailedBlock({ error, retry }: Props) {
  const { t } = useTranslation();
  const [isRetrying, setIsRetrying] = useState(false);

  const repeat = async () => {
    setIsRetrying(true);
    await retry();
    setIsRetrying(false);
  };

  return (
    <Frame testID="block-failure">
      <NotificationCard
        type="error"
        text={error ? failureText(error as ApolloError) : t('error')}
        link={isRetrying ? undefined : { text: t('repeat'), onPress: repeat }}
      />
    </Frame>
  );
}

const Frame = styled.View`
  padding: 8px 16px;
`;
