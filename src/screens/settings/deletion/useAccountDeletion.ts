/*
 * Decides where a wish to delete the account leads. A press asks for the wallet and for a pending
 * request at once, then a reason to refuse comes first, a pending request second, and the
 * information page last. The queries that run with the component are separate from the ones that a
 * press waits for.
 */
import { useApolloClient, useQuery } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { GET_USER_WALLET_INFO } from '@/api/rest/wallet';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { useOneRequest } from '@/hooks/useOneRequest';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { deletionStatusOf } from './deletionStatus';
import { refusalOfDeletion } from './refusalOfDeletion';

/** Opens the next screen of the account's deletion, or tells why it can't be deleted yet. */
export function useAccountDeletion() {
  const client = useApolloClient();
  const navigation = useNavigation();
  const { currentUser } = useAuth();
  const { run, isRunning } = useOneRequest();
  // the text stays while the window fades out
  const [refusal, setRefusal] = useState<{ isShown: boolean; text?: ReturnType<typeof refusalOfDeletion> }>({
    isShown: false,
  });

  const status = deletionStatusOf(currentUser?.id);
  const wallet = { query: GET_USER_WALLET_INFO, variables: { token: currentUser?.token ?? '' } };
  // Without a user there is no token or ID to ask with, so the queries of the component wait.
  const skip = !currentUser;
  const { refetch: askStatus } = useQuery(status.query, { ...status, skip });
  useFreshAnswer(askStatus, { queryField: 'deletionAccountRequest', skip });
  const { refetch: askWallet } = useQuery(wallet.query, { ...wallet, skip });
  useFreshAnswer(askWallet, { queryField: 'walletResponse', skip });

  /** Waits for both answers. A failed one doesn't block the deletion. */
  const askBoth = async () => {
    // Unlike Promise.all, allSettled doesn't reject when one query fails, so the other answer can
    // still be used.
    const [cash, request] = await Promise.allSettled([client.query(wallet), client.query(status)]);
    // A failed query counts as no cash or no request. Number also accepts an amount that comes as
    // text: "12.50" becomes 12.5.
    return {
      cash: Number((cash.status === 'fulfilled' && cash.value.data?.walletResponse?.response?.cash) || 0),
      hasRequest: request.status === 'fulfilled' && !!request.value.data?.deletionAccountRequest?.accountId,
    };
  };

  const open = async () => {
    const known = (await run(askBoth))?.answer;
    // The user may have left the screen during the wait, and then neither a window nor a new
    // screen should appear.
    if (!known || !navigation.isFocused()) return;
    const text = refusalOfDeletion(known.cash, !!currentUser?.isSuspicious);
    // With 12 lei and a pending request, the user sees the refusal and not the status page.
    if (text) setRefusal({ isShown: true, text });
    else if (known.hasRequest) openRoute(ScreenNamesEnum.ACCOUNT_DELETION_STATUS);
    else openRoute(ScreenNamesEnum.ACCOUNT_DELETION_INFO);
  };

  return {
    open,
    isOpening: isRunning,
    refusal,
    // Changes the flag alone and copies the rest of the current state.
    closeRefusal: () => setRefusal((current) => ({ ...current, isShown: false })),
  };
}
