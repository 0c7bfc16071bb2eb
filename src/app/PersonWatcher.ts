import { useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { startAfresh } from '@/api/client/startAfresh';
import { useAuth } from '@/platform/account/auth';

/** Nobody who signs in finds what belonged to the person before. */
export function PersonWatcher() {
  const client = useApolloClient();
  const userId = useAuth().currentUser?.id;
  const lastUserId = useRef(userId);

  useEffect(() => {
    if (userId && userId !== lastUserId.current) startAfresh(client);
    lastUserId.current = userId;
  }, [userId, client]);

  return null;
}
