/*
 * Gathers the state and the handlers for the list of connected accounts. Switching accounts and
 * signing in on the login screen both end in the same `leave`, so the caller's `onCompleted` is
 * passed on either way.
 */
import { useState } from 'react';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { useAuth } from '@/platform/account/auth';
import { CONNECTED_ACCOUNTS_MAX_AMOUNT } from '@/platform/account/sessionState';
import { openRoute } from '@/routes/openRoute';
import { useAccountSwitch } from '../useAccountSwitch';

export function useContent(onCompleted?: () => void) {
  const leaveScreen = useLeaveScreen();
  const { connectedAccounts } = useAuth();
  const [modalAccountLogin, setModalAccountLogin] = useState('');

  const leave = () => leaveScreen(onCompleted);
  const accountSwitch = useAccountSwitch(leave);

  // `handleDelete` removes nothing yet: it stores the login, which opens the dialog. Another
  // account is allowed only below the maximum, so with a maximum of 3 it would be allowed at 2 and
  // refused at 3.
  return {
    ...accountSwitch,
    modalAccountLogin,
    setModalAccountLogin,
    connectedAccounts,
    isMoreAccountsAllowed: connectedAccounts.length < CONNECTED_ACCOUNTS_MAX_AMOUNT,
    handleDelete: setModalAccountLogin,
    handleAddAccount: () => openRoute(ScreenNamesEnum.LOGIN, { onCompleted: leave }),
    handleCreateNewAccount: () =>
      openRoute(ScreenNamesEnum.LOGIN, { onCompleted: leave, registration: true }),
    handleTerms: () =>
      openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { path: 'terms-of-use', title: 'terms_of_use' }),
    handlePolicy: () =>
      openRoute(ScreenNamesEnum.PROJECT_POLICY_PAGE, { path: 'privacy-policy', title: 'rules' }),
  };
}
