import styled from 'styled-components/native';
import { failureText } from '@/api/failures';
import { Subtitle1 } from '@/components/text/Typography';
import { SavedSearchForm } from './SavedSearchForm';
import type { useSubscriptions } from './useSearchSubscription';

/** The window that saves or renames the current search, and shows why saving failed. */
export function FilterSubscriptionModal({
  subscriptionData: { visibility, title, notifications, err },
  closeModal,
  handleTitle,
  handleSwitcherAction,
  handleSubscription,
  isSaving,
}: ReturnType<typeof useSubscriptions>) {
  return (
    <SavedSearchForm
      isVisible={visibility}
      close={closeModal}
      title={title}
      changeTitle={handleTitle}
      hasError={err.graphQLErrors.length > 0}
      // `message` is also set when the answer lacks the saved search
      error={!!err.message && <Reason role="alert">{failureText(err)}</Reason>}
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
