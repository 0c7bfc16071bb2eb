import type { ApolloCache, ApolloClient } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { sendWaitingAnew } from '@/api/client/waitingQueries';
import { BLOCK_USER_MESSAGE, UNBLOCK_USER_MESSAGE } from '@/api/rest/chatActions';
import { setContactBlocked } from '@/api/rest/chatCache';

/** An answer about blocked people that left before the change would bring back how things stood. */
const keep = (cache: ApolloCache<unknown>, userId: string, isBlocked: boolean) => {
  setContactBlocked(cache, userId, isBlocked);
  sendWaitingAnew(({ operationName }) => operationName === 'GetBlockedUsers');
};

/** Keeps somebody out of the signed-in person's conversations. Rejects unless the service says that it is done. */
export async function blockUser(client: ApolloClient<object>, userId: string) {
  const variables = { input: { user_id: userId } };
  const { data } = await client.mutate({
    mutation: BLOCK_USER_MESSAGE,
    variables,
    update: (cache, answer) => {
      if (answer.data?.blockUserMessage?.success) keep(cache, userId, true);
    },
  });
  if (!data?.blockUserMessage?.success) throw unanswered();
  return true;
}

export async function unblockUser(client: ApolloClient<object>, userId: string) {
  const variables = { contactUserId: userId };
  const { data } = await client.mutate({
    mutation: UNBLOCK_USER_MESSAGE,
    variables,
    update: (cache, answer) => {
      if (answer.data?.unblockUserMessage?.success) keep(cache, userId, false);
    },
  });
  if (!data?.unblockUserMessage?.success) throw unanswered();
  return true;
}
