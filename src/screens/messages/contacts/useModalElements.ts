/*
 * Carries out a confirmed action and returns its outcome as text. `requests` pairs each action
 * with the call that sends it and a test of whether the contact has reached the wanted state.
 * `confirm` hands both to `run` and sets the success text only if the result is truthy; otherwise
 * `failure` is the outcome.
 */
import { useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ChatContact } from '@/api/rest/chat';
import { REMOVE_USER_CHAT } from '@/api/rest/chatActions';
import { removeContact } from '@/api/rest/chatCache';
import { checkOnServer } from '@/api/runChecked';
import { blockUser, unblockUser } from '@/chat/blocking';
import type { OpenRowRef } from '@/components/rows/SwipedRow';
import { useOneRequest } from '@/hooks/useOneRequest';
import { useAuth } from '@/platform/account/auth';
import { fetchContact, refreshContacts } from '../refreshContacts';
import { actionTexts, type ChatAction } from './chatActions';

type Props = { actionType: ChatAction; prevRef: OpenRowRef };

export function useModalElements({ actionType: { type, id }, prevRef }: Props) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const token = useAuth().currentUser?.token ?? '';
  const { run, isRunning, failure } = useOneRequest(id);
  const [isDone, setIsDone] = useState(false);

  const requests = {
    remove: {
      send: () =>
        client.mutate({
          mutation: REMOVE_USER_CHAT,
          variables: { contactUserId: id },
          context: { needs: 'removeUserMessage' },
          // Removes the contact from the Apollo cache as part of the mutation, so the row can go
          // without loading the list again.
          update: (cache) => removeContact(cache, id),
        }),
      // Finding no contact is the proof of success here.
      isDone: (contact?: ChatContact) => !contact,
    },
    block: {
      send: () => blockUser(client, id),
      isDone: (contact?: ChatContact) => !!contact?.isBlocked,
    },
    unblock: {
      send: () => unblockUser(client, id),
      // Compared with false, because a contact that wasn't found gives undefined, and that must
      // not count as unblocked.
      isDone: (contact?: ChatContact) => contact?.isBlocked === false,
    },
  };

  const confirm = async () => {
    const { send, isDone: isDoneFor } = requests[type];
    // the contact may be beyond the loaded pages
    const hasWorked = async () => isDoneFor(await fetchContact(client, token, id));
    // Not awaited yet, so that the swiped row closes while the request is still running.
    const running = run<unknown>(send, { check: checkOnServer(hasWorked, () => refreshContacts(client)) });
    prevRef.current.close();
    if (await running) setIsDone(true);
  };

  return { outcome: isDone ? t(actionTexts[type].success) : failure, isRunning, confirm };
}
