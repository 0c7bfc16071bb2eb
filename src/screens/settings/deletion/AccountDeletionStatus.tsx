/*
 * Tells the user that the deletion has been requested. The status role lets a screen reader
 * announce the text, and the page offers no further step.
 */
import { useTranslation } from 'react-i18next';
import { DeletionRequested } from '@/illustrations/AccountDeletion';
import { DeletionPage, DeletionText } from './DeletionPage';

export function AccountDeletionStatus() {
  const { t } = useTranslation();

  return (
    <DeletionPage picture={<DeletionRequested />}>
      <DeletionText role="status">{t('account_deletion_text_3')}</DeletionText>
    </DeletionPage>
  );
}
