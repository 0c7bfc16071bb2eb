import type { ApolloClient } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { sendWaitingAnew } from '@/api/client/waitingQueries';
import { BLOCK_USER_MESSAGE, UNBLOCK_USER_MESSAGE } from '@/api/rest/chatActions';
import { setContactBlocked } from '@/api/rest/chatCache';

/** An answer about blocked people that left before the change would bring back how things stood. */
const keep = (client: ApolloClient<object>, userId: string, isBlocked: boolean) => {
  setContactBlocked(client.cache, userId, isBlocked);
  sendWaitingAnew(({ operationName }) => operationName === 'GetBlockedUsers');
};

/** Keeps somebody out of the signed-in person's conversations. Rejects unless the service says that it is done. */
export async function blockUser(client: ApolloClient<object>, userId: string) {
  const variables = { input: { user_id: userId } };
  const { data } = await client.mutate({ mutation: BLOCK_USER_MESSAGE, variables });
  if (!data?.blockUserMessage?.success) throw unanswered();
  keep(client, userId, true);
  return true;
}

export async function unblockUser(client: ApolloClient<object>, userId: string) {
  const variables = { contactUserId: userId };
  const { data } = await client.mutate({ mutation: UNBLOCK_USER_MESSAGE, variables });
  if (!data?.unblockUserMessage?.success) throw unanswered();
  keep(client, userId, false);
  return true;
}
