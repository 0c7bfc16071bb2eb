import { type ApolloError, useApolloClient } from '@apollo/client';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BLOCK_USER_MESSAGE, REMOVE_USER_CHAT, UNBLOCK_USER_MESSAGE } from '@/api/rest/chatActions';
import { removeContact, setContactBlocked } from '@/api/rest/chatCache';
import { useNotificationCounters } from '@/api/rest/useNotificationCounters';
import { currentLanguage } from '@/i18n/i18n';
import { NETWORK_FAILED } from '@/platform/fetch';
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
  const { messagesRefetch } = useNotificationCounters();
  const [outcome, setOutcome] = useState('');

  const requests = {
    remove: async () => {
      await client.mutate({
        mutation: REMOVE_USER_CHAT,
        variables: { contactUserId: id },
        update: (cache) => removeContact(cache, id),
      });
      messagesRefetch();
    },
    block: () =>
      client.mutate({
        mutation: BLOCK_USER_MESSAGE,
        variables: { input: { user_id: id } },
        update: (cache) => setContactBlocked(cache, id, true),
      }),
    unblock: () =>
      client.mutate({
        mutation: UNBLOCK_USER_MESSAGE,
        variables: { contactUserId: id },
        update: (cache) => setContactBlocked(cache, id, false),
      }),
  };

  const confirm = async () => {
    try {
      const request = requests[type]();
      prevRef.current.close();
      await request;
      setOutcome(t(actionTexts[type].success));
    } catch (error) {
      setOutcome(isUnreached(error) ? t('network_failed') : wordsOf(error) || t('error'));
    }
  };

  return { outcome, confirm };
}
