import { changeSignIns } from '@/platform/account/session';
import type { AccountUser } from '@/platform/account/types';

/** For code that reads the session outside of React. Without a user it leaves a visitor. */
export const signInAs = (user?: Partial<AccountUser> & { id: string }) =>
  changeSignIns({
    currentId: user?.id,
    connected: user ? [{ token: 'token', user: user as AccountUser }] : [],
  });
