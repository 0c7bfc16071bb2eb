/*
 * Asks for confirmation before a connected account is removed. The parent holds the login, and
 * this one string both opens the dialog and tells which account is meant. `useDeleteModal` removes
 * the account and then empties the string, so the dialog stays open, with a loading button, while
 * the removal runs.
 */
import { Trans, useTranslation } from 'react-i18next';
import SimpleButton from '@/components/buttons/SimpleButton';
import ConfirmSimpleModal from '@/components/windows/ConfirmSimpleModal';
import { LoginName } from '@/screens/account/LoginName';
import { useDeleteModal } from './useDeleteModal';

type Props = {
  /** Empty while the dialog is closed. */
  modalAccountLogin: string;
  /**
   * Gets an empty string to close the dialog, on cancelling as well as after the removal.
   */
  setModalAccountLogin: (login: string) => void;
};

export function DeleteModal({ modalAccountLogin, setModalAccountLogin }: Props) {
  const { t } = useTranslation();
  const { loading, cancelModal, handleDelete } = useDeleteModal(setModalAccountLogin);

  return (
    <ConfirmSimpleModal
      open={!!modalAccountLogin}
      onClose={cancelModal}
      title={t('delete_account_data')}
      description={
        <Trans
          i18nKey="type_login_next_time"
          values={{ loginName: modalAccountLogin }}
          components={{ 1: <LoginName /> }}
        />
      }
      textAlign="center"
      renderButtons={() => (
        <>
          <SimpleButton type="tertiary" text={t('cancel')} onPress={cancelModal} />
          <SimpleButton
            type="secondary"
            icon="trash"
            text={t('remove')}
            loading={loading}
            onPress={() => handleDelete(modalAccountLogin)}
          />
        </>
      )}
    />
  );
}
