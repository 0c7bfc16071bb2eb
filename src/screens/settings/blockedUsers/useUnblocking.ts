/*
 * Unblocks one user and makes sure of the outcome. The request goes through run together with a
 * check that can read the blocked list anew and look for the user. A success is announced, put
 * into the cache where needed and reported to the listener, in that order.
 */
import { type ApolloError, useApolloClient } from '@apollo/client';
import { alertFailure } from '@/api/failures';
import { readPages } from '@/api/readPages';
import { GET_BLOCKED_USERS } from '@/api/rest/chat';
import { setContactBlocked } from '@/api/rest/chatCache';
import { unblockUser } from '@/chat/blocking';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useOneRequest } from '@/hooks/useOneRequest';
import { announceDone } from '@/i18n/announceDone';
import { useAuth } from '@/platform/account/auth';

const AT_ONCE = 100;

type Listeners = { onUnblocked: () => void; onFailed: () => void };

export function useUnblocking(userId: string, { onUnblocked, onFailed }: Listeners) {
  const client = useApolloClient();
  const token = useAuth().currentUser?.token ?? '';
  const { run, isRunning } = useOneRequest();
  const isMounted = useIsMounted();

  const unblock = async () => {
    // Starts as true, so the unblocking counts as unproven until a complete refresh has found the
    // user gone.
    let isBlocked = true;
    const refresh = async () => {
      // Uses no-cache so that these pages of 100 don't mix with the cached pages of the visible
      // list.
      const askFrom = async (skip: number) => {
        const { data } = await client.query({
          query: GET_BLOCKED_USERS,
          variables: { token, skip, take: AT_ONCE },
          context: { needs: 'getBlockedUsers.blacklist' },
          fetchPolicy: 'no-cache',
        });
        return data.getBlockedUsers.blacklist ?? [];
      };
      const isThisOne = (user: { userId: string }) => user.userId === userId;
      // Finding the user on a page settles that they are still blocked. Their absence is proven
      // only by the remaining pages.
      const blocked = await readPages(askFrom, {
        idOf: (user) => user.userId,
        isEnough: (page) => page.some(isThisOne),
      });
      isBlocked = blocked.some(isThisOne);
    };
    // a user who has left the screen needs an alert, or they would take it for done
    const showFailure = (error: ApolloError) => (isMounted.current ? onFailed() : alertFailure(error));
    const check = { refresh, isDone: () => !isBlocked };
    const done = await run(() => unblockUser(client, userId), { check, showFailure });
    if (!done) return;
    announceDone('deleted');
    // Without an answer from the request, the cached contact is marked as unblocked here, before
    // the listener renews the list.
    if (!done.answer) setContactBlocked(client.cache, userId, false);
    onUnblocked();
  };

  return { unblock, isUnblocking: isRunning };
}
