import { useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { forgetFormerPerson, refreshAnswers, startAfresh } from '@/api/client/startAfresh';
import { useAuth } from '@/platform/account/auth';
import { onNextPerson } from '@/platform/account/session';
import { renameOpenProfiles } from './renameOpenProfiles';

/** Nobody who signs in finds what belonged to the person before, and a new login or picture stands everywhere at once. */
export function PersonWatcher() {
  const client = useApolloClient();
  const { id, login, avatar } = useAuth().currentUser ?? {};
  const known = useRef({ id, login, avatar });

  // a screen that begins anew would take up what the former person has read
  useEffect(() => onNextPerson(() => forgetFormerPerson(client)), [client]);

  useEffect(() => {
    const former = known.current;
    known.current = { id, login, avatar };
    if (!id) return;
    if (id !== former.id) {
      startAfresh(client);
      return;
    }
    if (login !== former.login) renameOpenProfiles(former.login ?? '', login ?? '');
    if (login !== former.login || avatar !== former.avatar) refreshAnswers(client);
  }, [id, login, avatar, client]);

  return null;
}
