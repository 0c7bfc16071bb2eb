import { useApolloClient } from '@apollo/client';
import { GET_BLOCKED_USERS } from '@/api/rest/chat';
import { setContactBlocked } from '@/api/rest/chatCache';
import { unblockUser } from '@/chat/blocking';
import { useOneRequest } from '@/hooks/useOneRequest';
import { useAuth } from '@/platform/account/auth';

/** More than anybody blocks. */
const ALL = 1000;

type Listeners = { onUnblocked: () => void; onFailed: () => void };

export function useUnblocking(userId: string, { onUnblocked, onFailed }: Listeners) {
  const client = useApolloClient();
  const token = useAuth().currentUser?.token ?? '';
  const { run, isRunning } = useOneRequest();

  const unblock = async () => {
    let isBlocked = true;
    const catchUp = async () => {
      const variables = { token, skip: 0, take: ALL };
      const { data } = await client.query({
        query: GET_BLOCKED_USERS,
        variables,
        context: { needs: 'getBlockedUsers.blacklist' },
        fetchPolicy: 'no-cache',
      });
      isBlocked = !!data.getBlockedUsers.blacklist?.some((user) => user.userId === userId);
    };
    const check = { catchUp, isDone: () => !isBlocked };
    const done = await run(() => unblockUser(client, userId), { check, showFailure: onFailed });
    if (!done) return;
    if (!done.answer) setContactBlocked(client.cache, userId, false);
    onUnblocked();
  };

  return { unblock, isUnblocking: isRunning };
}
