import { useApolloClient } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { alertNoNetwork } from '@/api/alertWhenOffline';
import { startAfresh } from '@/api/client/startAfresh';
import { CONNECTED_ACCOUNTS_MAX_AMOUNT } from '@/config/constants';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';

export function useContent(onCompleted?: () => void) {
  const navigation = useNavigation();
  const client = useApolloClient();
  const { currentUser, connectedAccounts, selectConnectedAccount } = useAuth();
  const [modalAccountLogin, setModalAccountLogin] = useState('');
  const [selectedAccount, setSelectedAccount] = useState(currentUser?.login ?? '');
  const [loading, setLoading] = useState(false);

  const leave = () => {
    navigation.goBack();
    onCompleted?.();
  };

  const handleSelectAccount = async (login: string) => {
    setSelectedAccount(login);
    setLoading(true);
    const { success, reason } = await selectConnectedAccount(login);
    setLoading(false);
    if (success) {
      startAfresh(client);
      leave();
    } else if (reason === 'expired') {
      navigation.goBack();
      openRoute(ScreenNamesEnum.SESSION_EXPIRED, { login });
    } else if (reason === 'no_internet') {
      alertNoNetwork();
    }
  };

  return {
    modalAccountLogin,
    setModalAccountLogin,
    connectedAccounts,
    loading,
    selectedAccount,
    isMoreAccountsAllowed: connectedAccounts.length < CONNECTED_ACCOUNTS_MAX_AMOUNT,
    handleSelectAccount,
    handleDelete: setModalAccountLogin,
    handleAddAccount: () => openRoute(ScreenNamesEnum.LOGIN, { onCompleted: leave }),
    handleCreateNewAccount: () => openRoute(ScreenNamesEnum.LOGIN, { onCompleted, registration: true }),
    handleTerms: () =>
      openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { path: 'terms-of-use', title: 'terms_of_use' }),
    handlePolicy: () =>
      openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { path: 'privacy-policy', title: 'rules' }),
  };
}
