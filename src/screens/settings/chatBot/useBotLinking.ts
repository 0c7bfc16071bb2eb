/*
 * Sends the link's token together with the user's ID in one mutation and turns the answer into an
 * outcome for the screen. The chat is opened after that, once an answer has come in time.
 */
import { useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { LINK_VIBER_BOT } from '@/api/rest/accountRequests';
import { useOneRequest } from '@/hooks/useOneRequest';
import { useAuth } from '@/platform/account/auth';
import { settings } from '@/platform/settings';
import { openExternal } from '@/routes/openExternal';

/**
 * The account name is encoded so that characters such as & or # can't end the parameter early.
 */
const CHAT_ADDRESS = `viber://pa/info?uri=${encodeURIComponent(settings.VIBER_ACCOUNT)}`;

/** Connects the messenger that a link came from to the signed-in account. */
export function useBotLinking(token: string) {
  const client = useApolloClient();
  const { currentUser } = useAuth();
  const { run, isRunning } = useOneRequest();
  // Undefined until the first attempt ends.
  const [outcome, setOutcome] = useState<'linked' | 'failed'>();

  const link = async () => {
    const input = { viber_token: token, user_token: currentUser?.userId ?? '' };
    const request = async () => {
      const { data } = await client.mutate({ mutation: LINK_VIBER_BOT, variables: { input } });
      return data?.linkViberResponse;
    };
    const done = await run(request, { showFailure: () => setOutcome('failed') });
    // Without a result, or with a late one, the outcome stays as it is and no chat opens.
    if (!done || done.isLate) return;
    setOutcome(done.answer?.success ? 'linked' : 'failed');
    openExternal(CHAT_ADDRESS);
  };

  return { login: currentUser?.login, link, isLinking: isRunning, outcome };
}
