import { currentSession } from '@/platform/account/session';

const typed = new Map<string, object>();

/**
 * Forms close when a sign-in expires or another account takes over. What was typed into one waits, as long as the app
 * runs, for the same person.
 */
export function keepTyped(userId: string, form: string, values: object) {
  const { currentUser, connected } = currentSession();
  const isAway = currentUser?.id !== userId && connected.some(({ user }) => user.id === userId);
  if (isAway) typed.set(`${userId} ${form}`, values);
}

export function takeTyped(userId: string, form: string) {
  const key = `${userId} ${form}`;
  const values = typed.get(key);
  typed.delete(key);
  return values;
}
