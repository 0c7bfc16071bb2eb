/*
 * Loads the first page of blocked users for the signed-in account and passes the query to the
 * shared paging hook, which gets the rows and their ids from it.
 */
import { useQuery } from '@apollo/client';
import { type BlockedUser, GET_BLOCKED_USERS } from '@/api/rest/chat';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';
import { useAuth } from '@/platform/account/auth';

export function useBlockedUsers() {
  const { currentUser } = useAuth();
  const query = useQuery(GET_BLOCKED_USERS, {
    variables: { token: currentUser?.token ?? '', skip: 0, take: DEFAULT_PAGE_SIZE },
    skip: !currentUser,
  });
  // A null blacklist counts as an empty list, but a missing getBlockedUsers stays missing, so the
  // two cases remain distinguishable.
  return useCachedPages(query, {
    rowsOf: ({ getBlockedUsers }) => getBlockedUsers && (getBlockedUsers.blacklist ?? []),
    idOf: (user: BlockedUser) => user.userId,
    overlapsPages: true,
    skip: !currentUser,
  });
}
