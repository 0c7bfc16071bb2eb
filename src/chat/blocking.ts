/*
 * Blocks and unblocks a chat contact through a mutation and carries the result into the Apollo
 * cache. The cache changes only on a confirmed success; any other answer leaves it as it was, and
 * the function rejects.
 */
import type { ApolloClient } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { BLOCK_USER_MESSAGE, UNBLOCK_USER_MESSAGE } from '@/api/rest/chatActions';
import { setContactBlocked } from '@/api/rest/chatCache';

type Client = ApolloClient<object>;

/** Stops a user from writing to the signed-in user. Rejects unless the service confirms it. */
export async function blockUser(client: Client, userId: string) {
  const variables = { input: { user_id: userId } };
  const { data } = await client.mutate({
    mutation: BLOCK_USER_MESSAGE,
    variables,
    // Runs before mutate resolves, so the cache already has the new state when the caller goes on.
    update: (cache, answer) => {
      if (answer.data?.blockUserMessage?.success) setContactBlocked(cache, userId, true);
    },
  });
  if (!data?.blockUserMessage?.success) throw emptyAnswerError();
  return true;
}

/**
 * The counterpart of blockUser, with the same rules. Its mutation takes the id directly as
 * contactUserId, not within an input object.
 */
export async function unblockUser(client: Client, userId: string) {
  const variables = { contactUserId: userId };
  const { data } = await client.mutate({
    mutation: UNBLOCK_USER_MESSAGE,
    variables,
    update: (cache, answer) => {
      if (answer.data?.unblockUserMessage?.success) setContactBlocked(cache, userId, false);
    },
  });
  if (!data?.unblockUserMessage?.success) throw emptyAnswerError();
  return true;
}
