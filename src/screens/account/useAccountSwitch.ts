/*
 * Switches the current account and keeps what the list shows meanwhile. A press marks its row and
 * starts the loading, and its answer counts only if no later press has come. Success is announced
 * and passed to `onSwitched`. A failure moves the mark back, then opens the expired-session screen
 * or alerts, depending on the reason.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { alertNoNetwork } from '@/api/failures';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { announceDone } from '@/i18n/announceDone';
import { useAuth } from '@/platform/account/auth';
import { currentSession } from '@/platform/account/session';
import { openRoute } from '@/routes/openRoute';

/** Makes another connected account the current one; `onSwitched` runs when the app shows it. */
export function useAccountSwitch(onSwitched: () => void) {
  const navigation = useNavigation();
  const leaveScreen = useLeaveScreen();
  const { currentUser, selectConnectedAccount } = useAuth();
  const [selectedAccount, setSelectedAccount] = useState(currentUser?.login ?? '');
  const [loading, setLoading] = useState(false);
  // A ref and not state: a handler that is still waiting must see the number of the newest press.
  const lastPress = useRef(0);

  const handleSelectAccount = async (login: string) => {
    lastPress.current += 1;
    const press = lastPress.current;
    setSelectedAccount(login);
    setLoading(true);
    const { success, reason } = await selectConnectedAccount(login);
    // another row was pressed since
    if (press !== lastPress.current) return;
    setLoading(false);
    if (success) {
      announceDone('signed_in');
      onSwitched();
      return;
    }
    // Read from the session after the wait, as `currentUser` dates from the drawing in which the
    // row was pressed.
    setSelectedAccount(currentSession().currentUser?.login ?? '');
    if (reason === 'expired') {
      leaveScreen(() => openRoute(ScreenNamesEnum.SESSION_EXPIRED, { login }));
    } else if (reason === 'no_internet' && navigation.isFocused()) {
      alertNoNetwork();
    }
  };

  return { selectedAccount, loading, handleSelectAccount };
}
