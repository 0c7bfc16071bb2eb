/*
 * Asks for confirmation before a log-out from one or all accounts. The parent owns the visibility
 * flag, and the hook turns its setter into the two handlers used here: cancelling only hides the
 * window, while the exit button also starts the log-out.
 */
import { useTranslation } from 'react-i18next';
import SimpleButton from '@/components/buttons/SimpleButton';
import ConfirmSimpleModal from '@/components/windows/ConfirmSimpleModal';
import { useLogOutModal } from './useLogOutModal';

type Props = {
  showLogOutModal: boolean;
  setShowLogOutModal: (show: boolean) => void;
  allAccounts?: boolean;
  /** Runs before the user is signed out. */
  onClose?: () => void;
};

export function LogOutModal({ showLogOutModal, setShowLogOutModal, allAccounts = false, onClose }: Props) {
  const { t } = useTranslation();
  // The caller's onClose goes only to the hook, so cancelling or dismissing doesn't run it.
  const { closeLogOutModal, acceptLogout } = useLogOutModal({ setShowLogOutModal, allAccounts, onClose });

  return (
    <ConfirmSimpleModal
      open={showLogOutModal}
      onClose={closeLogOutModal}
      title={t(allAccounts ? 'confirm_all_logout' : 'confirm_logout')}
      textAlign="center"
      weight="regular"
      renderButtons={() => (
        <>
          <SimpleButton type="tertiary" text={t('cancel')} onPress={closeLogOutModal} />
          <SimpleButton type="secondary" icon="output" text={t('exit')} onPress={acceptLogout} />
        </>
      )}
    />
  );
}
