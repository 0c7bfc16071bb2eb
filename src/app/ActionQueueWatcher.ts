import { useApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { restoreQueue } from '@/paidServices/actionQueue/queue';
import { useAuth } from '@/platform/account/auth';

/** Finds out what became of the payments that were on their way when the app was closed. */
export function ActionQueueWatcher() {
  const client = useApolloClient();
  const personId = useAuth().currentUser?.id;

  useEffect(() => {
    if (personId) restoreQueue(client);
  }, [client, personId]);

  return null;
}
