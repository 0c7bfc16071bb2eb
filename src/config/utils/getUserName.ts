/**
 * Gives a user's full name only if both parts are filled, otherwise the login or "".
 */
type NamedUser = { firstName?: string | null; lastName?: string | null; login?: string | null };

export function getUserName({ currentUser }: { currentUser?: NamedUser | null }) {
  if (currentUser?.firstName && currentUser.lastName)
    return `${currentUser.firstName} ${currentUser.lastName}`;
  return currentUser?.login || '';
}
