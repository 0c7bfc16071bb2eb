import { useApolloClient } from '@apollo/client';
import { useEffect } from 'react';
import { restoreQueue } from '@/paidServices/actionQueue/sendActions';
import { useAuth } from '@/platform/account/auth';

/** Checks the outcome of payments that were pending when the app was closed. */
export function ActionQueueWatcher() {
  const client = useApolloClient();
  const userId = useAuth().currentUser?.id;

  useEffect(() => {
    if (userId) restoreQueue(client);
  }, [client, userId]);

  return null;
}
