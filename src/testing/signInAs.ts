import { changeSession } from '@/platform/account/session';
import type { AccountUser } from '@/platform/account/types';

/** Signs a user in for code that reads the session outside of React. */
export const signInAs = (user: Partial<AccountUser> & { id: string }) =>
  changeSession({
    type: 'signed in',
    signIn: { token: user.id, user: user as AccountUser },
    isCurrent: true,
    keepsOthers: true,
  });

export const expireSignIn = () => changeSession({ type: 'expired' });
