import { useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { clearUserData, refetchEverything, resetForNewUser } from '@/api/client/resetCache';
import { forgetUnsentMessages } from '@/chat/unsentMessages';
import { useAuth } from '@/platform/account/auth';
import { onAccountsRemoved, onSessionEnd } from '@/platform/account/session';
import { clearCookies } from '@/platform/cookies';
import { renameOpenProfiles } from './renameOpenProfiles';

/** Clears the former user's data from the cache, and shows a new login or picture on all screens at once. */
export function UserWatcher() {
  const client = useApolloClient();
  const { id, login, avatar } = useAuth().currentUser ?? {};
  const known = useRef({ id, login, avatar });

  // otherwise a screen that is mounted again would read the former user's data from the cache
  useEffect(() => onSessionEnd(() => clearUserData(client)), [client]);

  // the next user would still be signed in on web pages
  useEffect(() => onSessionEnd(() => void clearCookies()), []);

  useEffect(() => onAccountsRemoved(() => void forgetUnsentMessages().catch(() => {})), []);

  useEffect(() => {
    const former = known.current;
    known.current = { id, login, avatar };
    if (!id) return;
    if (id !== former.id) {
      resetForNewUser(client);
      return;
    }
    if (login !== former.login) renameOpenProfiles(former.login ?? '', login ?? '');
    if (login !== former.login || avatar !== former.avatar) refetchEverything(client);
  }, [id, login, avatar, client]);

  return null;
}
