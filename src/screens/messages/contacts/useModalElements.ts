import { type ApolloError, useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { runSurely } from '@/api/lostAnswers';
import type { ChatContact } from '@/api/rest/chat';
import { BLOCK_USER_MESSAGE, REMOVE_USER_CHAT, UNBLOCK_USER_MESSAGE } from '@/api/rest/chatActions';
import { findContact, removeContact, setContactBlocked } from '@/api/rest/chatCache';
import { useNotificationCounters } from '@/api/rest/useNotificationCounters';
import { currentLanguage } from '@/i18n/i18n';
import { useAuth } from '@/platform/account/auth';
import { NETWORK_FAILED } from '@/platform/fetch';
import { refreshContacts } from '../refreshContacts';
import { actionTexts, type ChatAction } from './chatActions';
import type { OpenRowRef } from './openRow';

type Refusal = { reason?: string; error_message?: string | Record<string, string | undefined> };

/** These requests are refused in other words than messages are. */
const wordsOf = (error: unknown) => {
  const { result } = ((error as ApolloError).networkError ?? {}) as { result?: Refusal };
  const words = result?.error_message;
  return typeof words === 'object' ? words?.[currentLanguage()] : words;
};

const isUnreached = (error: unknown) => {
  const { result } = ((error as ApolloError).networkError ?? {}) as { result?: Refusal };
  return result?.reason === NETWORK_FAILED;
};

type Props = { actionType: ChatAction; prevRef: OpenRowRef };

export function useModalElements({ actionType: { type, id }, prevRef }: Props) {
  const { t } = useTranslation();
  const client = useApolloClient();
  const token = useAuth().currentUser?.token ?? '';
  const { messagesRefetch } = useNotificationCounters();
  const [outcome, setOutcome] = useState('');

  const requests = {
    remove: {
      send: () =>
        client.mutate({
          mutation: REMOVE_USER_CHAT,
          variables: { contactUserId: id },
          update: (cache) => removeContact(cache, id),
        }),
      isDone: (contact?: ChatContact) => !contact,
    },
    block: {
      send: () =>
        client.mutate({
          mutation: BLOCK_USER_MESSAGE,
          variables: { input: { user_id: id } },
          update: (cache) => setContactBlocked(cache, id, true),
        }),
      isDone: (contact?: ChatContact) => !!contact?.isBlocked,
    },
    unblock: {
      send: () =>
        client.mutate({
          mutation: UNBLOCK_USER_MESSAGE,
          variables: { contactUserId: id },
          update: (cache) => setContactBlocked(cache, id, false),
        }),
      isDone: (contact?: ChatContact) => contact?.isBlocked === false,
    },
  };

  const confirm = async () => {
    const { send, isDone } = requests[type];
    const running = runSurely(send, {
      catchUp: () => refreshContacts(client, token),
      isDone: () => isDone(findContact(client.cache, id)),
    });
    prevRef.current.close();
    try {
      await running;
      setOutcome(t(actionTexts[type].success));
      if (type === 'remove') messagesRefetch();
    } catch (error) {
      setOutcome(isUnreached(error) ? t('network_failed') : wordsOf(error) || t('error'));
    }
  };

  return { outcome, confirm };
}
