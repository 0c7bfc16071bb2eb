import { useApolloClient } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { alertNoNetwork } from '@/api/alertWhenOffline';
import { startAfresh } from '@/api/client/startAfresh';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';

export function useContent(close: () => void) {
  const navigation = useNavigation();
  const client = useApolloClient();
  const { currentUser, connectedAccounts, selectConnectedAccount } = useAuth();
  const [showLogOutModal, setShowLogOutModal] = useState(false);
  const [selectedAccount, setSelectedAccount] = useState(currentUser?.login ?? '');
  const [loading, setLoading] = useState(false);

  const onClose = () => navigation.goBack();

  const handleAddAccount = () => {
    onClose();
    openRoute(ScreenNamesEnum.LOGIN);
  };

  const handleSelectAccount = async (login: string) => {
    setSelectedAccount(login);
    setLoading(true);
    const { success, reason } = await selectConnectedAccount(login);
    setLoading(false);
    if (success) {
      startAfresh(client);
      close();
    } else if (reason === 'expired') {
      onClose();
      openRoute(ScreenNamesEnum.SESSION_EXPIRED, { login });
    } else if (reason === 'no_internet') {
      alertNoNetwork();
    }
  };

  return {
    showLogOutModal,
    setShowLogOutModal,
    selectedAccount,
    connectedAccounts,
    loading,
    onClose,
    handleAddAccount,
    handleLogOut: () => setShowLogOutModal(true),
    handleSelectAccount,
  };
}
