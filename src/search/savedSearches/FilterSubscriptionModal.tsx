import styled from 'styled-components/native';
import { failureText } from '@/api/alertWhenOffline';
import { Subtitle1 } from '@/components/text/Typography';
import { SavedSearchForm } from './SavedSearchForm';
import type { useSubscriptions } from './useSearchSubscription';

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
  const hasFailed = isRefused || !!err.networkError;

  return (
    <SavedSearchForm
      isVisible={visibility}
      close={closeModal}
      title={title}
      changeTitle={handleTitle}
      hasError={isRefused}
      error={hasFailed && <Reason role="alert">{failureText(err)}</Reason>}
      areNotificationsOn={notifications}
      switchNotifications={handleSwitcherAction}
      save={handleSubscription}
      isSaving={isSaving}
    />
  );
}

const Reason = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.red};
`;
