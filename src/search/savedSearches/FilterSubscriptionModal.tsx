import type { ApolloError } from '@apollo/client';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Subtitle1 } from '@/components/Typography';
import { textOf } from '@/i18n/textOf';
import { SavedSearchForm } from './SavedSearchForm';
import type { useSubscriptions } from './useSubscriptions';

/** The window that saves or renames the present search; it shows why the last try was refused. */
export function FilterSubscriptionModal({
  subscriptionData: { visibility, title, notifications, err },
  closeModal,
  handleTitle,
  handleSwitcherAction,
  handleSubscription,
  isSaving,
}: ReturnType<typeof useSubscriptions>) {
  const isRefused = err.graphQLErrors.length > 0;

  return (
    <SavedSearchForm
      isVisible={visibility}
      close={closeModal}
      title={title}
      changeTitle={handleTitle}
      hasError={isRefused}
      error={isRefused && <ErrorText error={err} />}
      areNotificationsOn={notifications}
      switchNotifications={handleSwitcherAction}
      save={handleSubscription}
      isSaving={isSaving}
    />
  );
}

function ErrorText({ error }: { error: ApolloError }) {
  const { t } = useTranslation();
  return <Reason role="alert">{textOf(t, error.graphQLErrors[0]?.message ?? '')}</Reason>;
}

const Reason = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.red};
`;
