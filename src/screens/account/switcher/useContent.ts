/*
 * Combines the account switch with the other actions of the sheet. `close` goes to
 * `useAccountSwitch`, which calls it after a success; adding an account leaves by going back.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { useAccountSwitch } from '../useAccountSwitch';

export function useContent(close: () => void) {
  const navigation = useNavigation();
  const { connectedAccounts } = useAuth();
  const [showLogOutModal, setShowLogOutModal] = useState(false);
  const accountSwitch = useAccountSwitch(close);

  const onClose = () => navigation.goBack();

  // Goes back first, so that the login form doesn't open above the list of accounts.
  const handleAddAccount = () => {
    onClose();
    openRoute(ScreenNamesEnum.LOGIN);
  };

  return {
    ...accountSwitch,
    showLogOutModal,
    setShowLogOutModal,
    connectedAccounts,
    onClose,
    handleAddAccount,
    // Only shows the modal; nobody is logged out by this press alone.
    handleLogOut: () => setShowLogOutModal(true),
  };
}
